namespace Playhouse.Games.Boats;

/// <summary>The drawing of something to do on an island, which may hold a loose thing.</summary>
internal static class IslandProp
{
    /// <summary>The order of what lies before its back and behind its front.</summary>
    public const int Inside = 1;

    private const int Front = 2;

    /// <param name="front">The parts that hide what lies in it.</param>
    public static SceneObject Make(string drawing, params string[] front)
    {
        var figure = Content.Figure(drawing);
        foreach (var part in front)
            figure.Get<Figure>()!.Part(part).Add(new SortingGroup { Order = Front });
        return figure;
    }

    /// <summary>Sounds as long as an island is open: on the others all gets ready in silence.</summary>
    public static Action Sound(string name)
    {
        var sound = Content.Sound(name);
        return () =>
        {
            if (Island.opened != null)
                sound.PlayOnce();
        };
    }
}
