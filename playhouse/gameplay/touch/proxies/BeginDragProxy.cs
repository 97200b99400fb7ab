namespace Playhouse.Gameplay;

/// <summary>
/// Tells where a drag of its object began, in pixels. That is where the finger came down: a quick one is far from it by the time
/// when its press turns out to be a drag.
/// </summary>
public sealed class BeginDragProxy : PointerProxy, IBeginDrag
{
    internal readonly SceneEvent<Vector2> _dragBegin = new();

    public void OnBeginDrag(PointerEvent pointer) => Tell(_dragBegin, pointer, pointer.PressPosition);
}
