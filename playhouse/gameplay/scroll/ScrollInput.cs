namespace Playhouse.Gameplay;

/// <summary>
/// Tells of drags on its collider, and on those below it, as points of the world. One finger leads: another one counts only
/// once the first has gone. It tells of the mouse wheel too.
/// </summary>
public class ScrollInput : Component, IBeginDrag, IDrag, IEndDrag, IPointerWheel
{
    private Camera _camera = null!;
    private PointerEvent? _leader;
    private WheelNotches _notches;

    public event Action<Vector2>? BeginScrollHandler;
    public event Action<Vector2>? ContinueScrollHandler;
    public event Action<Vector2>? EndScrollHandler;

    /// <summary>Raised with whole notches of the mouse wheel, down or to the right positive.</summary>
    public event Action<int>? WheelScrollHandler;

    /// <summary>As a scroll ends: the finger only slipped as it tapped.</summary>
    public bool HasSlipped => _leader is { IsTap: true };

    protected override void OnStart() => _camera = Camera.Main!;

    protected override void OnDisable() => _leader = null;

    public virtual void OnBeginDrag(PointerEvent pointer) => Offer(pointer);

    public virtual void OnDrag(PointerEvent pointer)
    {
        Offer(pointer);
        if (pointer == _leader)
            ContinueScrollHandler?.Invoke(PointOf(pointer));
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        if (pointer != _leader)
            return;
        var point = PointOf(pointer);
        // A finger that only slipped throws nothing: it takes hold anew where it is, and lets go.
        if (HasSlipped)
            BeginScrollHandler?.Invoke(point);
        EndScrollHandler?.Invoke(point);
        _leader = null;
    }

    public virtual void OnPointerWheel(PointerEvent pointer)
    {
        if (_notches.Add(pointer.WheelForward) is not 0 and var notches)
            WheelScrollHandler?.Invoke(notches);
    }

    private void Offer(PointerEvent pointer)
    {
        if (_leader != null)
            return;
        _leader = pointer;
        BeginScrollHandler?.Invoke(PointOf(pointer));
    }

    private Vector2 PointOf(PointerEvent pointer) => _camera.ToWorld(pointer.Position);
}
