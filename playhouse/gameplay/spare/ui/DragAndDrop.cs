namespace Playhouse.Gameplay;

/// <summary>
/// Lets a finger drag its object through the world, freely or along one axis. One finger holds it at a time; another that lies
/// on it too takes over when the first has let go.
/// </summary>
public class DragAndDrop : Component, IBeginDrag, IDrag, IEndDrag, IPointerDown, IPointerUp
{
    internal DragType _typeOfDrag = DragType.ComprehensiveDrag;

    /// <summary>Seconds in which it catches up with the finger. Up to about 0.08 it feels held, above that towed.</summary>
    internal float _smooth = 0.5f;

    protected Camera cameraMain = null!;
    protected Tween? moveTween;
    protected Vector2 startPressPosition;
    protected Vector2 pressPosition;

    /// <summary>Where it was when the finger took it.</summary>
    protected Vector2 lastObjectPosition;

    private PointerEvent? _lastPointerData;
    private RetargetableTween? _retargetableTween;

    public event Action? OnPointerDownHandle;
    public event Action? OnPointerUpHandle;
    public event Action? OnBeginDragHandle;
    public event Action? OnDraggingHandle;
    public event Action? OnEndDragHandle;

    /// <summary>True from the beginning of a drag to its end. It stays true after a canceled one, which has no end.</summary>
    public bool IsDrag { get; private set; }

    // A press loses its target as it ends, and earlier where its drag was canceled.
    private bool IsHeld => _lastPointerData?.DragTarget != null;

    protected sealed override void OnStart()
    {
        cameraMain = Camera.Main!;
        OnStarted();
    }

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        if (IsHeld)
            return;
        _lastPointerData = pointer;
        startPressPosition = cameraMain.ToWorld(pointer.Position);
        lastObjectPosition = Transform.Position;
        OnPointerDownHandle?.Invoke();
    }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        if (pointer != _lastPointerData)
            return;
        OnBeginDragHandle?.Invoke();
        IsDrag = true;
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (pointer != _lastPointerData)
        {
            TakeOver(pointer);
            return;
        }
        OnDraggingHandle?.Invoke();
        pressPosition = cameraMain.ToWorld(pointer.Position);
        Move(pressPosition - startPressPosition);
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        if (pointer != _lastPointerData)
            return;
        OnEndDragHandle?.Invoke();
        IsDrag = false;
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        if (pointer != _lastPointerData)
            return;
        _lastPointerData = null;
        OnPointerUpHandle?.Invoke();
    }

    protected virtual void OnStarted() { }

    /// <summary>Glides to where the finger has led it, at depth 0.</summary>
    /// <param name="delta">The finger's whole way since it took the object, in the world.</param>
    protected virtual void Move(Vector2 delta)
    {
        moveTween?.Kill();
        Vector2 way = _typeOfDrag switch
        {
            DragType.HorizontalDrag => (delta.X, 0),
            DragType.VerticalDrag => (0, delta.Y),
            DragType.ComprehensiveDrag => delta,
            _ => throw new ArgumentOutOfRangeException(nameof(_typeOfDrag), _typeOfDrag, "A drag is horizontal, vertical or comprehensive"),
        };
        moveTween = (_retargetableTween ??= new RetargetableTween(Transform)).To(lastObjectPosition + way, _smooth);
    }

    /// <summary>The finger moves it no further. Of that finger only the lifting is told, not the end of its drag.</summary>
    protected void CancelDrag() => _lastPointerData?.DragTarget = null;

    private void TakeOver(PointerEvent pointer)
    {
        if (IsHeld)
            return;
        OnPointerDown(pointer);
        if (IsHeld)
            OnBeginDrag(pointer);
    }
}
