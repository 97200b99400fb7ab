using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Looks ahead of the plane, and shows the more of the sky the faster the plane is.</summary>
// Before the camera is led, so that it looks where it should in the same frame.
[HookOrder(-1001)]
public sealed class PlaneCamera : SoleComponent<PlaneCamera>
{
    /// <summary>How fast the camera itself follows its <see cref="Target"/>, as a share a second.</summary>
    internal float mDamping = 3;

    /// <summary>The distance at which it has reached its <see cref="Target"/>.</summary>
    internal float mMinDistance = 0.1f;
    internal Vector3 mMinPosition = new(-float.MaxValue, -float.MaxValue, -float.MaxValue);
    internal Vector3 mMaxPosition = new(float.MaxValue, float.MaxValue, float.MaxValue);
    internal bool mFollowToTarget;

    /// <summary>The widest view, in degrees.</summary>
    internal float _maxFieldOfView = 67;

    // As a share a second.
    internal float _fieldOfViewChangeSpeed = 2;
    internal float _offsetChangeSpeed = 1;

    /// <summary>How far it looks ahead, for a picture that is as wide as high.</summary>
    internal float _xOffset = 1;

    /// <summary>The area that the view never leaves.</summary>
    internal Transform? _cameraBounds;

    /// <summary>The height that counts as the top for the background.</summary>
    private const float BackgroundTop = 70;

    /// <summary>The height to which the bounds sink after a landing.</summary>
    private const float LandedBounds = -1.8f;

    private Camera _camera = null!;
    private FollowingCamera _virtualCamera = null!;
    private PlaneBehaviour? _planeBehaviour;
    private Vector3 mTargetPrevPosition;
    private Tween? _zoomTween;
    private Sequence? _cameraSequence;
    private float _normalView;
    private float _newFieldOfView;
    private bool _canUpdateFieldOfView = true;
    private Vector2 _newOffset;

    /// <summary>Whether it looks ahead and widens with the plane's speed. Otherwise it stays as it is told.</summary>
    public bool CanUpdate { get; set; } = true;

    /// <summary>Whether it follows the plane. Otherwise only <see cref="UpdatePositions"/> moves it.</summary>
    public bool FollowsPlane { get => _virtualCamera.Enabled; set => _virtualCamera.Enabled = value; }

    /// <summary>What <see cref="UpdatePositions"/> leads the camera to, instead of the plane.</summary>
    public SceneObject? Target
    {
        get => field.Alive();
        set
        {
            if (field == value)
                return;
            field = value;
            mTargetPrevPosition = value?.Transform.Position ?? Vector3.Zero;
        }
    }

    /// <summary>Its height, from 0 at the bottom to 1 at the top.</summary>
    public float RatioY => Calc.InverseLerp(mMinPosition.Y, mMaxPosition.Y, Transform.Position.Y);

    public float RatioYBackground => Calc.InverseLerp(mMinPosition.Y, BackgroundTop, Transform.Position.Y);

    /// <summary>How far the camera is behind the plane.</summary>
    public Vector2 Lag => _virtualCamera.Behind;

    protected override void OnWake()
    {
        Publish();
        _camera = Get<Camera>()!;
        _virtualCamera = Get<FollowingCamera>()!;
    }

    protected override void OnStart()
    {
        _normalView = _newFieldOfView = _camera.FieldOfView;
        mTargetPrevPosition = (Target ?? PlaneGameSession.instance?.GetCurrentHangar())?.Transform.Position ?? Vector3.Zero;
        _planeBehaviour = PlaneData.instance?.currentPlaneBehaviour;
        _xOffset *= _camera.Aspect;
        ListenUntilDestroyed(PlaneLandingController.onLanding, SetMaxFieldOfView);
    }

    protected override void OnLateFrame()
    {
        if (!CanUpdate || _planeBehaviour.Alive() is not { } plane)
            return;
        LookAhead(plane);
        if (_canUpdateFieldOfView)
            _newFieldOfView = Calc.Clamp(_normalView + plane.Velocity, _normalView, _maxFieldOfView);
        _camera.FieldOfView = Calc.Lerp(_camera.FieldOfView, _newFieldOfView, _fieldOfViewChangeSpeed * Clock.FrameTime);
    }

    public void SetPosition(Vector3 position) => Transform.Position = position;

    public void Zoom(float fieldOfView, float duration)
    {
        _zoomTween?.Kill();
        _zoomTween = _camera.FieldOfViewTo(fieldOfView, duration);
    }

    public void SetTarget(Transform target) => _virtualCamera.Target = target;

    /// <summary>Leads the view to the pilot, who has jumped out.</summary>
    public void FinishTransition(Transform target, float zoom, float duration)
    {
        CanUpdate = false;
        SetTarget(target);
        Zoom(zoom, duration);
        _cameraBounds?.MoveYTo(LandedBounds, duration);
    }

    /// <summary>Lets the camera lag behind for a while.</summary>
    public void PlayForward(float xDamping, float yDamping, float forwardDuration, float backDuration)
    {
        _cameraSequence?.Kill();
        _cameraSequence = new Sequence().Append(DampTo((xDamping, yDamping), forwardDuration)).Append(DampTo(Vector2.Zero, backDuration));
    }

    /// <summary>Keeps the view smooth, however suddenly the plane stops now or is flung away.</summary>
    public void FollowSoftly() => _virtualCamera.GlideAnew();

    /// <summary>Lets the camera catch up.</summary>
    public void PlayBackward(float duration)
    {
        _cameraSequence?.Kill();
        _cameraSequence = new Sequence().Append(DampTo(Vector2.Zero, duration));
    }

    public void ResetVirtualCamera()
    {
        _cameraSequence?.Kill();
        _newOffset = Vector2.Zero;
        _virtualCamera.Damping = Vector2.Zero;
    }

    /// <summary>Widens the view for the landing, whatever the speed.</summary>
    public void SetMaxFieldOfView()
    {
        _canUpdateFieldOfView = false;
        _newFieldOfView = _maxFieldOfView;
    }

    /// <summary>Moves the camera a step towards the <see cref="Target"/>.</summary>
    public void UpdatePositions()
    {
        if (!mFollowToTarget || Target is not { } target)
            return;
        var (from, to) = (Transform.Position, target.Transform.Position);
        var isThere = ((Vector2)(to - from)).Length <= mMinDistance;
        var place = Calc.Lerp((Vector2)from, (Vector2)to, isThere ? 1 : Clock.FrameTime * mDamping);
        Transform.Position = Vector3.Max(mMinPosition, Vector3.Min(mMaxPosition, ((Vector3)place).WithZ(from.Z)));
    }

    private void LookAhead(PlaneBehaviour plane)
    {
        _newOffset = plane.Mode is PlaneMode.Manual or PlaneMode.Turbo ? (_xOffset * plane.Direction.X, 0) : Vector2.Zero;
        _virtualCamera.Offset = Calc.Lerp((Vector2)_virtualCamera.Offset, _newOffset, _offsetChangeSpeed * Clock.FrameTime);
    }

    private Tween DampTo(Vector2 damping, float seconds) =>
        Tweens.To(_virtualCamera, static camera => camera.Damping, static (camera, damping) => camera.Damping = damping, damping, seconds)
            .Ease(Ease.Linear);
}
