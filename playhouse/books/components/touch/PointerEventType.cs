namespace Playhouse.Books;

/// <summary>What a finger can do to a mesh of a book.</summary>
public enum PointerEventType
{
    Down,
    Up,
    Click,
    Enter,
    Exit,
    BeginDrag,
    Drag,
    EndDrag,
}
