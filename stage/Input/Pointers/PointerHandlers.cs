namespace Stage;

// What components implement to hear of pointers. Of the topmost thing under the finger and its ancestors, the nearest one
// with the handler gets the call; components that are switched off don't count.

/// <summary>Any of the handlers below. A collider without one on itself or an ancestor lets pointers through.</summary>
public interface IPointerHandler;

/// <summary>Beside a collider, makes holes in it, through which pointers reach what lies behind.</summary>
public interface IPointerFilter { bool LetsThrough(Vector3 point); }

/// <summary>On what can be tapped, or above it: the nearest one is asked at each press whether a click may follow.</summary>
public interface IClickFilter { bool AllowsClick(PointerEvent pointer); }

public interface IPointerDown : IPointerHandler { void OnPointerDown(PointerEvent pointer); }

/// <summary>
/// The finger was lifted or, as <see cref="PointerEvent.IsCancelled"/> tells, lost. Goes to whoever was pressed, wherever the finger is
/// now; after the end of a drag, before the click. Whoever is inactive by then hears nothing.
/// </summary>
public interface IPointerUp : IPointerHandler { void OnPointerUp(PointerEvent pointer); }

/// <summary>Pressed and released on the same thing, without a drag.</summary>
public interface IPointerClick : IPointerHandler { void OnPointerClick(PointerEvent pointer); }

public interface IPointerEnter : IPointerHandler { void OnPointerEnter(PointerEvent pointer); }

/// <summary>The finger left it, or was lifted over it.</summary>
public interface IPointerExit : IPointerHandler { void OnPointerExit(PointerEvent pointer); }

/// <summary>Each frame while the finger is still down and over the pressed thing.</summary>
public interface IPointerHold : IPointerHandler { void OnPointerHold(PointerEvent pointer); }

/// <summary>
/// A finger was lifted here, wherever it had come down. Looks through what is dragged, by other fingers too, and comes before
/// the end of the drag, so that a place can take the thing before it flies home.
/// </summary>
public interface IPointerReleasedOver : IPointerHandler { void OnPointerReleasedOver(PointerEvent pointer); }

/// <summary>Called at the press, when a drag may follow.</summary>
public interface IBeforeDrag : IPointerHandler { void OnBeforeDrag(PointerEvent pointer); }

public interface IBeginDrag : IPointerHandler { void OnBeginDrag(PointerEvent pointer); }

/// <summary>Only things that have this handler can be dragged; an empty one keeps drags from what lies behind.</summary>
public interface IDrag : IPointerHandler { void OnDrag(PointerEvent pointer); }

public interface IEndDrag : IPointerHandler { void OnEndDrag(PointerEvent pointer); }

/// <summary>The mouse wheel turns over it, while no finger is down.</summary>
public interface IPointerWheel : IPointerHandler { void OnPointerWheel(PointerEvent pointer); }
