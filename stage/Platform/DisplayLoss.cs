using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Hears from X11 that its server has gone, as when the user logs off. Xlib ends the program as soon as it has told so, and that may be
/// before any signal is answered; so everything is saved before that.
/// </summary>
internal sealed partial class DisplayLoss : IDisposable
{
    /// <summary>In milliseconds: a disk that hangs doesn't keep the program from ending.</summary>
    private const int LongestWait = 10_000;

    private readonly Action _save;
    private readonly nint _before;

    /// <summary>Kept here, as the collector doesn't know that Xlib holds it.</summary>
    private readonly Handler _handler;

    private IDisposable? _timeout;

    /// <param name="save">Runs in the middle of whatever needed the display, and must not need it itself.</param>
    public DisplayLoss(Action save)
    {
        _save = save;
        _handler = Answer;
        _before = XSetIOErrorHandler(Marshal.GetFunctionPointerForDelegate(_handler));
    }

    internal delegate int Handler(nint display);

    public void Dispose()
    {
        XSetIOErrorHandler(_before);
        _timeout?.Dispose();
    }

    /// <returns>The handler until now.</returns>
    [LibraryImport("libX11.so.6")]
    internal static partial nint XSetIOErrorHandler(nint handler);

    [SuppressMessage("ApiDesign", "RS0030", Justification = "No frame runs any more")]
    private int Answer(nint display)
    {
        _timeout = new Timer(static _ => Process.GetCurrentProcess().Kill(), null, LongestWait, Timeout.Infinite);
        _save();
        // Xlib's own, which tells the console why the program ends.
        return Marshal.GetDelegateForFunctionPointer<Handler>(_before)(display);
    }
}
