namespace Playhouse.Gameplay;

/// <summary>
/// Hands on the begin and the end of every finger's drag. There are drags only where something beside it has an <see cref="IDrag"/>.
/// </summary>
public sealed class BeginEndDragProxy : Component, IBeginDrag, IEndDrag
{
    internal readonly SceneEvent<PointerEvent> _beginDrag = new();
    internal readonly SceneEvent<PointerEvent> _endDrag = new();

    public void OnBeginDrag(PointerEvent pointer) => _beginDrag.Raise(pointer);

    public void OnEndDrag(PointerEvent pointer) => _endDrag.Raise(pointer);
}
