using Playhouse.Core;

namespace Playhouse.Games.Boats;

/// <summary>A penguin that a finger carries: into a place that waits for one, or into the water, from where it swims home.</summary>
public sealed class PenguinDrag : Component, IDragTouchable, ITriggerStay, ITriggerExit
{
    internal Animator _animator = null!;
    internal readonly SceneEvent _onClick = new();
    internal readonly SceneEvent _onDrag = new();
    internal readonly SceneEvent _onEndDrag = new();

    private const int Nobody = -1;
    private const int HomeOrder = -7;
    private const int HeldOrder = -4;
    private const float JointFrequency = 5;

    /// <summary>Its depth on the island: a finger finds it before all else.</summary>
    private const float NearDepth = -1;

    // While it is carried it leans into its way, in degrees.
    private const float MaxLean = 30;
    private const float LeanEasing = 0.3f;

    // Into its place.
    private const float HopSeconds = 0.4f;
    private const float HopHeight = 1;

    // On its way home it first goes to the side of the picture.
    private const float BesideCamera = 15;
    private const float ReturnHeight = -4.5f;
    private const float GlideSeconds = 3;
    private const float SwimSeconds = 7;
    private const float HomeWidth = 0.5f;

    private static readonly NameId _isSwimming = "IsSwimming";
    private static readonly NameId _isDragging = "IsDragging";
    private static readonly Vector3 _squash = (0.2f, -0.1f, 0);

    private Transform? _initParent;
    private Vector3 _initPosition;
    private Body rigid = null!;
    private TargetJoint joint = null!;
    private SortingGroup _sorting = null!;
    private Collider _collider = null!;
    private bool _isActive = true;
    private int _currentLayer;
    private int _touchId = Nobody;
    private Vector2 _offset;

    /// <summary>It sits in one of the places.</summary>
    public bool isDropped { get; private set; }

    /// <summary>It stands at home.</summary>
    public bool isOnIsland { get; private set; } = true;

    /// <summary>It swims home.</summary>
    public bool isComingBack { get; private set; }

    public bool IsTouching => _touchId != Nobody;

    public float ClickSeconds => 0.4f;

    protected override void OnWake()
    {
        (_sorting, rigid, _collider) = (Get<SortingGroup>()!, Get<Body>()!, Get<Collider>()!);
        rigid.IsQuick = true;
        joint = Get<TargetJoint>() ?? SceneObject.Add(new TargetJoint { Enabled = false, Frequency = JointFrequency });
        _currentLayer = SceneObject.Layer;
    }

    protected override void OnStart() => (_initPosition, _initParent) = (Transform.LocalPosition, Transform.Parent);

    protected override void OnDestroy() => Tweens.Kill(Transform);

    public bool IsEnabled() => Enabled;

    public void OnTouchBegan(Vector3 screenPosition, int fingerId)
    {
        if (IsTouching)
            return;
        if (isOnIsland)
            ComeNear();
        if (!_isActive)
            return;
        isOnIsland = isComingBack = false;
        _onDrag.Raise();
        _touchId = fingerId;
        Tweens.Kill(Transform);
        _offset = rigid.Position - ToWorld(screenPosition);
        _sorting.Order = HeldOrder;
        _animator.Set(_isDragging, true);
        SceneObject.Layer = _currentLayer;
        _collider.IsTrigger = false;
        rigid.Kind = BodyKind.Dynamic;
        joint.Target = rigid.Position;
        joint.Enabled = true;
        rigid.Frozen |= BodyAxes.Rotation;
    }

    public void OnTouchMoved(Vector3 screenPosition, int fingerId)
    {
        if (!_isActive || fingerId != _touchId)
            return;
        joint.Target = ToWorld(screenPosition) + _offset;
        if ((rigid.Frozen & BodyAxes.Rotation) != 0)
            rigid.Angle = Calc.Lerp(
                Calc.AngleBetween(0, rigid.Angle), Calc.Clamp(rigid.Velocity.X, -MaxLean, MaxLean), FrameEasing.ShareOf(LeanEasing));
    }

    public void OnTouchEnded(Vector3 screenPosition, int fingerId)
    {
        if (fingerId != _touchId)
            return;
        LetGo();
        if (!_isActive)
            return;
        _collider.IsTrigger = false;
        _onEndDrag.Raise();
    }

    public void OnClick()
    {
        if (!_isActive)
            return;
        isOnIsland = false;
        _onClick.Raise();
        if (isOnIsland)
            ComeNear();
    }

    public void OnTriggerStay(Collider other) => NoteWater(other, isIn: true);

    public void OnTriggerExit(Collider other) => NoteWater(other, isIn: false);

    /// <summary>It answers fingers.</summary>
    public void SetActive(bool value) => _isActive = value;

    /// <summary>At home at once.</summary>
    public void ResetPenguin()
    {
        LetGo();
        isDropped = isComingBack = false;
        isOnIsland = _isActive = true;
        _sorting.Order = HomeOrder;
        Tweens.Kill(Transform);
        _animator.Reset();
        ResetRigidbody(isKinematic: true);
        ResetTransform();
        _collider.IsTrigger = true;
        _collider.Enabled = false;
    }

    public void ResetRigidbody(bool isKinematic)
    {
        (rigid.Velocity, rigid.AngularVelocity) = (Vector2.Zero, 0);
        rigid.Kind = isKinematic ? BodyKind.Kinematic : BodyKind.Dynamic;
    }

    public void ResetTransform()
    {
        Transform.SetParent(_initParent);
        (Transform.LocalPosition, Transform.LocalRotation, Transform.Scale) = (_initPosition, Quaternion.Identity, Vector3.One);
    }

    /// <summary>Sits there at once.</summary>
    public void DropToIsland(Transform parent)
    {
        TakePlace(parent);
        (Transform.LocalPosition, Transform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }

    /// <summary>Hops there.</summary>
    public void DropToIslandWithAnimation(Transform parent, Action onComplete)
    {
        TakePlace(parent);
        _isActive = false;
        Tweens.Kill(Transform);
        Transform.TurnLocalTo(0, HopSeconds);
        Transform.PunchScale(_squash, HopSeconds, swings: 1, elasticity: 1);
        Transform.JumpLocalTo((0, 0, NearDepth), HopHeight, 1, HopSeconds).OnDone(() =>
        {
            isOnIsland = _isActive = true;
            ResetRigidbody(isKinematic: true);
            onComplete();
        });
    }

    /// <summary>It leaves its place.</summary>
    public void DropOut()
    {
        isDropped = false;
        Transform.SetParent(_initParent);
    }

    /// <summary>Swims home from beside the picture.</summary>
    public void ComeBack()
    {
        isComingBack = true;
        Transform.Angle = 0;
        ResetRigidbody(isKinematic: true);
        Tweens.Kill(Transform);
        var x = Camera.Main!.Transform.Position.X + MathF.CopySign(BesideCamera, GetDistanceWithCameraX());
        Transform.MoveTo((x, ReturnHeight, NearDepth), GlideSeconds).OnDone(() =>
        {
            Transform.Angle = 0;
            ResetRigidbody(isKinematic: false);
            Transform.MoveLocalXTo(Chance.Range(-HomeWidth, HomeWidth), SwimSeconds).OnDone(() => isComingBack = false);
        });
    }

    public float GetDistanceWithCameraX() => Transform.Position.X - Camera.Main!.Transform.Position.X;

    public float GetDistanceWithCameraY() => Transform.Position.Y - Camera.Main!.Transform.Position.Y;

    private void ComeNear() => Transform.LocalPosition = Transform.LocalPosition with { Z = NearDepth };

    private void LetGo()
    {
        _touchId = Nobody;
        joint.Enabled = false;
        rigid.Frozen &= ~BodyAxes.Rotation;
        _animator.Set(_isDragging, false);
    }

    private void TakePlace(Transform place)
    {
        isDropped = true;
        _sorting.Order = HomeOrder;
        Transform.SetParent(place);
        _collider.IsTrigger = true;
    }

    private void NoteWater(Collider other, bool isIn)
    {
        if (other.Alive()?.SceneObject.Name == ConstantsBoat.frontWater)
            _animator.Set(_isSwimming, isIn);
    }

    private static Vector2 ToWorld(Vector3 screenPosition) => Camera.Main!.ToWorld((screenPosition.X, screenPosition.Y));
}
