using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>
/// Keeps the plane upright to both sides. A plane that faces left is turned by half a round, and its picture mirrored from top to bottom.
/// </summary>
internal static class PlaneFacing
{
    private const string Right = "Right";
    private const string Left = "Left";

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
        new Clip(name, 0.9f, Scale(PlaneMoves.Facing, (0, 1, from), (0.3f, 1, -from), (0.58f, 1, from), (0.9f, 1, -from))))
    {
        Transitions = [new(then)],
    };

    /// <summary>The nose is on the other side already: it begins as the plane was seen before.</summary>
    private static MachineState Turns(string name, float side, string then) => new(name,
        new Clip(name, 0.4f, Scale(PlaneMoves.Facing, (0, -1, side), (0.4f, 1, side))) { Cuts = true })
    {
        Behaviours = [new TurnBehaviour()],
        Transitions = [new(then)],
    };
}
