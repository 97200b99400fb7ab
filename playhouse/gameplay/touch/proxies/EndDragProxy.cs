namespace Playhouse.Gameplay;

/// <summary>Tells where a drag of its object ends, in pixels.</summary>
public sealed class EndDragProxy : PointerProxy, IEndDrag
{
    internal readonly SceneEvent<Vector2> _dragEnded = new();

    public void OnEndDrag(PointerEvent pointer) => Tell(_dragEnded, pointer);
}
