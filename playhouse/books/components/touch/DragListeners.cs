namespace Playhouse.Books;

/// <summary>Apart from the others: on what can be dragged, a shaky tap is a drag and no click.</summary>
internal sealed class DragListeners : PointerListeners, IBeginDrag, IDrag, IEndDrag
{
    public void OnBeginDrag(PointerEvent pointer) => Tell(PointerEventType.BeginDrag, pointer);

    public void OnDrag(PointerEvent pointer) => Tell(PointerEventType.Drag, pointer);

    public void OnEndDrag(PointerEvent pointer) => Tell(PointerEventType.EndDrag, pointer);
}
