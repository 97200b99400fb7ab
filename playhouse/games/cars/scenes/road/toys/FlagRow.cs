/*
 * Builds three flags whose cloth flutters all the time while their lean is laid over it. The base
 * state loops `_flutters`, and the layer "Wind" shows `_bends` at the point that the parameter
 * "value" gives. The two clips move different parts, cloths and flags, so they do not disturb each
 * other.
 */
using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Three flags that the car's wind bends. They stand behind the road at its origin.</summary>
internal static class FlagRow
{
    private const float Notices = 30;

    private static readonly Clip _flutters = new("flutters", 1.2f,
        Scale("cloth-1", ToAndFro(1.2f, 1, (1, 1), (0.92f, 1))),
        Scale("cloth-2", ToAndFro(1.2f, 1, (0.92f, 1), (1, 1))),
        Scale("cloth-3", ToAndFro(1.2f, 1, (0.96f, 1), (1.03f, 1))))
    { Loops = true };

    /// <summary>
    /// Serves as a scale of poses, not as a motion in time: "value" 0 leans "flag-1" to 16, 0.5
    /// holds it upright, and 1 leans it to -16. The default of 0.5 therefore leaves the flags
    /// straight.
    /// </summary>
    private static readonly Clip _bends = new("bends", 1,
        Turn("flag-1", (0, 16), (0.5f, 0), (1, -16)),
        Turn("flag-2", (0, 12), (0.5f, 0), (1, -12)),
        Turn("flag-3", (0, 18), (0.5f, 0), (1, -18)));

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Float("value", 0.5f)],
        States = [new("Flutters", _flutters)],
        Above = [new("Wind", new MachineState("Bends", _bends) { TimeParameter = "value" })],
    };

    public static SceneObject Make() => RoadFigure.Behind("Flags",
        RoadFigure.Make("cars/flags", RoadSortingOrders.Scenery).Swells("cars/flags-flap", by: 0.1f),
        CarTriggerZone.Between(-Notices, 0), new Animator(_machine), new CurveFlags(),
        new Sound { clip = Content.Sound("cars/flags-flap") });
}
