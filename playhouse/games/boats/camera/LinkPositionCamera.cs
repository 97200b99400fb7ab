namespace Playhouse.Games.Boats;

/// <summary>Leads the sea's camera a little ahead of the boat, and never past the ends of the sea.</summary>
public sealed class LinkPositionCamera : LinkPosition
{
    internal bool xLimitation;
    internal Vector2 xLimitMinMax = (0, 100);
    internal float yOffset;

    /// <summary>How much of the boat's height the camera takes.</summary>
    internal float yParallax = 0.5f;
    internal Vector2 yLimitMinMax = (-10, 30);

    /// <summary>Turns the boat's share of the height between the limits into the camera's.</summary>
    internal Curve yCurve = Curve.Line((0, 0), (1, 1));

    /// <summary>It looks ahead of the boat.</summary>
    internal bool boatOffsetEnabled = true;

    private const float _settingDuration = 1;

    /// <summary>Units from a boat under way.</summary>
    private const float Ahead = 3;

    /// <summary>Units from a boat that a finger takes along, which is the other way.</summary>
    private const float AheadOfHeld = -0.75f;
    private const float MovingSpeed = 3;

    /// <summary>The share of the way to a new offset that is made in each of 60 frames a second.</summary>
    private const float OffsetEasing = 0.02f;

    /// <summary>The share of the offset towards which that of a resting boat eases, so that it goes slowly.</summary>
    private const float OffsetAtRest = 0.8f;

    private static readonly PerRun<LinkPositionCamera?> _instance = new();

    private Camera _camera = null!;
    private float _initialZoom;
    private bool _setting;
    private float _settingElapsed;
    private BoatDrag? _targetBoat;
    private float _boatOffset;
    private Coroutine? _zoomOutRoutine;

    public static LinkPositionCamera? Instance => _instance.Value.Alive();

    /// <summary>The island at which the boat lies.</summary>
    internal Transform? _targetIsland { get => field.Alive(); set; }

    protected override void OnWake()
    {
        base.OnWake();
        _instance.Value = this;
        _camera = Get<Camera>()!;
        _initialZoom = _camera.Size;
        yOffset += BoatData.instance?.CurrentBoatView?.resetCameraYOffset ?? 0;
    }

    public override void UpdatePosition()
    {
        if (target.Alive() is not { } leader || (!x && !y))
            return;
        var followedX = xLimitation ? Calc.Clamp(leader.Position.X, xLimitMinMax.X, xLimitMinMax.Y) : leader.Position.X;
        var followedY = HeightFor(leader.Position.Y);
        LookAhead();
        if (_setting)
        {
            _settingElapsed = Calc.Clamp(_settingElapsed + Clock.FrameTime, 0, _settingDuration);
            Transform.SetPositionXY(followedX + _boatOffset, Calc.Lerp(Transform.Position.Y, followedY, _settingElapsed));
            if (_settingElapsed == _settingDuration)
                (_setting, _settingElapsed) = (false, 0);
            UpdateSubscribes();
            return;
        }
        Place((followedX + _boatOffset, followedY, 0));
    }

    /// <param name="fade">Its height comes in a glide of a second.</param>
    public void SetTarget(Transform leader, bool fade)
    {
        target = leader;
        _targetBoat = leader.Get<BoatDrag>();
        _setting = fade;
        _settingElapsed = 0;
    }

    /// <summary>The boat that it looks ahead of stays the same.</summary>
    public void SetTargetHelicopter(Transform leader) => target = leader;

    /// <summary>Stays there until it has another target.</summary>
    public void SetTarget(Vector3 place)
    {
        target = null;
        _targetBoat = null;
        _setting = false;
        Transform.SetPositionXY(place);
        UpdateSubscribes();
    }

    /// <param name="from">A share of the size that the camera has at first.</param>
    public void ZoomOut(float from, float duration) => ZoomOut(from * _initialZoom, _initialZoom, duration);

    public void ZoomOut(float from, float to, float duration)
    {
        _zoomOutRoutine?.Stop();
        _zoomOutRoutine = StartCoroutine(Zoom(from, to, duration));
    }

    public void ResetXEnabled(bool value) => x = value;

    public void ResetXLimitMinMax(float min, float max) => xLimitMinMax = (min, max);

    public void ResetYParallax(float value) => yParallax = value;

    public void ResetYLimitMinMax(float min, float max) => yLimitMinMax = (min, max);

    public void ChangeYOffset(float value) => yOffset += value;

    /// <summary>The ends of the picture, from its middle.</summary>
    public Vector2 GetCameraMinMaxHorizontal(float size) => (-_camera.Aspect * size, _camera.Aspect * size);

    public Vector2 GetCameraMinMaxHorizontalWorldPosition(float size) =>
        GetCameraMinMaxHorizontal(size) + (Transform.Position.X, Transform.Position.X);

    private float HeightFor(float y)
    {
        var (min, max) = (yLimitMinMax.X, yLimitMinMax.Y);
        var share = (yOffset + y * yParallax - min) / (max - min);
        return Calc.Lerp(min, max, yCurve.At(share));
    }

    private void LookAhead()
    {
        if (!boatOffsetEnabled)
        {
            EaseOffset(0, OffsetEasing * 2);
            return;
        }
        if (_targetBoat.Alive() is not { } boat)
        {
            EaseOffset(0, OffsetEasing);
            return;
        }
        var isHeld = BoatDrag.instance is { isDraging: true };
        var speed = boat.rigid.Velocity.X;
        if (MathF.Abs(speed) >= MovingSpeed)
            EaseOffset(MathF.Sign(speed) * (isHeld ? AheadOfHeld : Ahead), OffsetEasing);
        else if (_targetIsland is { } island && !isHeld)
            // Not all the way: a finger needs room on both sides of the boat.
            EaseOffset(Calc.Clamp(island.Position.X - boat.Transform.Position.X, -Ahead, Ahead), OffsetEasing);
        else
            EaseOffset(OffsetAtRest * _boatOffset, OffsetEasing);
    }

    private void EaseOffset(float goal, float share) => _boatOffset = Calc.Lerp(_boatOffset, goal, FrameEasing.ShareOf(share));

    private IEnumerator<Wait> Zoom(float from, float to, float duration)
    {
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += Clock.FrameTime;
            _camera.Size = Calc.Lerp(from, to, elapsed / duration);
            yield return Wait.NextFrame;
        }
    }
}
