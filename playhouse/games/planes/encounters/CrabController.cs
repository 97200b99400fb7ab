namespace Playhouse.Games.Planes;

/// <summary>A crab that jumps at the plane which comes by, and hangs below it for a while.</summary>
public sealed class CrabController : Component
{
    /// <summary>The figure that is seen.</summary>
    internal SceneObject crabObject = null!;

    /// <summary>Where it hangs, from the plane's hook.</summary>
    internal Vector2 hookPosition;

    /// <summary>Its scale while it hangs, within the plane's drawing.</summary>
    internal Vector2 _targetScale = (0.7f, 0.7f);

    // It lets go of a plane that leaves these heights.
    internal float _planeMinY = -0.5f;
    internal float _planeMaxY = 40;

    /// <summary>The greatest height of a plane at which it jumps.</summary>
    internal float _catchMaxY;

    /// <summary>How near the plane must come, in units.</summary>
    internal float _checkDistance = 5;

    // At home, and on the plane.
    internal int _defaultSortingOrder;
    internal int _catchSortingOrder = 10;

    internal readonly SceneEvent _caught = new();
    internal readonly SceneEvent _released = new();

    private const float JumpSeconds = 1;
    private const float RideSeconds = 15;
    private const float FallSeconds = 1;
    private const float FallDepth = 10;

    /// <summary>How far aside the plane must be before it comes back, in units.</summary>
    private const float FarAway = 100;

    private static readonly NameId Jump = "Jump";

    private Animator _animator = null!;
    private SortingGroup _sortingGroup = null!;
    private Collider _crabCollider = null!;
    private Passenger _passenger = null!;
    private PlaneOrientation _planeStartOrientation;
    private Ride _ride;
    private float _rideTime;

    private enum Ride
    {
        Waits = 0,
        Hangs = 1,
        Falls = 2,

        /// <summary>Hidden until the plane is far away.</summary>
        IsOver = 3,
    }

    /// <summary>Whether it hangs below the plane.</summary>
    public bool IsHooked => _ride == Ride.Hangs;

    private PlaneBehaviour? _plane { get => field.Alive(); set; }

    protected override void OnWake()
    {
        _animator = crabObject.Get<Animator>()!;
        _sortingGroup = Get<SortingGroup>()!;
        _crabCollider = Get<Collider>()!;
        _passenger = Get<Passenger>()!;
        _crabCollider.Enabled = false;
        ResetLayer();
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(PlaneLandingController.onLanding, ReleasePlane);
        _plane = PlaneData.instance?.currentPlaneBehaviour;
        EnableCrab();
    }

    protected override void OnFrame()
    {
        if (_plane is not { } plane)
            return;
        var way = plane.Transform.Position - Transform.Position;
        switch (_ride)
        {
            case Ride.Waits when way.Length < _checkDistance && plane.Transform.Position.Y <= _catchMaxY && !OutOfPlaneHeight():
                CatchPlane();
                break;
            case Ride.Hangs:
                Hang(plane);
                break;
            case Ride.IsOver when MathF.Abs(way.X) > FarAway:
                EnableCrab();
                break;
        }
    }

    /// <summary>It gets off: whatever has hidden the plane has no room for a passenger.</summary>
    protected override void OnDisable()
    {
        if (_ride is Ride.Hangs or Ride.Falls)
            ResetCrab();
    }

    public void CatchPlane()
    {
        if (_ride != Ride.Waits || _plane is not { } plane || PlaneData.instance?.currentPlaneController?.hookTransform is not { } hook)
            return;
        _ride = Ride.Hangs;
        _rideTime = 0;
        _planeStartOrientation = plane.Orientation;
        SetCatchLayer();
        _animator.Set(Jump);
        _passenger.Board(hook);
        Transform.ScaleTo(((Vector3)_targetScale).WithZ(1), JumpSeconds);
        Transform.MoveLocalTo((Vector3)hookPosition, JumpSeconds).Ease(Ease.InOutQuart).OnDone(() => _crabCollider.Enabled = true);
        _caught.Raise();
    }

    /// <summary>Lets go of the plane, falls, and is gone.</summary>
    public void ReleasePlane()
    {
        if (_ride != Ride.Hangs)
            return;
        _ride = Ride.Falls;
        Tweens.Kill(Transform);
        _crabCollider.Enabled = false;
        _passenger.GetOff();
        Transform.Rotation = Quaternion.Identity;
        Transform.MoveTo(Transform.Position - new Vector3(0, FallDepth), FallSeconds).Ease(Ease.InBack).OnDone(ResetCrab);
        _released.Raise();
    }

    /// <summary>Puts it back to where it was, hidden.</summary>
    public void ResetCrab()
    {
        Tweens.Kill(Transform);
        _ride = Ride.IsOver;
        _crabCollider.Enabled = false;
        ResetLayer();
        _animator.Reset();
        crabObject.Active = false;
        _passenger.GoHome();
    }

    /// <summary>Shows it again, ready for the next plane.</summary>
    public void EnableCrab()
    {
        _ride = Ride.Waits;
        crabObject.Active = true;
    }

    public void SetCatchLayer() => _sortingGroup.Order = _catchSortingOrder;

    public void ResetLayer() => _sortingGroup.Order = _defaultSortingOrder;

    public bool OutOfPlaneHeight() => _plane?.Transform.Position.Y is { } height && (height > _planeMaxY || height < _planeMinY);

    public void DestroyCrab()
    {
        ResetCrab();
        SceneObject.Destroy();
    }

    /// <summary>Hangs upright, however the plane flies, until it is time to let go.</summary>
    private void Hang(PlaneBehaviour plane)
    {
        _rideTime += Clock.FrameTime;
        if (_rideTime > RideSeconds || OutOfPlaneHeight() || plane.Orientation != _planeStartOrientation)
        {
            ReleasePlane();
            return;
        }
        var angle = plane.Transform.Angle;
        Transform.Angle = plane.Orientation == PlaneOrientation.Right ? -angle : angle - 180;
    }
}
