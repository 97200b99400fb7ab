using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Lets the plane roll out of its hangar.</summary>
public sealed class PlaneGarageController : SoleComponent<PlaneGarageController>
{
    private const float GateOpens = 0.5f;
    private const float PlaneComes = 1.5f;
    private const float GateCloses = 1.25f;
    private const float StepSeconds = 0.5f;
    internal const float StepLength = 0.5f;
    private const float RollSeconds = 1;
    internal const float RollLength = 13;

    private PlaneData? _plane;
    private Sequence? _rollOut;

    private static PlanesGarageNew? Hangar => BlockManagerNew.GetCurrentBlockHangar()?.GetBelow<PlanesGarageNew>(Search.All);

    protected override void OnWake() => Publish();

    protected override void OnStart()
    {
        _plane = PlaneData.instance;
        if (_plane?.planeInMemory == null)
            return;
        // After a flight the pilot is outside, and the plane as low as its last road.
        _plane.Park();
        SetPlaneTransform();
        Delay(OpenGate, GateOpens);
        Delay(AnimatePlane, PlaneComes);
    }

    protected override void OnDisable()
    {
        CancelDelays(AnimatePlane);
        _rollOut?.Kill();
    }

    public void OpenGate() => Hangar?.OpenGate();

    public void CloseGate() => Hangar?.CloseGate();

    public void AnimatePlane()
    {
        var plane = _plane!.planeInMemory!.Transform;
        _plane.SetPlaneSoundActive();
        Signals.Get<AirVehicleFlyingStateSignal>().Dispatch(AirVehicleFlyingState.StartEngine);
        Delay(CloseGate, GateCloses);
        PlaneCamera.instance?.SetTarget(plane);
        var first = new Vector3(plane.Position.X + StepLength, _plane.currentPlaneBehaviour!.MinY);
        _rollOut = new Sequence()
            .Append(plane.MoveTo(first, StepSeconds).Ease(Ease.Linear))
            .Append(plane.MoveXTo(first.X + RollLength, RollSeconds).Ease(Ease.InSine))
            .Call(ActivatePlaneComponents);
    }

    public void ActivatePlaneComponents()
    {
        _plane!.TogglePlaneComponents(newState: true, isTakeOffEnabled: true);
        Spawner.IsSpawningAllowed = true;
    }

    public void SetPlaneTransform()
    {
        _plane!.rotatingBody!.Scale = Vector3.One;
        var plane = _plane.planeInMemory!.Transform;
        plane.Angles = Vector3.Zero;
        plane.Position = _plane.currentPlaneView!.planesScenePosition;
    }
}
