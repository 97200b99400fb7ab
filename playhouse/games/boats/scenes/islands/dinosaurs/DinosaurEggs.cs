using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The eggs that lie about on the dinosaurs' island, and who is in them.</summary>
internal static class DinosaurEggs
{
    /// <summary>A part of the names of all eggs.</summary>
    public const string Name = "dino-egg";

    private static readonly string[] _kinds = ["a", "b"];

    private static readonly Template[] _hatchlings = [.. _kinds.Select(kind => new LooseThing($"hatchling-{kind}").AsTemplate())];

    /// <summary>What is behind them hops into sight.</summary>
    private static readonly Clip _rustles = new("rustles", 1.1f,
        Turn("front", (0, 0), (0.1f, 7), (0.28f, -7), (0.46f, 5), (0.64f, -3), (0.85f, 0)),
        Lift("Hollow", (0, 0), (0.24f, 0.75f), (0.5f, 0), (0.68f, 0.3f), (0.85f, 0)));

    public static Template[] All { get; } = [.. _kinds.Select(kind => new LooseThing($"{Name}-{kind}").AsTemplate())];

    public static Template HatchlingOf(string egg) =>
        _hatchlings[Array.FindIndex(All, template => egg.StartsWith(template.Name, StringComparison.Ordinal))];

    /// <summary>Leaves with an egg behind them.</summary>
    public static SceneObject MakeHidden()
    {
        var leaves = IslandProp.Make("hiding-leaves", "front");
        leaves.Add("Hollow", at: (0.32f, 0.95f)).Add("Egg's place", new DropToIsland
        {
            _autoFillTemplate = All[1],
            _align = true,
            _angle = 8,
            _droppalbe = false,
            _dropInOrder = IslandProp.Inside,
        });
        leaves.Add(new TouchReaction { _sound = Content.Sound("rustle"), _movement = _rustles, _idle = _rustles, _idleInterval = 7 });
        return leaves;
    }
}
