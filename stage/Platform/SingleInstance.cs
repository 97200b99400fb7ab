using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Stage;

/// <summary>Lets one program at a time have the data folder: a second would save its own, older state over that of the first.</summary>
public sealed partial class SingleInstance : IDisposable
{
    private const int Restore = 9;

    /// <summary>In seconds: the window is seen by then.</summary>
    private const int LongestStart = 10;

    /// <summary>The system lets go of it when the program ends, however it ends.</summary>
    private readonly FileStream? _lock;

    public SingleInstance(DeviceOptions device)
    {
        var folder = new FolderPaths(device).Data;
        var file = Path.Combine(folder, "lock");
        // Else it would play without a lock, and another beside it.
        new DriveRetry().Await(file);
        try
        {
            Directory.CreateDirectory(folder);
            _lock = Open(file);
            IsFirst = TryLock(_lock);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A full disk, or a folder that can't be written to, keeps nobody from playing.
            IsFirst = !SharedFile.IsInUse(error);
        }
    }

    public bool IsFirst { get; }

    /// <summary>
    /// For whoever starts the game again while it is open: on Windows, its window comes to the front. Where none is seen, as when the game
    /// is open on another computer that has the same data folder, players read the notice.
    /// </summary>
    public static void ShowFirst(string title, string notice)
    {
        Console.Error.WriteLine(notice);
        using var own = Process.GetCurrentProcess();
        var others = Process.GetProcessesByName(own.ProcessName);
        if (!Array.Exists(others, TryShow) && !Array.Exists(others, other => HasJustBegun(other, own)))
            SdlWindow.ShowError(title, notice);
    }

    public void Dispose() => _lock?.Dispose();

    private static FileStream Open(string file)
    {
        try
        {
            return OpenToWrite(file);
        }
        catch (UnauthorizedAccessException)
        {
            // It came from a disc, or from another account: then one beside it counts.
            return OpenToWrite(file + "-2");
        }
    }

    /// <summary>Not to read as well: some network drives then lock all of it, and two that start together refuse each other.</summary>
    private static FileStream OpenToWrite(string file)
    {
        // On Windows, a program that looks for viruses may read it all the same.
        var share = OperatingSystem.IsWindows() ? FileShare.Read : OperatingSystem.IsLinux() ? FileShare.ReadWrite : FileShare.None;
        return new(file, FileMode.OpenOrCreate, FileAccess.Write, share, bufferSize: 0);
    }

    /// <summary>
    /// On Linux, network drives tell other computers only of parts that are locked. To lock the whole file as well would fail on some: they
    /// take that for another program's.
    /// </summary>
    private static bool TryLock(FileStream file)
    {
        try
        {
            if (OperatingSystem.IsLinux())
                file.Lock(0, 1);
            return true;
        }
        catch (UnauthorizedAccessException)
        {
            // So some drives say that another program has it.
            return false;
        }
    }

    private static bool TryShow(Process other)
    {
        var window = OperatingSystem.IsWindows() ? other.MainWindowHandle : 0;
        if (window == 0)
            return false;
        if (IsMinimized(window))
            ShowWindow(window, Restore);
        SetForegroundWindow(window);
        return true;
    }

    /// <summary>Who clicks twice starts the game twice, and needs no notice. The second may be the one that plays.</summary>
    private static bool HasJustBegun(Process other, Process own)
    {
        try
        {
            return other.Id != own.Id && Math.Abs((own.StartTime - other.StartTime).TotalSeconds) < LongestStart;
        }
        catch (Exception error) when (error is InvalidOperationException or Win32Exception)
        {
            // It has ended meanwhile, or belongs to somebody else.
            return false;
        }
    }

    [LibraryImport("user32", EntryPoint = "IsIconic")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool IsMinimized(nint window);

    [LibraryImport("user32")]
    private static partial int ShowWindow(nint window, int how);

    [LibraryImport("user32")]
    private static partial int SetForegroundWindow(nint window);
}
