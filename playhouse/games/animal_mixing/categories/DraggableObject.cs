using static Playhouse.Games.AnimalMixing.DragController;

namespace Playhouse.Games.AnimalMixing;

/// <summary>A thing that is offered in the bubble and belongs to one of two sides.</summary>
internal sealed class DraggableObject : DragToZone
{
    /// <summary>
    /// The tag of a thing that lands where it is dropped, at the height of its place, and crosses the picture from there.
    /// </summary>
    public const string TransportTag = "Transport";

    /// <summary>
    /// Place of the thing. If it has an animator, that shows the thing itself in the state "Play"; "Default" is the empty place.
    /// </summary>
    internal Transform _fixedPosition = null!;

    /// <summary>Where in the world the hand points; null for the thing's place.</summary>
    internal Vector2? _goal;

    /// <summary>Finds free room in the lane that the vehicle shares; null for a thing that doesn't travel in one.</summary>
    internal Convoy? _convoy;
    internal float _scaleInSelector = 1.5f;
    internal DragSide _dragSide;
    internal PasteTweenType _pasteTweenType;
    internal readonly SceneEvent Appeared = new();
    internal readonly SceneEvent Landed = new();

    private const int OrderOnOffer = 50;

    private ObjectsController _controller = null!;
    private Animator? _positionAnimator;
    private MoveTransport? _moveTransport;
    private Transform _child = null!;
    private Vector3 _childOffsetPosition;
    private int _initialSortingOrder;
    private bool _hadCollider;
    private Tween? _way;
    private Tween? _scale;
    private Tween? _pictureWay;
    private Tween? _lowering;

    public override Vector3 Goal => _goal ?? _fixedPosition.Position;

    public bool HasLanded { get; private set; }

    protected override string DropName => _dragSide.ToString();

    private Vector3 InitialScale => Flat(_scaleInSelector * 0.5f);

    private Vector3 ShowingScale => Flat(_scaleInSelector + 0.2f);

    private Vector3 OnChoosingScale => Flat(_scaleInSelector);

    private Vector3 DraggingScale => Flat(_scaleInSelector * 1.5f);

    public void SetObjectController(ObjectsController controller)
    {
        _controller = controller;
        _initialSortingOrder = Order;
        _hadCollider = Collider.Enabled;
        _child = Transform.Children[0].Children[0];
        _childOffsetPosition = _child.LocalPosition;
        _positionAnimator = _fixedPosition.Get<Animator>();
        _moveTransport = SceneObject.Tag == TransportTag ? Get<MoveTransport>() : null;
    }

    public void ActivateObject(bool isFirst)
    {
        (Transform.Position, Transform.Scale) = (Vector3.Zero, InitialScale);
        Order = _initialSortingOrder + OrderOnOffer;
        SceneObject.Active = true;
        Replace(ref _scale, new Sequence()
            .Append(Transform.ScaleTo(ShowingScale, TimeTween).Ease(Ease.InSine))
            .Append(Transform.ScaleTo(OnChoosingScale, TimeTween).Ease(Ease.OutSine))
            .OnDone(() => AllowDrag(isFirst, _controller)));
        Appeared.Raise();
    }

    /// <summary>Puts the thing back without any tween, since it may be offered again in the same frame.</summary>
    public void Reset()
    {
        LetGo();
        foreach (var motion in (ReadOnlySpan<Tween?>)[_way, _scale, _pictureWay, _lowering])
            motion?.Kill();
        _moveTransport?.DisableWave();
        _convoy?.Leave(this);
        HasLanded = false;
        SceneObject.Active = false;
        Order = _initialSortingOrder;
        Collider.Enabled = _hadCollider;
        _child.LocalPosition = _childOffsetPosition;
        _positionAnimator?.Play("Default");
    }

    protected override void BeginDrag()
    {
        Collider.Enabled = false;
        _way?.Kill();
        ScaleTo(DraggingScale);
    }

    public override void PasteObject()
    {
        Replace(ref _way, FlyTo(ClaimPlace(), _pasteTweenType).OnDone(Land));
        _lowering = Tweens.Call(TimeTween / 2, () => Order = _initialSortingOrder).InRealTime().BoundTo(this);
        _controller.GiveNewObject(playSound: true);
        ShowInPlace();
    }

    private Vector3 ClaimPlace()
    {
        if (_moveTransport == null)
            return _fixedPosition.Position;
        return _convoy?.Join(this, DropPoint.X, TimeTween) ?? (DropPoint.X, _fixedPosition.Position.Y);
    }

    private void Land()
    {
        HasLanded = true;
        _moveTransport?.TweenMoveTransport();
        PoolObject.instance!.SpawnObject(Props.Paste, (Transform.Position.X, Transform.Position.Y - _childOffsetPosition.Y));
        Landed.Raise();
    }

    private void ShowInPlace()
    {
        if (_positionAnimator != null)
        {
            ScaleTo(Vector3.Zero);
            _positionAnimator.Play("Play");
            return;
        }
        ScaleTo(Vector3.One);
        _pictureWay = _child.MoveLocalYTo(0, TimeTween);
    }

    protected override void ReturnAction()
    {
        CategorySoundsController.instance!.wrongSound.Play();
        GoBack(ShakeAndReturn, ShowingScale);
    }

    protected override void Slip() => GoBack(Return, OnChoosingScale);

    private void GoBack(Func<Vector3, Sequence> how, Vector3 scale)
    {
        Collider.Enabled = true;
        Replace(ref _way, how(Transform.Parent!.Position));
        ScaleTo(scale);
    }

    private void ScaleTo(Vector3 scale) => Replace(ref _scale, Transform.ScaleTo(scale, TimeTween));

    private static void Replace(ref Tween? running, Tween next)
    {
        running?.Kill();
        running = next;
    }

    private static Vector3 Flat(float scale) => (scale, scale, 0);
}
