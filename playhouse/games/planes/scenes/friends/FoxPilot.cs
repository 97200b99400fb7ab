/*
 * Builds a fox in a small plane that keeps the big plane company. `_fox` describes the figure with
 * its flight and greeting clips, and `Make` hands that figure to `Companion.Make`, together with
 * `_machine` and an engine sound. So two animators' worth of motion meet here: the figure's own
 * clips, and the machine steered by "MoveDirection".
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A fox in a tiny plane, who flies a few rounds with the big one.</summary>
internal static class FoxPilot
{
    private static readonly AnimatorMachine _machine = Companion.Upright("MoveDirection");

    /// <summary>
    /// The propeller isn't turned but squeezed to a tenth of its height and back, 32 times in 4
    /// seconds, which looks like blades spinning. The greeting's movements end at 0, so that flight
    /// takes over without a jerk.
    /// </summary>
    private static readonly Flyer _fox = new("fox-plane", "fox-hello", Scale: 0.8f)
    {
        Flight = new Clip("flies", 4,
            Scale("propeller", ToAndFro(4, 32, (1, 1), (1, 0.1f))),
            Turn("tail", ToAndFro(4, 4, -8, 10)),
            Turn("scarf", ToAndFro(4, 8, -9, 8)),
            Turn("head", ToAndFro(4, 2, -4, 5)),
            Turn(Middle, ToAndFro(4, 2, -4, 4)),
            Lift(Middle, ToAndFro(4, 2, -0.12f, 0.12f)),
            Scale("eye", Blinks.At(1.2f, 3.1f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 1.8f,
            Turn("arm", (0, 0), (0.15f, 22), (0.4f, -12), (0.65f, 24), (0.9f, -12), (1.15f, 22), (1.5f, 0)),
            Turn("head", (0, 0), (0.2f, 9), (0.5f, -6), (0.8f, 8), (1.3f, 0)),
            Turn(Middle, (0, 0), (0.3f, 14), (0.7f, -8), (1.2f, 4), (1.6f, 0)),
            Lift(Middle, (0, 0), (0.25f, 0.35f), (0.6f, 0))),
    };

    public static Encounter Friend => new("meet-fox", Make);

    private static SceneObject Make()
    {
        // The figure must exist first, since `FoxOnPlane` takes the animator out of it.
        var fox = _fox.MakeFigure();
        fox.WatchPilot(reach: 0.04f);
        return Companion.Make(
            new FoxOnPlane { _foxAnimator = fox.Get<Animator>()!, _greetingTrigger = Flyer.Greeting },
            _machine, fox, "fox-engine", volume: 0.25f);
    }
}
