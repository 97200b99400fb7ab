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

    /// <summary>How short the plane looks in the middle of a turn, as a share of its length.</summary>
    private const float Thinnest = 0.3f;

    /// <summary>In seconds.</summary>
    private const float Roll = 0.32f;

    /// <summary>How flat the plane looks in the middle of a roll, as a share of its height.</summary>
    private const float Flattest = 0.75f;

    /// <summary>How deep the pilot dives behind the hull as it rolls, in units of the drawing.</summary>
    private const float SeatDepth = 2.4f;

    public static MachineState[] States { get; } =
    [
        new(Right, new Clip("right", 1, Scale(PlaneStateMachine.Facing, (0, 1, 1)))),
        new(Left, new Clip("left", 1, Scale(PlaneStateMachine.Facing, (0, 1, -1)))),
        Rolls("FlipLeft", from: 1, Left),
        Rolls("FlipRight", from: -1, Right),
        Turns("MoveLeft", side: -1, Left),
        Turns("MoveRight", side: 1, Right),
    ];

    public static Transition[] FromAny { get; } =
        [new("MoveLeft", "MoveLeft"), new("MoveRight", "MoveRight"), new("FlipLeft", "FlipLeft"), new("FlipRight", "FlipRight")];

    /// <summary>
    /// About the line from tail to nose, until it is upright. Its hull is round and stays as thick as it is, while the pilot goes round
    /// behind it.
    /// </summary>
    private static MachineState Rolls(string name, float from, string then) => new(name,
        new Clip(name, Roll,
            Scale(PlaneStateMachine.Facing,
                (0, 1, from), new(Roll / 2, 1, from * Flattest, Interpolation.Stepped), (Roll / 2 + 0.001f, 1, -from * Flattest),
                (Roll, 1, -from)),
            Lift("seat", (0, 0), (Roll / 2, -SeatDepth), (Roll, 0))))
    {
        Transitions = [new(then)],
    };

    /// <summary>The nose is on the other side already: it begins as the plane was seen before.</summary>
    private static MachineState Turns(string name, float side, string then) => new(name,
        new Clip(name, HalfRound, Scale(PlaneStateMachine.Facing,
            (0, -1, side), new(HalfRound / 2, -Thinnest, side, Interpolation.Stepped),
            (HalfRound / 2 + 0.001f, Thinnest, side), (HalfRound, 1, side)))
        {
            SkipsBlend = true,
        })
    {
        Behaviours = [new TurnBehaviour()],
        Transitions = [new(then)],
    };
}
