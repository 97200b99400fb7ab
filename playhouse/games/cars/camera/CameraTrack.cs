namespace Playhouse.Games.Cars;

/// <summary>
/// Leads the race's camera after the car, from farther back the faster it is. While the car is carried about in the picture, the
/// camera looks at the road below it: it doesn't rise with the finger, and there is always a place to put the car down. At the
/// picture's sides it goes on slowly.
/// </summary>
public sealed class CameraTrack : Component
{
    internal FollowingCamera? virtualCamera;

    /// <summary>Added to the camera's distance while the car rests; below 0 is farther back.</summary>
    internal float _cameraMinDistance;

    /// <summary>Added to the camera's distance at full speed; below 0 is farther back.</summary>
    internal float _cameraMaxDistance = -5;
    internal float _setDeadZoneDuration = 0.5f;

    // Units a second at which the camera is farthest back.
    private const float FullSpeed = 100;
    private const float OnFinger = -1;

    // From the road up to the middle of a car that stands on it.
    private const float RideHeight = 3;

    // In shares of the picture: the car hangs before its left side.
    private const float LeftSide = 0.17f;

    // How far the camera looks behind a car there, in units for a whole picture.
    private const float LookBack = 100;

    private static readonly Vector2 _carryingZone = (0.4f, 0.1f);
    private static readonly Vector2 _carryingDamping = (1.5f, 1.5f);

    private CarWheel? _carWheel;
    private Transform _roadBelow = null!;
    private Transform? _colliderBorder;
    private Tween? _zoneTween;
    private Vector2 _initialSoftZone;
    private Vector2 _initialDamping;
    private float _carryingShare;
    private float _offset;
    private float? _customOffset;

    /// <summary>The car hangs on the finger.</summary>
    public bool CameraClampToCar
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            SetCameraDeadZone(value ? 1 : 0);
            virtualCamera!.Target = value ? _roadBelow : _carWheel!.Transform;
            _customOffset = value ? OnFinger : null;
        }
    }

    protected override void OnEnable() => Switch(isOn: true);

    protected override void OnStart()
    {
        if (CarWheel.instance is not { } car || virtualCamera == null)
            return;
        _carWheel = car;
        car.cameraTrack = this;
        Transform.Position = car.Transform.Position.WithZ(Transform.Position.Z);
        virtualCamera.Target = car.Transform;
        _roadBelow = SceneObject.Scene!.Root.Add("Road below the car").Transform;
        (_initialSoftZone, _initialDamping) = (virtualCamera.SoftZone, virtualCamera.Damping);
        _colliderBorder = virtualCamera.Limits?.Transform;
        _offset = _cameraMinDistance;
    }

    protected override void OnFrame()
    {
        if (_carWheel.Alive() is not { } car || virtualCamera == null)
            return;
        if (car.isDragging)
            FollowRoad(car);
        CameraClampToCar = car.isDragging;
        // It limits only how high and low the camera looks.
        if (_colliderBorder.Alive() is { } border)
            border.Position = border.Position with { X = Transform.Position.X };
        var target = _customOffset ?? Calc.Lerp(_cameraMinDistance, _cameraMaxDistance, MathF.Abs(car.rb2d.Velocity.X) / FullSpeed);
        _offset = Calc.Lerp(_offset, target, Clock.FrameTime);
        virtualCamera.Offset = virtualCamera.Offset.WithZ(_offset);
    }

    protected override void OnDisable() => Switch(isOn: false);

    // The car outlives the scene, and would hold on to all of it.
    protected override void OnDestroy()
    {
        if (_carWheel?.cameraTrack == this)
            _carWheel.cameraTrack = null;
    }

    /// <summary>Keeps this distance, whatever the speed.</summary>
    public void SetOffsetDistance(float distance) => _customOffset = distance;

    public void DisableCustomOffset() => _customOffset = null;

    private void Switch(bool isOn)
    {
        if (virtualCamera.Alive() is { } camera)
            camera.Enabled = isOn;
    }

    private void FollowRoad(CarWheel car)
    {
        var place = car.Transform.Position;
        var height = car.FindRoadBelow() + RideHeight ?? (CameraClampToCar ? _roadBelow.Position.Y : place.Y);
        var toLeft = MathF.Max(0, LeftSide - Camera.Main!.ToViewport(place).X);
        _roadBelow.Position = place with { X = place.X - toLeft * LookBack, Y = height };
    }

    /// <param name="carrying">1 is as for a carried car, 0 as for a driving one.</param>
    private void SetCameraDeadZone(float carrying)
    {
        _zoneTween?.Kill();
        _zoneTween = Tweens.To(this,
            static track => track._carryingShare, static (track, share) => track.SetCarryingShare(share), carrying, _setDeadZoneDuration);
    }

    private void SetCarryingShare(float share)
    {
        _carryingShare = share;
        virtualCamera!.DeadZone = _carryingZone * share;
        virtualCamera.SoftZone = Calc.Lerp(_initialSoftZone, Vector2.One, share);
        virtualCamera.Damping = Calc.Lerp(_initialDamping, _carryingDamping, share);
    }
}
