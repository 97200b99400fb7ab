using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Stage;

/// <summary>Lets one program at a time have the data folder: a second would save its own, older state over that of the first.</summary>
public sealed partial class SingleInstance : IDisposable
{
    private const int Restore = 9;

    /// <summary>The system lets go of it when the program ends, however it ends.</summary>
    private readonly FileStream? _lock;

    public SingleInstance(DeviceOptions device)
    {
        var folder = new FolderPaths(device).Data;
        var file = Path.Combine(folder, "lock");
        // On Windows, a program that looks for viruses may read it all the same.
        var (access, share) = OperatingSystem.IsWindows() ? (FileAccess.Write, FileShare.Read) : (FileAccess.Read, FileShare.None);
        try
        {
            Directory.CreateDirectory(folder);
            _lock = new FileStream(file, FileMode.OpenOrCreate, access, share, bufferSize: 0);
            IsFirst = true;
        }
        catch (IOException) when (File.Exists(file))
        {
            // Another program has it.
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A full disk, or a folder that can't be written to, keeps nobody from playing.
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

    public void Dispose() => _lock?.Dispose();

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
