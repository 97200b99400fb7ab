using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Tells the plane's animator how the plane flies and where it looks: to where it is steered, or about.</summary>
internal sealed class PlaneAnimatorSync : Component
{
    internal Animator _animator = null!;
    internal PlaneBehaviour _plane = null!;

    /// <summary>Seconds from touching down until the engine stops.</summary>
    public const float EngineStops = 5;

    /// <summary>Seconds in which the plane comes to rest on the road.</summary>
    private const float SettleSeconds = 0.4f;

    private static readonly NameId _flying = PlaneStateMachine.Flying;

    private readonly PupilAnimator _pupilAnimator = new();

    /// <summary>The way to where it is steered, seen from the plane, which always faces right there.</summary>
    private Vector2 WayToTarget =>
        (Vector2.Dot(_plane.Direction, _plane.DirectionTarget),
            PlaneBehaviour.Cross2dNorm(_plane.Direction, _plane.DirectionTarget) * _plane.GetPlaneDirection());

    private LayerPlayer StandingLayer => _animator.Layers[_animator.LayerIndex(PlaneTakeoffController.StillLayer)];

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<AirVehicleFlyingStateSignal>(), Follow);

    protected override void OnFrame() =>
        _pupilAnimator.Look(_animator, _plane.Mode is PlaneMode.Manual or PlaneMode.Turbo ? WayToTarget : null);

    private void Follow(AirVehicleFlyingState state)
    {
        // Carried by something, it goes on as before.
        if (state == AirVehicleFlyingState.None)
            return;
        CancelDelays(StopEngine);
        if (state == AirVehicleFlyingState.StartEngine)
            WakeUp();
        if (state == AirVehicleFlyingState.Landing)
            Settle();
        _animator.Set(_flying, (int)state);
    }

    private void WakeUp()
    {
        _animator.Enabled = true;
        StandingLayer.Weight = 1;
    }

    private void Settle()
    {
        StandingLayer.WeightTo(1, SettleSeconds);
        Delay(StopEngine, EngineStops);
    }

    private void StopEngine() => _animator.Set(_flying, (int)AirVehicleFlyingState.None);
}
