using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>
/// Keeps the plane upright to both sides. A plane that faces left is turned by half a round, and its picture mirrored from top to bottom.
/// </summary>
internal static class PlaneFacing
{
    private const string Right = "Right";
    private const string Left = "Left";

    /// <summary>In seconds.</summary>
    private const float HalfRound = 0.28f;

    /// <summary>As a share of its size.</summary>
    private const float Thinnest = 0.3f;

    public static MachineState[] States { get; } =
    [
        new(Right, new Clip("right", 1, Scale(PlaneMoves.Facing, (0, 1, 1)))),
        new(Left, new Clip("left", 1, Scale(PlaneMoves.Facing, (0, 1, -1)))),
        Rolls("FlipLeft", from: 1, Left),
        Rolls("FlipRight", from: -1, Right),
        Turns("MoveLeft", side: -1, Left),
        Turns("MoveRight", side: 1, Right),
    ];

    public static Transition[] FromAny { get; } =
        [new("MoveLeft", "MoveLeft"), new("MoveRight", "MoveRight"), new("FlipLeft", "FlipLeft"), new("FlipRight", "FlipRight")];

    /// <summary>About the line from tail to nose, once round and on until it is upright.</summary>
    private static MachineState Rolls(string name, float from, string then) => new(name,
        new Clip(name, 3 * HalfRound, Scale(PlaneMoves.Facing,
            [.. RollOn(0, from), .. RollOn(1, -from), .. RollOn(2, from), (3 * HalfRound, 1, -from)])))
    {
        Transitions = [new(then)],
    };

    /// <summary>It never becomes as thin as paper.</summary>
    private static Key[] RollOn(int before, float from)
    {
        var (start, middle) = (before * HalfRound, (before + 0.5f) * HalfRound);
        return [(start, 1, from), new(middle, 1, from * Thinnest, Glide.Stepped), (middle + 0.001f, 1, -from * Thinnest)];
    }

    /// <summary>The nose is on the other side already: it begins as the plane was seen before.</summary>
    private static MachineState Turns(string name, float side, string then) => new(name,
        new Clip(name, HalfRound, Scale(PlaneMoves.Facing,
            (0, -1, side), new(HalfRound / 2, -Thinnest, side, Glide.Stepped), (HalfRound / 2 + 0.001f, Thinnest, side), (HalfRound, 1, side)))
        {
            Cuts = true,
        })
    {
        Behaviours = [new TurnBehaviour()],
        Transitions = [new(then)],
    };
}
