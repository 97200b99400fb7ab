using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>The hook on its line: a tap throws it out and back, and a finger draws it through the water.</summary>
public sealed class FishingDraggableHook : HeldTarget, ITriggerEnter
{
    /// <summary>Catches what it meets. It is on only while the hook is out.</summary>
    internal Collider hookTrigger = null!;
    internal Body rigid = null!;

    /// <summary>The tip of the rod.</summary>
    internal Transform _rodBasePoint = null!;

    /// <summary>Where the line is tied to the hook.</summary>
    internal Transform _hookBasePoint = null!;

    /// <summary>Its drawing, with the place "catch".</summary>
    internal Figure _picture = null!;

    /// <summary>The share of the rest that it turns towards the angle of its line, for each second.</summary>
    internal float _hookRotationSpeed = 1;

    /// <summary>Seconds of a throw from one corner of its room to the other.</summary>
    internal float _maxMoveDuration = 1;
    internal float _defaultResetDuration = 0.5f;

    /// <summary>The room that a finger has, from the tip of the rod.</summary>
    internal Boundary _boundary;

    /// <summary>The way over the boat, from where it rests.</summary>
    internal Vector2[] _dropWaypointsOffset = [];

    /// <summary>Hums while the hook comes back.</summary>
    internal SoundSource _source = null!;
    internal Sound? sound;
    internal readonly SceneEvent _onThrow = new();
    internal readonly SceneEvent _onCatch = new();
    internal readonly SceneEvent _onSplash = new();

    /// <summary>In each sixtieth of a second it goes this share of the way to the finger.</summary>
    private const float Following = 1 / 8f;

    // At rest it sways by so many degrees, and so fast.
    private const float Sway = 6;
    private const float SwaySpeed = 2.3f;

    /// <summary>A tap this near to a thing is meant for it.</summary>
    private const float AimReach = 1.4f;

    /// <summary>What swims this near to an empty hook giggles at it.</summary>
    private const float GiggleReach = 5;

    /// <summary>The hook and its trigger enter the water one after the other: within this time that is one splash.</summary>
    private const float SplashSeconds = 0.3f;

    private Boundary _initialBoundary;
    private LocalPose _initialPose;
    private Vector3[] _dropWaypoints = [];
    private float _dragAreaMaxLength;
    private Tween? _resetFishingHookTween;
    private Tween? _moveFishingHookTween;
    private float _splashTime;

    /// <summary>What a tap was meant for.</summary>
    private FishingObject? _aim;

    /// <summary>Something hangs on it.</summary>
    public bool hasCaught { get; set; }

    /// <summary>It is at home, and may be thrown.</summary>
    public bool canCatch { get; set; } = true;

    private protected override int Priority => 13;

    protected override void OnWake()
    {
        _initialBoundary = _boundary;
        _initialPose = LocalPose.Of(Transform);
        _dropWaypoints = [.. _dropWaypointsOffset.Select(offset => _initialPose.Position + (Vector3)offset)];
        _dragAreaMaxLength = Vector2.Distance(_boundary.minXY, _boundary.maxXY);
    }

    protected override void OnFrame()
    {
        if (_moveFishingHookTween is not { IsRunning: true } && _resetFishingHookTween is not { IsRunning: true })
            RotateHookTowardsDirection();
    }

    protected override void OnDestroy() => StopMovement();

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Name != ConstantsBoat.backWater || Clock.Time - _splashTime < SplashSeconds)
            return;
        _splashTime = Clock.Time;
        Splash();
    }

    /// <summary>Splashes in the water below the hook.</summary>
    internal void Splash()
    {
        sound?.PlayRandomSound();
        _onSplash.Raise();
    }

    /// <summary>A throw that was meant for one thing passes all others.</summary>
    internal bool Takes(FishingObject thing) => !hasCaught && (_aim.Alive() == null || _aim == thing);

    /// <summary>A finger may take it on its way home from a drag, but not while it is thrown.</summary>
    protected override bool Take(Vector2 screenPosition)
    {
        if (!canCatch)
            return false;
        StopMovement();
        return hookTrigger.Enabled = true;
    }

    protected override void Lead(Vector2 screenPosition)
    {
        if (hasCaught)
            EndTouch();
        else
            MoveByDrag(ToWorld(screenPosition));
    }

    protected override void Release(Vector2 screenPosition)
    {
        if (hasCaught)
            return;
        ResetRigidbody(kinematic: false);
        ResetPosition(_defaultResetDuration, Ease.InOutSine, ResetHook);
    }

    /// <summary>Hangs a thing on it.</summary>
    internal Tween Hang(SceneObject thing, float seconds)
    {
        _onCatch.Raise();
        return _picture.Put("catch", thing, seconds);
    }

    /// <summary>Throws it there and back.</summary>
    public void TryCatchObjectAtPosition(Vector2 screenPosition)
    {
        hookTrigger.Enabled = true;
        canCatch = false;
        Vector3 target = ToWorld(screenPosition);
        var water = FishingAreaController.instance!;
        _aim = water.FindNear(target, AimReach);
        var duration = GetMoveTime(target);
        if (_aim != null)
            target = water.PlaceOf(_aim, duration);
        MoveByClick(target, duration, () =>
        {
            water.FindNear(target, GiggleReach)?.Giggle();
            ResetPosition(duration, Ease.InOutSine, ResetHook);
        });
        _onThrow.Raise();
    }

    public void MoveByDrag(Vector3 target)
    {
        ResetRigidbody(kinematic: true);
        var goal = _boundary.Clamp(target);
        Transform.SetPositionXY(Calc.Lerp((Vector2)Transform.Position, goal, FrameEasing.ShareOf(Following)));
        RotateHookTowardsDirection();
    }

    public void MoveByClick(Vector3 target, float duration, Action onComplete)
    {
        ResetRigidbody(kinematic: false);
        StopMovement();
        _moveFishingHookTween = Transform.MoveTo(target with { Z = Transform.Position.Z }, duration).Ease(Ease.OutCubic)
            .OnUpdate(RotateHookTowardsDirection).OnDone(onComplete);
    }

    /// <summary>Winds it in to where it rests.</summary>
    public void ResetPosition(float duration, Ease easing, Action onComplete)
    {
        StopMovement();
        _aim = null;
        _source.Play();
        _resetFishingHookTween = Transform.MoveLocalTo(_initialPose.Position, duration).Ease(easing)
            .OnUpdate(RotateHookTowardsDirection).OnDone(() =>
            {
                _source.Stop();
                onComplete();
            });
    }

    /// <summary>Swings it over the boat.</summary>
    public void DropObject(float duration, Action onComplete)
    {
        StopMovement();
        _moveFishingHookTween = Transform.MoveLocalAlong(_dropWaypoints, duration).Ease(Ease.InSine)
            .OnUpdate(RotateHookTowardsDirection).OnDone(onComplete);
    }

    /// <summary>Turns it to the angle of its line, and sways it a little.</summary>
    public void RotateHookTowardsDirection()
    {
        Vector2 direction = _hookBasePoint.Position - _rodBasePoint.Position;
        var inclination = Calc.SignedAngle((0, -1), direction) + Sway * MathF.Sin(SwaySpeed * Clock.Time);
        Transform.LocalRotation = Quaternion.Slerp(
            Transform.LocalRotation, Quaternion.AboutZ(inclination), Calc.Clamp01(Clock.FrameTime * _hookRotationSpeed));
    }

    public float GetMoveTime(Vector3 target) =>
        Vector2.Distance(_rodBasePoint.Position, target) * _maxMoveDuration / _dragAreaMaxLength;

    public void SetDragBoundaries() => _boundary = _initialBoundary.MovedBy(_rodBasePoint.Position);

    public void ResetDragBoundaries() => _boundary = _initialBoundary;

    public void ResetRigidbody(bool kinematic)
    {
        rigid.Stop();
        rigid.Kind = kinematic ? BodyKind.Kinematic : BodyKind.Dynamic;
    }

    public void StopMovement()
    {
        _moveFishingHookTween?.Kill();
        _resetFishingHookTween?.Kill();
        _source.Stop();
    }

    /// <summary>Ready for the next throw.</summary>
    public void ResetHook()
    {
        hookTrigger.Enabled = false;
        hasCaught = false;
        canCatch = true;
        _aim = null;
    }

    /// <summary>Puts it back at the rod, whatever was under way.</summary>
    public void ResetObject()
    {
        StopMovement();
        ResetRigidbody(kinematic: true);
        ForgetTouch();
        ResetHook();
        _initialPose.ApplyTo(Transform);
        ResetDragBoundaries();
    }
}
