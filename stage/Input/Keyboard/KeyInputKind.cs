namespace Stage;

/// <summary>What the keyboard can do to a line that is typed.</summary>
public enum KeyInputKind
{
    /// <summary>Letters, ready to be written.</summary>
    Text,

    /// <summary>Letters that the system's input method still composes; none when it has ended.</summary>
    Composition,
    Left,
    Right,
    Home,
    End,
    Backspace,
    Delete,

    /// <summary>To the next field.</summary>
    Tab,

    /// <summary>To the field before.</summary>
    BackTab,
    Enter,
    SelectAll,
    Copy,
    Cut,
    Paste,
}
