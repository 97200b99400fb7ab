namespace Playhouse.Gameplay;

/// <summary>Tells where a drag of its object has come to, in pixels. Without it, there are no drags.</summary>
public sealed class DragProxy : PointerProxy, IDrag
{
    internal readonly SceneEvent<Vector2> _dragging = new();

    public void OnDrag(PointerEvent pointer) => Tell(_dragging, pointer);
}
