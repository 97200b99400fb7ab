using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Stage;

/// <summary>Lets one program at a time have the data folder: a second would save its own, older state over that of the first.</summary>
public sealed partial class SingleInstance : IDisposable
{
    private const int Restore = 9;

    private readonly Mutex? _mutex;

    public SingleInstance(DeviceOptions device)
    {
        var folder = Encoding.UTF8.GetBytes(new FolderPaths(device).Data);
        try
        {
            // On Linux, each terminal is a session of its own.
            var scope = new NamedWaitHandleOptions { CurrentSessionOnly = false };
            _mutex = new Mutex(initiallyOwned: false, $"Stage-{Convert.ToHexString(SHA256.HashData(folder))}", scope, out var isFirst);
            IsFirst = isFirst;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A system that can't tell keeps nobody from playing.
            IsFirst = true;
        }
    }

    public bool IsFirst { get; }

    /// <summary>For whoever starts the game again while it is open: on Windows, its window comes to the front.</summary>
    public static void ShowFirst()
    {
        using var own = Process.GetCurrentProcess();
        Console.WriteLine($"{own.ProcessName} is open already");
        if (!OperatingSystem.IsWindows())
            return;
        foreach (var other in Process.GetProcessesByName(own.ProcessName))
        {
            using (other)
                if (other.Id != own.Id && other.SessionId == own.SessionId && other.MainWindowHandle != 0)
                    Show(other.MainWindowHandle);
        }
    }

    public void Dispose() => _mutex?.Dispose();

    private static void Show(nint window)
    {
        if (IsMinimized(window))
            ShowWindow(window, Restore);
        SetForegroundWindow(window);
    }

    [LibraryImport("user32", EntryPoint = "IsIconic")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool IsMinimized(nint window);

    [LibraryImport("user32")]
    private static partial int ShowWindow(nint window, int how);

    [LibraryImport("user32")]
    private static partial int SetForegroundWindow(nint window);
}
