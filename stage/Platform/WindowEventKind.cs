namespace Stage;

internal enum WindowEventKind
{
    Pointer,
    Key,
    FocusLost,
    FocusGained,
    Minimised,
    Restored,
    FullScreenKey,
    DeveloperKey,
    SoundDevicesChanged,
    Close,
}
