namespace Playhouse.Games.Cooking;

/// <summary>What is left of a ball that has fallen.</summary>
internal static class Blots
{
    /// <summary>Y at which things land on the worktop, behind the buckets.</summary>
    public const float Ground = -2.7f;

    public static void AddTo(SceneObject room, CafeId taste, Vector3 at)
    {
        Content.Sound("ball-splat").PlayOnce();
        var blot = room.Add(Content.Figure("blot"), at);
        blot.Add(new SortingGroup { Order = IceCreamSortingOrders.Blots });
        var figure = blot.Get<Figure>()!;
        figure.Part("paint").Get<SpriteRenderer>()?.Color = Taste.Of(taste).Color;
        blot.Transform.PunchScale((0.3f, -0.3f), 0.6f, swings: 5);
        new Sequence().Interval(1.5f).Append(figure.FadeTo(0, 0.8f)).OnDone(blot.Destroy).BoundTo(figure);
    }
}
