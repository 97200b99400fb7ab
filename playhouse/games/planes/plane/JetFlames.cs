/*
 * Builds two flames for a plane and switches them with its flying state. AddTo hangs them on the
 * figure and stores them in the PlaneController, whose array this component shares. StartEngine
 * lights them through the controller, and Landing puts them out after a delay. While they burn,
 * FlameAnimationController sets their width and the IsFast parameter of the machine below.
 */
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Lights the flames behind a plane's engines as they start, and puts them out when it has come home.</summary>
internal sealed class JetFlames : Component
{
    /// <summary>
    /// Init and Stop act from any state, while IsFast, true in Manual and Turbo, moves a lit flame
    /// between Burns and Roars.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger("Init"), Parameter.Bool("IsFast"), Parameter.Trigger("Stop")],
        FromAny = [new("Init", "Init"), new("Out", "Stop")],
        States =
        [
            new("Out", new Clip("out", 1, Switch("Control", (0, false)))),
            new("Init", new Clip("init", 0.6f, Scale("tongue", (0, 0), (0.2f, 1.5f), (0.4f, 0.8f), (0.6f, 1))))
            {
                Transitions = [new("Burns")],
            },
            new("Burns", Flickers("burns", 0.5f, 0.85f, 1)) { Transitions = [new("Roars", "IsFast")] },
            new("Roars", Flickers("roars", 0.2f, 1.2f, 1.45f)) { Transitions = [new("Burns", "!IsFast")] },
        ],
    };

    private PlaneController _plane = null!;

    public static void AddTo(SceneObject plane, Figure figure)
    {
        // The plane must have its PlaneController before this is called.
        var controller = plane.Get<PlaneController>()!;
        controller._flames = [AddFlame(figure, "flame-a"), AddFlame(figure, "flame-b")];
        plane.Add(new JetFlames { _plane = controller });
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<AirVehicleFlyingStateSignal>(), Follow);
        ListenUntilDisabled(Signals.Get<PlanesPaintingSceneLoadedSignal>(), Reset);
    }

    private void Follow(AirVehicleFlyingState state)
    {
        if (state == AirVehicleFlyingState.Landing)
            Delay(PutOut, PlaneAnimatorSync.EngineStops);
        if (state != AirVehicleFlyingState.StartEngine)
            return;
        // A start soon after landing must outlive the old delay: 3 seconds after it, PutOut would
        // still come 2 seconds later.
        CancelDelays(PutOut);
        _plane.InitFlames();
    }

    /// <summary>With the landing gear out, <see cref="PlaneController.StopFlames"/> lets them burn.</summary>
    private void PutOut() => Array.ForEach(_plane._flames, static flame => flame.StopFlame());

    private void Reset() => Array.ForEach(_plane._flames, static flame => flame.OnPaintingSceneLoadStart());

    private static FlameAnimationController AddFlame(Figure figure, string place)
    {
        // Speed sets the width of this object and the clips scale tongue and core, so neither
        // overwrites the other.
        var control = new SceneObject("Control");
        control.Add(Content.Figure("planes/jet-flame"));
        // With the manual flag, OnPlanesLoaded leaves the flame unlit and InitFlameManually may
        // light it.
        var flame = new FlameAnimationController { _flameControl = control.Transform, _manualFlameInit = true };
        figure.Part(place).Add("Flame", new Animator(_machine), flame).Add(control);
        return flame;
    }

    private static Clip Flickers(string name, float seconds, float from, float to) =>
        new(name, seconds,
            Scale("tongue", ToAndFro(seconds, 1, (from, 1), (to, 0.92f))), Scale("core", ToAndFro(seconds, 2, (1, 1), (1.15f, 0.9f))))
        { Loops = true, StaggersStart = true };
}
