namespace Playhouse.Games.Boats;

/// <summary>The ground of the sea in pieces, each with a place for an island above it.</summary>
internal static class SandBanks
{
    public const float Width = 60;

    private const int Count = 17;
    private const int DecorationsOfBank = 2;

    /// <summary>Shallows begin at the right end of every such bank.</summary>
    private const int BanksForShallow = 5;

    // From the middle of a bank.
    private const float ReefAt = -14;
    private const float ShallowAt = 27;

    public static void Add(SceneObject root)
    {
        var banks = new Transform[Count];
        var reefs = new URandom(0, Reefs.All.Count - 1);
        for (var i = 0; i < Count; i++)
            banks[i] = root.Add($"Sandbank {i}", at: (Width * (i + 0.5f), 0), MakeDecorations(reefs, hasShallow: i % BanksForShallow == 2)).Transform;
        root.Add("Sand", new RandomSandGenerator { _intervalSand = banks });
    }

    private static SceneItem[] MakeDecorations(URandom reefs, bool hasShallow)
    {
        var decorations = new SceneObject[DecorationsOfBank];
        for (var i = 0; i < DecorationsOfBank; i++)
        {
            var fun = new SceneObject("Entertainment");
            fun.Add(Reefs.Make(Reefs.All[reefs.Next()]), at: (ReefAt, 0));
            if (hasShallow)
                fun.Add(Shallow.Make(), at: (ShallowAt, SeaScene.Floor));
            decorations[i] = new SceneObject("Decoration", fun, new SceneObject("Island", new IslandSpawn())) { Active = false };
        }
        return [.. decorations, new ChangeDecoration { decoration = decorations }];
    }
}
