namespace Playhouse.Games.Planes;

/// <summary>What is seen of the whale's fountain: it bubbles low, until the plane comes and is lifted on its crown.</summary>
internal sealed class Fountain : HeroTriggerDetector
{
    internal WhalePlane _whale = null!;
    internal Transform _blowhole = null!;
    internal Transform _crown = null!;
    internal SoundClip _sound = null!;

    /// <summary>Raised when a plane has come in, to be lifted or to jump.</summary>
    internal readonly SceneEvent _lifted = new();

    // How far the resting crown is above the blowhole, and how far it bobs, in units.
    private const float Low = 1;
    private const float Bubbling = 0.18f;

    /// <summary>From the crown to the middle of the plane on it.</summary>
    private const float Seat = 0.9f;

    /// <summary>Seconds in which it sinks back.</summary>
    private const float Sinking = 0.35f;

    private float _speed;

    /// <summary>Where the crown is while nobody is on it.</summary>
    private Vector3 Resting => _blowhole.Position + (0, Low + Bubbling * MathF.Sin(Clock.Time * 5), 0);

    protected override void OnEnable() => _crown.Position = Resting;

    protected override void OnLateFrame()
    {
        var height = _whale.IsLifting && PlaneData.instance?.currentPlaneBehaviour is { } plane
            ? MathF.Max(Resting.Y, plane.Transform.Position.Y - Seat)
            : Calc.Damp(_crown.Position.Y, Resting.Y, ref _speed, Sinking, Clock.FrameTime);
        _crown.Position = Resting.WithY(height);
    }

    protected override void ProcessTriggerEnterEvent()
    {
        _whale.PlaneEnter();
        if (!_whale.HasPlane)
            return;
        _sound.PlayOnce();
        _lifted.Raise();
    }

    protected override void ProcessTriggerExitEvent() => _whale.PlaneExit();
}
