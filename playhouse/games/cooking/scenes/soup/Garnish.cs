namespace Playhouse.Games.Cooking;

/// <summary>What a soup was made of peeps out of its bowl.</summary>
internal static class Garnish
{
    private const float Size = 0.34f;

    /// <summary>Distance in units between the outer pieces.</summary>
    private const float Width = 1;

    /// <summary>How far the pieces stand out of the soup, in units.</summary>
    private const float Rise = 0.06f;

    /// <param name="soup">The surface, around its middle.</param>
    public static void AddGarnish(this Transform soup, IReadOnlyList<CafeId> tastes)
    {
        for (var i = 0; i < tastes.Count; i++)
        {
            Vector2 place = ((i + 0.5f) / tastes.Count * Width - Width / 2, i % 2 * -0.07f + 0.03f);
            var thing = Content.Figure(Taste.Of(tastes[i]).Name, Size);
            thing.Add(new SortingGroup { Order = i % 2 });
            thing.Transform.Angle = i % 2 * 16 - 8;
            WaterlineMask.AddTo(thing)._surface = place;
            soup.SceneObject.Add(thing, at: place + (0, Rise));
        }
    }
}
