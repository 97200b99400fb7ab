namespace Playhouse.Games.MagicSchool;

/// <summary>
/// A cloth that a finger drags from its ring onto the hero, or sends there by a tap. Worn, it stays on the hero unseen, as a handle by
/// which it is dragged off again.
/// </summary>
/// <typeparam name="T">The game's hub.</typeparam>
public abstract class RingCloth<T> : MovableCloth where T : ClothEvents<T>
{
    private protected const float WaySeconds = 0.5f;

    /// <summary>A drag or a tap has taken it.</summary>
    internal readonly SceneEvent MoveStart = new();

    /// <summary>It has missed the hero, and flies back.</summary>
    internal readonly SceneEvent ReturnStart = new();

    /// <summary>From the finger's grip to where the cloth is held, so that the finger doesn't hide it.</summary>
    internal Vector3 _dragOffset;

    /// <summary>How much of the way to the finger is made up for, in shares a second.</summary>
    internal float _dragSpeedCoefficient = 10;

    /// <summary>
    /// From its middle to the spot by which it hangs on the hero, in the hero's own units: so it arrives exactly where it is worn.
    /// </summary>
    internal Vector3 _grip;

    private Transform? _initialParent;

    /// <summary>From the cloth to the finger that grips it.</summary>
    private Vector3 _deltaPosition;

    /// <summary>The finger that drags it.</summary>
    private int? _fingerIndex;

    /// <summary>The hero wears it, or did until a finger took it off.</summary>
    public bool WasApplied { get; internal set; }

    /// <summary>Where it rests in its ring.</summary>
    public Vector3 DefaultPosition => Ring.PositionOf(this);

    internal ClothRing<T> Ring { get; private set; } = null!;

    /// <summary>Places that it had still to go when its ring began to turn.</summary>
    internal float Lag { get; set; }

    /// <summary>Where its middle is once the hero wears it.</summary>
    internal Vector3 PlaceOnHero => Slot.ToWorld(-_grip);

    internal bool IsOnItsWay => Events.MovingCloth == this || Events.FlyingCloth == this;

    internal abstract bool IsSad { get; }

    internal abstract bool IsWornByHero { get; }

    private protected static T Events => ClothEvents<T>.instance!;

    /// <summary>Where on the hero it belongs.</summary>
    private protected abstract Transform Slot { get; }

    /// <summary>Where a finger takes it.</summary>
    private protected abstract Collider PickArea { get; }

    private protected virtual string LogPrefix => "";

    protected override void OnStart()
    {
        ListenUntilDestroyed(Gestures.DragStart, OnDragStart);
        ListenUntilDestroyed(Gestures.Drag, OnDrag);
        ListenUntilDestroyed(Gestures.DragEnd, OnDragEnd);
        ListenUntilDestroyed(Gestures.SimpleTap, OnSimpleTap);
        ListenUntilDestroyed(Gestures.Cancel, OnDragEnd);
    }

    public void SetCurrentScroll(ClothRing<T> scroll) => Ring = scroll;

    /// <summary>Draws what the hero will think of it.</summary>
    /// <param name="sadObjectsNumber">How many clothes of its ring may still displease the hero; at 0 it pleases.</param>
    public abstract void SetEmotion(int sadObjectsNumber);

    public void Initialize()
    {
        WasApplied = false;
        _initialParent = Transform.Parent;
        ChangeScale(_defaultScale);
        Rest();
    }

    public void ToggleCollider(bool newState) => PickArea.Enabled = newState;

    public void EnableCollider() => ToggleCollider(true);

    public void DisableCollider() => ToggleCollider(false);

    public void ToggleVisibleObject(bool newState)
    {
        SceneObject.Active = newState;
        ToggleContent(newState);
        ToggleCollider(newState);
    }

    public void OnDragStart(Gesture gesture)
    {
        if (!CanBeTaken(gesture))
            return;
        _fingerIndex = gesture.Finger;
        _deltaPosition = gesture.PointAt(Transform.Position.Z) - Transform.Position;
        // On the hero it would go on nodding with the head.
        if (WasApplied)
            HangInRoom();
        ToggleContent(true);
        ComeForward();
        Events.SetCurrentMovingCloth(this);
        Events.DragStart.Raise();
        MoveStart.Raise();
        if (WasApplied)
            Events.MoveStartAppliedObject.Raise();
    }

    public void OnDrag(Gesture gesture)
    {
        if (!IsDraggedBy(gesture))
            return;
        var target = gesture.PointAt(Transform.Position.Z) - _deltaPosition + _dragOffset;
        ChangePosition(Calc.Lerp(Transform.Position, target, Clock.FrameTime * _dragSpeedCoefficient));
        Events.Move.Raise();
    }

    public void OnDragEnd(Gesture gesture)
    {
        if (!IsDraggedBy(gesture))
            return;
        if (gesture.IsTap)
            TakeBack();
        else
            HandleDragEnd();
    }

    public void OnSimpleTap(Gesture gesture)
    {
        if (WasApplied && gesture.Picked == SceneObject)
            OnTapWhileWorn();
        else if (CanBeTaken(gesture))
            FlyToHero();
    }

    /// <summary>The cloth is let go where it is.</summary>
    public virtual void HandleDragEnd()
    {
        _fingerIndex = null;
        RaiseDrop();
        Events.DragEnd.Raise();
        Events.ResetCurrentMovingCloth();
    }

    /// <summary>The hero shows it by itself from now on.</summary>
    public virtual void HideObjectOnSuccess()
    {
        WasApplied = true;
        ChangeScaleToDrag();
        Transform.SetParent(Slot);
        ChangeLocalPosition(-_grip);
        ToggleContent(false);
        Rest();
    }

    /// <summary>It has missed the hero. Until it is back in its ring, no other can be picked.</summary>
    public void FailObject()
    {
        Events.FlyingCloth = this;
        if (WasApplied)
            DropObject(() =>
            {
                ResetObject();
                Ring.AddObjectToScroll(this);
                EndReturn();
            });
        else
            ReturnObject();
    }

    /// <summary>Back from the hero, it is hidden until its ring shows it again.</summary>
    public virtual void ResetObject()
    {
        WasApplied = false;
        HangInRoom();
        ChangeScale(_defaultScale);
        Rest();
        ToggleVisibleObject(false);
    }

    /// <summary>Its room goes. A worn cloth hangs on the hero, who stays and goes on showing it.</summary>
    public void DestroyAppliedInOtherScene()
    {
        if (!WasApplied)
            return;
        Log.Info($"{LogPrefix}Destroyed {SceneObject.Name}!");
        SceneObject.Destroy();
    }

    /// <summary>Tells the hub that the cloth is let go, or has flown to the hero.</summary>
    private protected abstract void RaiseDrop();

    /// <summary>Dragged off the hero and let go beside it.</summary>
    private protected abstract void DropObject(Action onGone);

    private protected virtual void OnTapWhileWorn() { }

    private bool CanBeTaken(Gesture gesture) => gesture.Picked == SceneObject && PickArea.Enabled && Events.IsFree;

    private bool IsDraggedBy(Gesture gesture) => gesture.Finger == _fingerIndex && Events.MovingCloth == this;

    /// <summary>The finger only slipped as it tapped. One that was worn hears of the tap itself.</summary>
    private void TakeBack()
    {
        _fingerIndex = null;
        if (WasApplied)
        {
            Events.MoveCancelAppliedObject.Raise();
            HideObjectOnSuccess();
        }
        Events.DragEnd.Raise();
        Events.ResetCurrentMovingCloth();
        if (WasApplied)
            Events.ReturnObject.Raise();
        else
            FlyToHero();
    }

    private void FlyToHero()
    {
        Events.SetCurrentMovingCloth(this);
        Events.FlyingCloth = this;
        Events.StartTap();
        MoveStart.Raise();
        ComeForward();
        ChangePosition(PlaceOnHero, Ease.InSine, WaySeconds, Events.Move.Raise, () =>
        {
            Events.FlyingCloth = null;
            RaiseDrop();
            Events.EndTap();
            Events.ResetCurrentMovingCloth();
        });
    }

    private void ReturnObject()
    {
        ReturnStart.Raise();
        ChangeScale(_defaultScale, Ease.OutSine, WaySeconds);
        ChangeLocalPosition(DefaultPosition, Ease.OutSine, WaySeconds, () =>
        {
            Rest();
            EndReturn();
        });
    }

    private void EndReturn()
    {
        Events.FlyingCloth = null;
        Events.ReturnObject.Raise();
    }

    private void ComeForward()
    {
        ToggleSortingGroup(true);
        ChangeSortingLayer(_draggingSortingLayer);
        ChangeMaskInteraction(Masking.None);
        ChangeScale(_draggingScale, Ease.OutSine, WaySeconds);
    }

    private void Rest()
    {
        ToggleSortingGroup(false);
        ChangeSortingLayer(_defaultSortingLayer);
        ChangeMaskInteraction(Masking.Inside);
    }

    private void HangInRoom()
    {
        Transform.SetParent(_initialParent);
        Transform.Angle = 0;
    }
}
