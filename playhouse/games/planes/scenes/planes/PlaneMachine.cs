/*
 * Mirrors a plane's drawing so that it stays upright to both sides, and keeps track of its landing
 * gear in a layer above. Four triggers lead from any state into a flip or a turn, and each of
 * these goes on by itself to Left or Right, which hold the pose reached. The gear's layer follows
 * the bool Chassis meanwhile, whichever way the plane faces.
 */
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>How a plane's drawing moves while it stands, flies, rolls over and turns.</summary>
internal static class PlaneMachine
{
    /// <summary>
    /// Transitions find their target by name, so these names serve both the resting states and the
    /// moves that end in them.
    /// </summary>
    private const string Right = "Right";
    private const string Left = "Left";

    /// <summary>
    /// A negative height is the drawing upside down, which looks upright on a plane turned by half
    /// a circle. Flips run the height from 1 to -1 or back; moves keep the height and run the width
    /// from -1 to 1. Each must end on the scale of its resting state, as MoveLeft does with (1,
    /// -1), or the drawing jumps. Chassis starts true to agree with GearDown, the gear's first
    /// state; otherwise the gear would go up at once.
    /// </summary>
    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters =
        [
            Parameter.Trigger("MoveLeft"), Parameter.Trigger("MoveRight"), Parameter.Trigger("FlipLeft"), Parameter.Trigger("FlipRight"),
            Parameter.Bool("Turn"), Parameter.Bool("Chassis", start: true), Parameter.Bool("FlightStatus"),
        ],
        FromAny = [new("MoveLeft", "MoveLeft"), new("MoveRight", "MoveRight"), new("FlipLeft", "FlipLeft"), new("FlipRight", "FlipRight")],
        States =
        [
            new(Right, new Clip("right", 1, Scale(Whole, (0, 1, 1)))),
            new(Left, new Clip("left", 1, Scale(Whole, (0, 1, -1)))),
            new("FlipLeft", new Clip("flip-left", 0.5f, Scale(Whole, (0, 1, 1), (0.5f, 1, -1)))) { Transitions = [new(Left)] },
            new("FlipRight", new Clip("flip-right", 0.5f, Scale(Whole, (0, 1, -1), (0.5f, 1, 1)))) { Transitions = [new(Right)] },
            new("MoveLeft", new Clip("move-left", 0.4f, Scale(Whole, (0, -1, -1), (0.4f, 1, -1)))) { Transitions = [new(Left)] },
            new("MoveRight", new Clip("move-right", 0.4f, Scale(Whole, (0, -1, 1), (0.4f, 1, 1)))) { Transitions = [new(Right)] },
        ],
        Above =
        [
            new("Gear", new MachineState("GearDown", new Clip("gear-down", 1)) { Behaviours = [new ChassisBehaviour()], Transitions = [new("GearUp", "!Chassis")] },
                new MachineState("GearUp", new Clip("gear-up", 1)) { Transitions = [new("GearDown", "Chassis")] }),
            new("NoOscillation", "Still"),
        ],
    };
}
