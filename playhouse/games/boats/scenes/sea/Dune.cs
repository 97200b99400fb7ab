namespace Playhouse.Games.Boats;

/// <summary>A low hill of sand with something on it, in the lower part of the picture of a boat that sails.</summary>
internal static class Dune
{
    public const float Top = -4.75f;

    /// <summary>Below the top: the sand around a find reaches down the slopes.</summary>
    private const float FindDepth = 0.3f;

    private static readonly (string Drawing, string Sound, float Size)[] _finds =
    [
        ("clam", "bubble", 0.85f), ("treasure", "sparkle", 0.8f), ("octopus-cave", "octopus-giggle", 0.75f),
        ("wreck-anchor", "knock", 0.8f), ("coral-a", "bubble", 0.9f), ("coral-b", "bubble", 0.85f),
        ("weed-a", "rustle", 0.75f), ("weed-b", "rustle", 0.7f),
    ];

    /// <summary>Those of a trip show each find before any comes again.</summary>
    public static Template[] AsTemplates() => [.. _finds.Select(find => new Template($"Dune with {find.Drawing}", () => Make(find)))];

    private static SceneObject Make((string Drawing, string Sound, float Size) find)
    {
        var dune = new SceneObject("Dune", new ObjectView { disableChildren = true, width = -5 });
        AddSand(dune);
        dune.Add(SeaFinds.Make(find.Drawing, find.Sound, find.Size), at: (0, Top - FindDepth));
        return dune;
    }

    /// <summary>The hill alone, for somebody to stand on.</summary>
    public static void AddSand(SceneObject place)
    {
        var sand = Content.Art(Chance.Pick(Shallow.Sands));
        place.Add("Sand", at: (0, Top - sand.Shape.Top),
            new SpriteRenderer { Sprite = sand, FlipX = Chance.Half(), Order = SeaOrders.Dunes });
    }
}
