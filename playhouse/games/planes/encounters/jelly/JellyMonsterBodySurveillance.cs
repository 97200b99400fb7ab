/*
 * Turns a jelly towards the pilot while a plane is inside its trigger area. A plane that enters
 * starts the watch and sends In_Sight to the mediator. Stay events then pass the pilot's focus
 * point to Watch, which sorts its direction into an upper, lower, left or right segment and sets a
 * goal angle and a time, and OnFrame turns the part there. When the plane leaves, or the mediator
 * calls Notify, a coroutine brings the part upright. OnFrame and the coroutine turn the same part,
 * so starting one has to end the other.
 */
namespace Playhouse.Games.Planes;

/// <summary>Watches the plane that comes near: the eyes follow the pilot, and the body leans to him.</summary>
public sealed class JellyMonsterBodySurveillance : JellyMonsterBehaviour, IJellyMonsterReceiver, ITriggerEnter, ITriggerStay, ITriggerExit
{
    // How far it leans, in degrees to the left. The first is below 0.
    internal float _minAngle = -25;
    internal float _maxAngle = 25;

    /// <summary>The part that leans.</summary>
    internal Transform _jellyRotation = null!;
    internal EyesStaring _jelleMonsterEyesStaring = null!;

    /// <summary>The area in which it feels the plane.</summary>
    internal Collider _collider = null!;

    // Seconds.
    internal float _longDuration = 1.4f;
    internal float _shortDuration = 0.1f;
    internal float _timeToSmoothRotation = 1.2f;

    /// <summary>Upright, it looks up.</summary>
    internal float _degreeOffset = -90;

    private JellyMonsterAction _action;
    private Coroutine? _stopping;

    // Where it turns, and the seconds until it is there.
    private float _angle;
    private float _rest;
    private bool _canRotate;
    private bool _isWatching;

    protected override void OnEnable() => _collider.Enabled = true;

    /// <summary>Turns without a tween, since the goal is another one in every step.</summary>
    protected override void OnFrame()
    {
        if (_rest <= 0)
            return;
        var way = Calc.AngleBetween(_jellyRotation.Angle, _angle);
        // Covers the share of the remaining way that this frame has of the remaining time: 0.1 of
        // 0.4 seconds gives a quarter. The clamp makes the last frame land on the goal and not
        // beyond it.
        _jellyRotation.Angle += way * Calc.Clamp01(Clock.FrameTime / _rest);
        _rest -= Clock.FrameTime;
    }

    protected override void OnDisable() => _collider.Enabled = _jelleMonsterEyesStaring.Enabled = _isWatching = false;

    public void OnTriggerEnter(Collider other)
    {
        // Trigger events can reach a part that is switched off, so it checks this itself.
        if (!Enabled || !other.IsPlane())
            return;
        _stopping?.Stop();
        _jelleMonsterEyesStaring.Enabled = _canRotate = _isWatching = true;
        _action = JellyMonsterAction.In_Sight;
        Send(_action);
    }

    public void OnTriggerStay(Collider other)
    {
        if (_isWatching && _action == JellyMonsterAction.In_Sight && HeroPlanes.instance is { } pilot)
            Watch(pilot.heroFocusPoint.Position);
    }

    public void OnTriggerExit(Collider other)
    {
        if (_isWatching && other.IsPlane())
            StopWatch();
    }

    public void Notify() => StopWatch();

    /// <summary>Leans to a place, as far as it can.</summary>
    public void Watch(Vector3 targetPosition)
    {
        var way = targetPosition - _jellyRotation.Position;
        // Atan2 gives -180 to 180 degrees, so with an offset of -90 the angle runs from -270 to
        // 90: 0 is straight above, 90 left, -90 right and -180 below.
        var angle = MathF.Atan2(way.Y, way.X) * Calc.ToDegrees + _degreeOffset;
        // A lean to the side clears _canRotate, so a pilot who stays there doesn't start the 1.4
        // seconds anew at every step. The upper or lower segment sets it again.
        if (_canRotate && IsTargetOutsideTheSegmentInTheLeftSide(angle))
            Lean(_maxAngle, _longDuration, canRotate: false);
        else if (IsTargetInLowerSegment(angle))
            Lean(-(angle + 180), _shortDuration, canRotate: true);
        else if (_canRotate && IsTargetOutsideTheSegmentInTheRightSide(angle))
            Lean(_minAngle, _longDuration, canRotate: false);
        else if (IsTargetInUpperSegment(angle))
            Lean(angle, _shortDuration, canRotate: true);
    }

    public void SetRotation(float angle, float duration) => (_angle, _rest) = (angle, duration);

    public void StopWatch()
    {
        _isWatching = false;
        // Otherwise OnFrame would go on turning to the last goal, against the coroutine.
        _rest = 0;
        _stopping?.Stop();
        _stopping = StartCoroutine(StandUpright());
        _jelleMonsterEyesStaring.SetDeadpanLook();
        _jelleMonsterEyesStaring.Enabled = false;
    }

    public bool IsTargetOutsideTheSegmentInTheLeftSide(float angle) =>
        angle <= 90 && angle > _maxAngle || angle >= -270 && angle < -180 - _maxAngle;

    /// <summary>
    /// With the default limits it reaches 25 degrees to both sides of straight below. There Watch
    /// mirrors the lean: -170 becomes -10, to the right, and -200 becomes 20, to the left.
    /// </summary>
    public bool IsTargetInLowerSegment(float angle) =>
        angle > -180 && angle <= -180 - _minAngle || angle < -180 && angle >= -180 - _maxAngle;

    public bool IsTargetOutsideTheSegmentInTheRightSide(float angle) => angle > -180 - _minAngle && angle < _minAngle;

    public bool IsTargetInUpperSegment(float angle) => angle >= _minAngle && angle <= _maxAngle;

    private void Lean(float angle, float duration, bool canRotate)
    {
        SetRotation(angle, duration);
        _canRotate = canRotate;
    }

    private IEnumerator<Wait> StandUpright()
    {
        var from = _jellyRotation.LocalRotation;
        for (var left = _timeToSmoothRotation; left > 0; left -= Clock.FrameTime)
        {
            _jellyRotation.LocalRotation = Quaternion.Slerp(from, Quaternion.Identity, 1 - left / _timeToSmoothRotation);
            yield return Wait.NextFrame;
        }
        // The loop ends before the share reaches 1, so the rest is set here. With a time of 0 the
        // loop is skipped and this alone does it.
        _jellyRotation.LocalRotation = Quaternion.Identity;
    }
}
