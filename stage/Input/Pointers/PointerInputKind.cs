namespace Stage;

public enum PointerInputKind
{
    Down,
    Move,
    Up,
    Cancel,
    Wheel,

    /// <summary>The Escape key, or a phone's back key.</summary>
    Back,
}
