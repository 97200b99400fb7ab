namespace Stage;

internal enum WindowEventKind
{
    Pointer,
    FocusLost,
    FocusGained,
    Minimised,
    Restored,
    FullScreenKey,
    DeveloperKey,
    Close,
}
