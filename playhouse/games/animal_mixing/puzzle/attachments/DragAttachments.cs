namespace Playhouse.Games.AnimalMixing;

/// <summary>
/// Something for the figure to wear. A tap, or a drag to the figure, takes it from its slot in the menu, which is its parent.
/// </summary>
internal sealed class DragAttachments : DragToZone, IPointerClick
{
    /// <summary>How many times larger the attachment becomes when it is taken.</summary>
    internal float magnificationFactor = 1;

    /// <summary>A tenth of its scale in the menu, where 100 shows it as large as in the world.</summary>
    internal float scaleInChoose = 8;

    /// <summary>Animators that get the trigger "Play" in the show.</summary>
    internal Animator[] animators = [];
    internal ContainerAttachments containerAttachments = null!;
    internal Vector3 positionOnPaste;

    /// <summary>The picture of its slot.</summary>
    internal Transform background = null!;

    /// <summary>Whether a <see cref="ChangeShowObjects"/> stands beside it.</summary>
    internal bool isChangeObject;

    /// <summary>Whether an <see cref="EnableSpecialAnimation"/> stands beside it.</summary>
    internal bool useSpecialAnimation;

    /// <summary>The name of the figure's drop zone.</summary>
    public const string _objectTargetName = "Puzzles";
    public const float SlotSize = 270;

    /// <summary>
    /// Pixels between two slots. A closed slot is this much smaller than nothing, so that the others don't jump when it is hidden.
    /// </summary>
    public const float SlotGap = 20;

    private const int MenuOrder = 50;
    private const int HeldOrder = 100;

    private int _initialSortOrder;
    private Vector3 _initialChoosingPosition;
    private Vector3 _initialRotation;
    private Tween? _motion;
    private Tween? _slotMotion;

    public LayoutRect Slot { get; private set; } = null!;

    public bool IsPasted { get; private set; }

    /// <summary>Whether no drag has taken it from its slot, or it is back there.</summary>
    public bool IsReturned { get; private set; } = true;

    public override Vector3 Goal => containerAttachments.Transform.ToWorld(positionOnPaste);

    protected override string DropName => _objectTargetName;

    private Vector3 ScaleInSelector => (10 * scaleInChoose, 10 * scaleInChoose, 0);

    private ChangeShowObjects? ChangedObjects => isChangeObject ? Get<ChangeShowObjects>() : null;

    public void TakeProperties()
    {
        Slot = SceneObject.Parent!.Rect;
        _initialChoosingPosition = Transform.LocalPosition;
        _initialRotation = Transform.LocalAngles;
        _initialSortOrder = Order;
    }

    public void ActivateObject()
    {
        ReturnToSelecter(isReturnTween: false);
        PlayAnimation(false);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!IsOnOffer)
            return;
        BeginChoose(isClick: true);
        Pasted.Raise();
    }

    protected override void BeginDrag()
    {
        BeginChoose(isClick: false);
        IsReturned = false;
    }

    protected override void ReturnAction() => ReturnToSelecter(isReturnTween: true);

    // The click that follows finds it mounted.
    protected override void Slip()
    {
        PasteObject();
        Pasted.Raise();
    }

    // It feels the finger until it is dropped, which may turn out to have only tapped it.
    public void BeginChoose(bool isClick)
    {
        Transform.SetParent(null);
        Order = HeldOrder;
        ChangeVisibilityOnMask(Masking.None);
        ResizeSlot(backgroundScale: 0, height: -SlotGap).OnDone(() => Slot.SceneObject.Active = false);
        Move(Transform.ScaleTo(Transform.Scale * magnificationFactor, TimeTween));
        if (isClick)
            PasteObject();
    }

    public override void PasteObject()
    {
        ChangedObjects?.ChangeObjects();
        IsPasted = true;
        Collider.Enabled = false;
        containerAttachments.SetObject(this);
        Transform.SetParent(containerAttachments.Transform);
        Move(new Sequence()
            .Append(Transform.MoveLocalTo(positionOnPaste, TimeTween))
            .Join(Transform.TurnLocalTo(0, TimeTween))
            .Join(Transform.ScaleTo(1, TimeTween))
            // By then it is clear of the menu, behind which it would vanish.
            .InsertCall(TimeTween / 3, () => Order = _initialSortOrder));
        PuzzleSoundController.instance!.PlayUpgradeSound();
    }

    public void ReturnToSelecter(bool isReturnTween)
    {
        LetGo();
        IsPasted = Collider.Enabled = false;
        Slot.SceneObject.Active = true;
        ResizeSlot(backgroundScale: 100, height: SlotSize).OnDone(() => Collider.Enabled = true);
        if (isReturnTween)
            FlyToSlot();
        else
            RestInSlot();
    }

    /// <param name="switcher">True in the show; false puts its animators back to their beginning.</param>
    public void PlayAnimation(bool switcher)
    {
        if (animators.Length > 0 && useSpecialAnimation && IsPasted)
            Get<EnableSpecialAnimation>()!.SetBoolAnimation(true);
        foreach (var animator in animators)
        {
            animator.KeepsState = animator.Enabled = true;
            if (switcher)
                animator.Set("Play");
            else
                animator.Reset();
        }
    }

    public void ChangeVisibilityOnMask(Masking mode) => SceneObject.SetMaskingBelow(mode);

    public void ResetAttachment()
    {
        LetGo();
        _slotMotion?.Kill();
        PutIntoSlot();
        ChangeVisibilityOnMask(Masking.None);
        IsPasted = Collider.Enabled = SceneObject.Active = Slot.SceneObject.Active = false;
        Order = _initialSortOrder;
        containerAttachments.ClearQueue();
        ChangedObjects?.ResetObjects();
    }

    // The menu cuts off all that belongs to it, so the slot takes it only on arrival; and slots move while one of them opens.
    private void FlyToSlot()
    {
        var start = Transform.Position;
        Move(new Sequence()
            .Append(Tweens.Between(0, 1, TimeTween, Approach).Ease(Ease.InBack))
            .Join(Transform.ScaleTo(Vector3.Scale(ScaleInSelector, Slot.WorldScale), TimeTween))
            .OnDone(RestInSlot));

        void Approach(float share) => Transform.Position = Calc.LerpUnclamped(start, Slot.ToWorld(_initialChoosingPosition), share);
    }

    private void RestInSlot()
    {
        PutIntoSlot();
        ChangeVisibilityOnMask(Masking.Inside);
        Order = MenuOrder;
        SceneObject.Active = true;
    }

    private void PutIntoSlot()
    {
        _motion?.Kill();
        Transform.SetParent(Slot, Keep.Local);
        Transform.LocalPosition = _initialChoosingPosition;
        Transform.LocalAngles = _initialRotation;
        Transform.Scale = ScaleInSelector;
        IsReturned = true;
    }

    private void Move(Tween motion)
    {
        _motion?.Kill();
        _motion = motion.BoundTo(this);
    }

    private Tween ResizeSlot(float backgroundScale, float height)
    {
        _slotMotion?.Kill();
        return _slotMotion = new Sequence()
            .Append(background.ScaleYTo(backgroundScale, TimeTween))
            .Join(Slot.SizeTo((SlotSize, height), TimeTween))
            .BoundTo(this);
    }
}
