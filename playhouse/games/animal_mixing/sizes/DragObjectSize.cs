using static Playhouse.Games.AnimalMixing.DragController;

namespace Playhouse.Games.AnimalMixing;

/// <summary>One of three things that differ only in size. Its place is where the template has put it.</summary>
internal sealed class DragObjectSize : DragToZone
{
    internal PositionPaste _positionPaste;
    internal PasteTweenType _pasteTweenType;

    /// <summary>Its scale while it waits.</summary>
    internal float _magnificationFactor = 1;

    /// <summary>Its tilt while it waits, in degrees.</summary>
    internal float _previewAngle;

    /// <summary>Whether the thing stands still until it is in its place.</summary>
    internal bool _needDisableAnimator;
    internal readonly SceneEvent Offered = new();
    internal readonly SceneEvent Withdrawn = new();

    private const int OfferedLift = 10;
    private const int HeldLift = 20;
    private const float Overshoot = 0.2f;

    private SizesController _controller = null!;
    private Animator? _animator;
    private int _initialSortOrder;
    private Vector3 _targetPosition;
    private Vector3 _startSpawnPosition;
    private Vector3 _startScale;
    private Vector3 _startAngle;
    private Tween? _way;
    private Tween? _size;
    private Tween? _turn;
    private Tween? _hiding;

    public override Vector3 Goal => _targetPosition;

    protected override string DropName => _positionPaste.ToString();

    /// <summary>Reads the thing's place, so it is called once, while the thing still stands there.</summary>
    public void SetObjectController(SizesController controller)
    {
        _controller = controller;
        _animator = SceneObject.GetBelow<Animator>(Search.All);
        _initialSortOrder = Order;
        _targetPosition = Transform.Position;
        _startScale = Transform.Scale;
        _startAngle = Transform.LocalAngles;
    }

    public void ActivateObject(Vector3 position, bool isFirst)
    {
        _animator?.Reset();
        if (_needDisableAnimator)
            _animator?.Enabled = false;
        Get<SpriteRenderer>()?.Color = Color.White;

        SceneObject.Active = true;
        Transform.Angle = _previewAngle;
        Transform.Position = _startSpawnPosition = position;
        Transform.Scale = Vector3.Zero;
        Order = _initialSortOrder + OfferedLift;
        _size = new Sequence()
            .Append(Transform.ScaleTo(_magnificationFactor + Overshoot, TimeTween).Ease(Ease.InSine))
            .Append(Transform.ScaleTo(_magnificationFactor, TimeTween))
            .Ease(Ease.OutSine)
            .OnDone(() => AllowDrag(isFirst, _controller));
        Offered.Raise();
    }

    /// <summary>Shrinks the thing away from its place.</summary>
    public void Hide()
    {
        Resize(Vector3.Zero);
        _hiding ??= Tweens.Call(TimeTween, Withdraw).InRealTime().BoundTo(this);
    }

    /// <summary>Takes the thing out of the game at once, whatever it was doing.</summary>
    public void Withdraw()
    {
        if (IsHeld)
        {
            LetGo();
            ColliderSwitcher.instance!.EndDrag();
        }
        foreach (var tween in (ReadOnlySpan<Tween?>)[_way, _size, _turn, _hiding])
            tween?.Kill();
        _hiding = null;
        SceneObject.Active = false;
        Withdrawn.Raise();
    }

    protected override void BeginDrag()
    {
        _controller.CheckFlowerObjectAnimating();
        ColliderSwitcher.instance!.BeginDrag();
        _way?.Kill();
        // It may be caught while it appears, and its size is all that tells it from the others.
        Resize((_magnificationFactor, _magnificationFactor, 1));
        Order = _initialSortOrder + HeldLift;
    }

    protected override void EndDrag() => ColliderSwitcher.instance!.EndDrag();

    public override void PasteObject()
    {
        Order = _initialSortOrder;
        Collider.Enabled = false;
        _way = FlyTo(_targetPosition, _pasteTweenType).OnDone(Get<SoundSource>()!.Play);
        _turn = Transform.TurnLocalTo(_startAngle, TimeTween);
        Get<SetAnimationTrigger>()?.SetTrigger();
        if (_animator == null)
        {
            Resize(_startScale);
        }
        else
        {
            _animator.Enabled = true;
            _animator.Play("Play");
        }
        _controller.PastedObjects();
    }

    protected override void ReturnAction()
    {
        SizesSoundsController.instance!.PlayWrongSound();
        GoBack(ShakeAndReturn);
    }

    protected override void Slip() => GoBack(Return);

    private void GoBack(Func<Vector3, Sequence> how) =>
        _way = how(_startSpawnPosition).OnDone(() => Order = _initialSortOrder + OfferedLift);

    private void Resize(Vector3 scale)
    {
        _size?.Kill();
        _size = Transform.ScaleTo(scale, TimeTween);
    }
}
