/*
 * Hands its object's presses, clicks, enters and exits to Tell, which calls the listeners that Add
 * stored under that type.
 */
namespace Playhouse.Books;

/// <summary>
/// Drag interfaces must stay out of here, or a shaky tap would lose its click.
/// </summary>
internal sealed class TapListeners : PointerListeners, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
{
    public void OnPointerDown(PointerEvent pointer) => Tell(PointerEventType.Down, pointer);

    public void OnPointerUp(PointerEvent pointer) => Tell(PointerEventType.Up, pointer);

    public void OnPointerClick(PointerEvent pointer) => Tell(PointerEventType.Click, pointer);

    public void OnPointerEnter(PointerEvent pointer) => Tell(PointerEventType.Enter, pointer);

    public void OnPointerExit(PointerEvent pointer) => Tell(PointerEventType.Exit, pointer);
}
