namespace Playhouse.Games.Planes;

/// <summary>Feels the plane that it may eat, and holds the one that was eaten.</summary>
public sealed class JellyMonsterMouth : JellyMonsterBehaviour, IJellyMonsterReceiver, ITriggerEnter, ITriggerStay
{
    /// <summary>Seconds after it was switched on in which it eats nobody.</summary>
    private const float Pause = 0.8f;

    /// <summary>Seconds after a meal in which it eats nobody: a finger that still taps steers the plane right back.</summary>
    private const float Rest = 3;

    /// <summary>Seconds in which the plane inside follows the mouth.</summary>
    private const float _duration = 0.05f;

    private bool _canHoldPlaneInside;
    private bool _canReactToTrigger;

    public PlaneHitTrigger? PlaneHitTrigger { get; private set; }

    protected override void OnEnable()
    {
        _canHoldPlaneInside = _canReactToTrigger = false;
        Delay(React, PlaneHitTrigger == null ? Pause : Rest);
        PlaneHitTrigger = null;
    }

    protected override void OnDisable()
    {
        CancelDelays();
        _canReactToTrigger = false;
    }

    public void OnTriggerEnter(Collider other) => Eat(other);

    /// <summary>It holds the plane also while it is switched off.</summary>
    public void OnTriggerStay(Collider other)
    {
        if (!_canHoldPlaneInside)
            Eat(other);
        else if (PlaneHitTrigger.PlaneOf(other) is { } plane)
            plane.Transform.Position = Calc.Lerp(plane.Transform.Position, Transform.Position, Calc.Clamp01(Clock.FrameTime / _duration));
    }

    public void Notify()
    {
        _canHoldPlaneInside = true;
        _canReactToTrigger = false;
    }

    private void React() => _canReactToTrigger = true;

    private void Eat(Collider other)
    {
        if (_canHoldPlaneInside || !_canReactToTrigger || other.Get<PlaneHitTrigger>() is not { planeBehaviour: { } plane } trigger
            || !plane.TryHold(Mediator!))
            return;
        PlaneHitTrigger = trigger;
        Send(JellyMonsterAction.Eat);
    }
}
