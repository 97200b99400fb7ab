namespace Playhouse.Games.Boats;

/// <summary>A penguin that a finger carries. Let go over a free place it hops in; anywhere else it falls, and comes home later.</summary>
public sealed class PenguinDrag() : JointDrag(HeldOrder, JointFrequency), ITriggerStay, ITriggerExit
{
    internal Animator _animator = null!;
    internal readonly SceneEvent _onClick = new();
    internal readonly SceneEvent _onEndDrag = new();

    /// <summary>It is back on its own spot.</summary>
    internal readonly SceneEvent _onHome = new();

    internal const int HomeOrder = SeaSortingOrders.IslandFriends;

    /// <summary>The sorting order of a penguin that is held: before the boat.</summary>
    private const int HeldOrder = ConstantsBoat.onSceneOrder + 1;
    private const float JointFrequency = 5;

    /// <summary>The sorting order in the water and on the way out of it: behind the boat.</summary>
    private const int SwimOrder = SeaSortingOrders.Floats;

    /// <summary>Units a second, however quick the finger: so it comes down in the picture, or not far from it.</summary>
    private const float MaxThrowSpeed = 9;

    /// <summary>Its z on the island: there a finger finds it before anything else, even the boat.</summary>
    private const float NearDepth = -1.1f;

    // Degrees by which it leans forward while it is carried, and the share of the way there in each step.
    private const float MaxLean = 30;
    private const float LeanEasing = 0.3f;

    // A hop takes longer and goes higher the farther it leads.
    private const float HopSeconds = 0.4f;
    private const float HopSecondsPerUnit = 0.05f;
    private const float HopHeight = 1;
    private const float HopHeightPerUnit = 0.14f;

    // From out of the picture it glides to the nearer side of it, and swims home from there.
    private const float BesideCamera = 11;
    private const float ReturnHeight = SeaScene.WaterLine - 0.3f;
    private const float GlideSeconds = 0.4f;
    private const float SwimSeconds = 2.8f;
    private const float HomeWidth = 0.5f;

    private static readonly NameId _isSwimming = PenguinAnimations.IsSwimming;
    private static readonly NameId _isDragging = PenguinAnimations.IsDragging;
    private static readonly NameId _isInPlace = PenguinAnimations.IsInPlace;
    private static readonly Vector3 _squash = (0.2f, -0.1f, 0);

    private Vector3 _initPosition;

    /// <summary>It sits in one of the places, or hops there.</summary>
    public bool isDropped { get; private set; }

    /// <summary>It stands at home, or in its place.</summary>
    public bool isOnIsland { get; private set; } = true;

    /// <summary>It swims home, or hops there.</summary>
    public bool isComingBack { get; private set; }

    protected override void OnStart() => (_initPosition, parent) = (Transform.LocalPosition, Transform.Parent);

    protected override void OnStep()
    {
        if (IsTouching)
            rigid!.Angle = Calc.Lerp(Calc.AngleBetween(0, rigid.Angle), Calc.Clamp(rigid.Velocity.X, -MaxLean, MaxLean), LeanEasing);
    }

    public override void OnTouchBegan(Vector3 screenPosition, int fingerId)
    {
        if (IsTouching)
            return;
        if (isOnIsland)
            ComeNear();
        if (!isActive)
            return;
        isOnIsland = isComingBack = false;
        Tweens.Kill(Transform);
        base.OnTouchBegan(screenPosition, fingerId);
        rigid!.Frozen = BodyAxes.Rotation;
        _animator.Set(_isDragging, true);
    }

    public override void OnTouchEnded(Vector3 screenPosition, int fingerId)
    {
        var wasHeld = IsTouching;
        base.OnTouchEnded(screenPosition, fingerId);
        if (!wasHeld || IsTouching)
            return;
        StopDragging();
        if (!isActive)
            return;
        rigid!.Velocity *= MaxThrowSpeed / MathF.Max(rigid.Velocity.Length, MaxThrowSpeed);
        _onEndDrag.Raise();
    }

    public override void OnClick()
    {
        base.OnClick();
        // Another finger may still hold it, or its island has closed in the meantime.
        if (!isActive || IsTouching || collider is not { Enabled: true })
            return;
        isOnIsland = false;
        _onClick.Raise();
        if (isOnIsland)
            ComeNear();
    }

    public void OnTriggerStay(Collider other) => NoteWater(other, isIn: true);

    public void OnTriggerExit(Collider other) => NoteWater(other, isIn: false);

    public override void ResetParent() => Transform.SetParent(parent);

    /// <summary>Puts it back home at once. No finger reaches it until its collider is switched on.</summary>
    public void ResetPenguin()
    {
        ForgetFinger();
        StopDragging();
        isDropped = isComingBack = false;
        isOnIsland = true;
        SetActive(true);
        SetOrder(HomeOrder);
        Tweens.Kill(Transform);
        _animator.Reset();
        Stop();
        ResetTransform();
        collider!.Enabled = false;
    }

    public void ResetRigidbody(bool isKinematic)
    {
        rigid!.Stop();
        rigid.Kind = isKinematic ? BodyKind.Kinematic : BodyKind.Dynamic;
    }

    public void ResetTransform()
    {
        ResetParent();
        Transform.LocalPosition = _initPosition;
        Transform.LocalRotation = Quaternion.Identity;
        Transform.Scale = Vector3.One;
    }

    /// <summary>Puts it in its place at once.</summary>
    public void DropToIsland(Transform place)
    {
        TakePlace(place);
        (Transform.LocalPosition, Transform.LocalRotation) = ((0, 0, NearDepth), Quaternion.Identity);
    }

    /// <summary>Lets it hop into its place.</summary>
    public void DropToIslandWithAnimation(Transform place, Action onComplete)
    {
        TakePlace(place);
        isOnIsland = false;
        SetActive(false);
        HopTo((0, 0, NearDepth)).OnDone(() =>
        {
            isOnIsland = true;
            SetActive(true);
            onComplete();
        });
        Transform.PunchScale(_squash, HopSeconds, swings: 1, elasticity: 1);
    }

    /// <summary>Frees it from its place. It stays where it is.</summary>
    public void DropOut()
    {
        isDropped = false;
        _animator.Set(_isInPlace, false);
        ResetParent();
    }

    /// <summary>Lets it hop home from wherever it is, even in the middle of another hop.</summary>
    public void HopHome()
    {
        isOnIsland = false;
        isComingBack = true;
        SetActive(true);
        ResetParent();
        SetOrder(SwimOrder);
        HopTo(_initPosition).OnDone(() =>
        {
            isComingBack = false;
            isOnIsland = true;
            SetOrder(HomeOrder);
            _onHome.Raise();
        });
    }

    /// <summary>Lets it swim home from beside the picture.</summary>
    public void ComeBack()
    {
        isComingBack = true;
        Transform.Angle = 0;
        ResetRigidbody(isKinematic: true);
        Tweens.Kill(Transform);
        var x = Camera.Main!.Transform.Position.X + MathF.CopySign(BesideCamera, GetDistanceWithCameraX());
        Transform.MoveTo((x, ReturnHeight, Transform.Position.Z), GlideSeconds).OnDone(() =>
        {
            Transform.Angle = 0;
            ResetRigidbody(isKinematic: false);
            Transform.MoveLocalXTo(Chance.Range(-HomeWidth, HomeWidth), SwimSeconds).InSteps().OnDone(HopHome);
        });
    }

    public float GetDistanceWithCameraX() => Transform.Position.X - Camera.Main!.Transform.Position.X;

    public float GetDistanceWithCameraY() => Transform.Position.Y - Camera.Main!.Transform.Position.Y;

    private void ComeNear() => Transform.LocalPosition = Transform.LocalPosition with { Z = NearDepth };

    private void StopDragging()
    {
        rigid!.Frozen = BodyAxes.None;
        _animator.Set(_isDragging, false);
    }

    private void TakePlace(Transform place)
    {
        isDropped = true;
        isComingBack = false;
        _animator.Set(_isInPlace, true);
        SetOrder(IslandProp.Inside);
        Transform.SetParent(place);
        Stop();
    }

    private Tween HopTo(Vector3 place)
    {
        Stop();
        Tweens.Kill(Transform);
        Transform.Scale = Vector3.One;
        var way = Vector2.Distance(Transform.LocalPosition, place);
        var seconds = HopSeconds + way * HopSecondsPerUnit;
        Transform.TurnLocalTo(0, seconds);
        return Transform.JumpLocalTo(place, HopHeight + way * HopHeightPerUnit, 1, seconds);
    }

    private void NoteWater(Collider other, bool isIn)
    {
        if (other.Alive()?.SceneObject.Name != ConstantsBoat.frontWater)
            return;
        _animator.Set(_isSwimming, isIn);
        if (isIn && !IsTouching && rigid is { Kind: BodyKind.Dynamic })
            SetOrder(SwimOrder);
    }
}
