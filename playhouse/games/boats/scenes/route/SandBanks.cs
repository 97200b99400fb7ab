namespace Playhouse.Games.Boats;

/// <summary>The ground of the sea in pieces, each with a place for an island above it.</summary>
internal static class SandBanks
{
    public const float Width = 60;

    /// <summary>The first bank and the last one lie too near to the ports.</summary>
    public const int IslandPlaces = Count - 2;

    private const int Count = 16;
    private const int DecorationsPerBank = 2;

    /// <summary>One bank in so many has a shallow at its right end.</summary>
    private const int BanksPerShallow = 3;

    // From the middle of a bank. A shallow takes the place of the last finds.
    private const float ReefAt = -14;
    private const float ShallowAt = 27;

    private static readonly float[] _findsAt = [1.5f, 15.5f, 30];

    /// <summary>The middle of each, in whatever order the banks lie.</summary>
    public static IEnumerable<float> ReefPlaces => Enumerable.Range(0, Count).Select(static bank => Width * (bank + 0.5f) + ReefAt);

    /// <summary>The left edge of the bank on which a place for an island lies.</summary>
    public static float EdgeOf(int islandPlace) => Width * (islandPlace + 1);

    /// <summary>The x of the island at this place.</summary>
    public static float MiddleOf(int islandPlace) => EdgeOf(islandPlace) + Width / 2;

    public static void AddTo(SceneObject root)
    {
        var sand = root.Add("Sand");
        var banks = new Transform[Count];
        var (reefs, finds) = (new URandom(0, Reefs.All.Length - 1), new URandom(0, Dune.Finds.Length - 1));
        for (var i = 0; i < Count; i++)
        {
            var decorations = MakeDecorations(hasShallow: i % BanksPerShallow == 1, reefs, finds);
            banks[i] = sand.Add($"Sandbank {i}", at: (Width * (i + 0.5f), 0), decorations).Transform;
        }
        sand.Add(new RandomSandGenerator { _intervalSand = banks });
        sand.Add(new TurnAnimation());
    }

    private static SceneItem[] MakeDecorations(bool hasShallow, URandom reefs, URandom finds)
    {
        var decorations = new SceneObject[DecorationsPerBank];
        for (var i = 0; i < DecorationsPerBank; i++)
            decorations[i] = new SceneObject("Decoration",
                new SceneObject("Entertainment", LazyTemplate.From(() => MakeLarge(Reefs.All[reefs.Next()], hasShallow))),
                new SceneObject("Finds", LazyTemplate.From(() => MakeSmall(hasShallow ? _findsAt[..1] : _findsAt, finds))),
                new SceneObject("Island", new IslandSpawn()))
            { Active = false };
        return [.. decorations, new ChangeDecoration { decoration = decorations }];
    }

    /// <summary>The things that banks near the ports go without.</summary>
    private static SceneObject MakeLarge(Reef reef, bool hasShallow)
    {
        var large = new SceneObject("Large");
        large.Add(Dune.Make(reef.Make()), at: (ReefAt, 0));
        if (hasShallow)
            large.Add(Shallow.Make(), at: (ShallowAt, SeaScene.Floor));
        return large;
    }

    private static SceneObject MakeSmall(float[] places, URandom finds)
    {
        var small = new SceneObject("Small");
        foreach (var x in places)
            small.Add(Dune.Make(Dune.Finds[finds.Next()].Make()), at: (x, Chance.Range(-0.25f, 0.25f)));
        return small;
    }
}
