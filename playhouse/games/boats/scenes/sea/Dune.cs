namespace Playhouse.Games.Boats;

/// <summary>A low hill of sand with something on it, in the lower part of the picture of a boat that sails.</summary>
internal static class Dune
{
    public const float Top = -4.75f;

    /// <summary>How far below the top things stand: the sand around them reaches down the slopes.</summary>
    private const float Depth = 0.3f;

    public static Template[] Finds { get; } =
    [
        Find("clam", "bubble", 0.85f), Find("treasure", "sparkle", 0.8f), Find("octopus-cave", "octopus-giggle", 0.75f),
        Find("wreck-anchor", "knock", 0.8f), Find("coral-a", "bubble", 0.9f), Find("coral-b", "bubble", 0.85f),
        Find("weed-a", "rustle", 0.75f), Find("weed-b", "rustle", 0.7f),
    ];

    /// <param name="thing">Stands on its top.</param>
    public static SceneObject Make(SceneObject thing)
    {
        var dune = new SceneObject("Dune", new ObjectView { disableChildren = true, width = -5 });
        AddSand(dune);
        dune.Add(thing, at: (0, Top - Depth));
        return dune;
    }

    /// <summary>The hill alone, for somebody to stand on.</summary>
    public static void AddSand(SceneObject place)
    {
        var sand = Content.Art(Chance.Pick(Shallow.Sands));
        place.Add("Sand", at: (0, Top - sand.Shape.Top),
            new SpriteRenderer { Sprite = sand, FlipX = Chance.Half(), Order = SeaSortingOrders.Dunes }).LitBySky();
    }

    private static Template Find(string drawing, string sound, float size) => new(drawing, () => SeabedDecor.Make(drawing, sound, size));
}
