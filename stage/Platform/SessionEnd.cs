using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Hears from Windows that the user logs off or shuts down. The system ends a program as soon as its window has answered, so everything
/// is saved before that.
/// </summary>
internal sealed partial class SessionEnd : IDisposable
{
    private const uint EndSession = 0x16;
    private const int WindowProcedure = -4;

    private readonly nint _window;
    private readonly Action _save;
    private readonly nint _before;

    /// <summary>Kept here, as the collector doesn't know that Windows holds it.</summary>
    private readonly Procedure _procedure;

    /// <param name="save">Runs in the window's own thread, between two frames.</param>
    public SessionEnd(nint window, Action save)
    {
        _window = window;
        _save = save;
        _procedure = Answer;
        _before = SetWindowLongPtr(window, WindowProcedure, Marshal.GetFunctionPointerForDelegate(_procedure));
    }

    private delegate nint Procedure(nint window, uint message, nint isEnding, nint reason);

    public void Dispose() => SetWindowLongPtr(_window, WindowProcedure, _before);

    private nint Answer(nint window, uint message, nint isEnding, nint reason)
    {
        // Another program may have kept the session from ending.
        if (message == EndSession && isEnding != 0)
            _save();
        return CallWindowProc(_before, window, message, isEnding, reason);
    }

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLongPtr(nint window, int index, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint first, nint second);
}
