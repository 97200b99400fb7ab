namespace Stage;

// What components implement to hear of pointers. The nearest ancestor of the topmost thing that has the handler gets the call.

public interface IPointerDown { void OnPointerDown(PointerEvent pointer); }

/// <summary>Goes to whoever took the press, wherever the finger is now.</summary>
public interface IPointerUp { void OnPointerUp(PointerEvent pointer); }

/// <summary>Pressed and released on the same thing, without a drag.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent pointer); }

public interface IPointerEnter { void OnPointerEnter(PointerEvent pointer); }

public interface IPointerExit { void OnPointerExit(PointerEvent pointer); }

/// <summary>Each frame while the finger is still down and over the pressed thing.</summary>
public interface IPointerHold { void OnPointerHold(PointerEvent pointer); }

/// <summary>A finger was lifted here, wherever it had come down.</summary>
public interface IPointerReleasedOver { void OnPointerReleasedOver(PointerEvent pointer); }

/// <summary>At the press, when a drag may follow.</summary>
public interface IBeforeDrag { void OnBeforeDrag(PointerEvent pointer); }

public interface IBeginDrag { void OnBeginDrag(PointerEvent pointer); }

/// <summary>Only things that have this handler can be dragged; an empty one keeps drags from what lies behind.</summary>
public interface IDrag { void OnDrag(PointerEvent pointer); }

public interface IEndDrag { void OnEndDrag(PointerEvent pointer); }

public interface IPointerWheel { void OnPointerWheel(PointerEvent pointer); }
