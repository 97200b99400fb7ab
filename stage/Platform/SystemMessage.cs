using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Stage;

/// <summary>Shows a message by what the system itself has: no file of the program's own is needed.</summary>
internal static partial class SystemMessage
{
    private const uint ErrorIcon = 0x10;

    /// <summary>Waits until it is closed. Nothing is seen where the desktop has no program for it.</summary>
    public static void ShowError(string title, string message)
    {
        if (OperatingSystem.IsWindows())
            MessageBox(0, message, title, ErrorIcon);
        else
            _ = TryRun("zenity", "--error", "--title", title, "--text", message)
                || TryRun("kdialog", "--title", title, "--error", message)
                || TryRun("xmessage", "-center", message);
    }

    private static bool TryRun(string program, params IEnumerable<string> arguments)
    {
        try
        {
            using var shown = Process.Start(program, arguments);
            shown.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
