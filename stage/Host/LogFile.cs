using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using System.Text;

namespace Stage;

/// <summary>
/// The log for those who start the game without a console: "log.txt" in the data folder, with the last run's beside it. A worker writes
/// it, also the error that ends the program. What can't be written is left out, and nobody hears of it.
/// </summary>
public sealed class LogFile : IDisposable
{
    private const int MaxBytes = 1_000_000;
    private const int MaxLetters = 10_000;

    /// <summary>In milliseconds: a disk that hangs doesn't keep the program from ending.</summary>
    private const int LongestWait = 10_000;

    private readonly Lock _lock = new();
    private readonly LogRedactor _redactor;
    private FileStream? _file;

    /// <summary>What fails stays in its task, and the next line tries again.</summary>
    private Task _last;

    public LogFile(DeviceOptions device)
    {
        var folders = new FolderPaths(device);
        _redactor = new(folders);
        _last = Task.Run(() => Open(folders.Data));
        var program = Assembly.GetEntryAssembly()?.GetName();
        Add(new(LogLevel.Info, $"{program?.Name} {program?.Version?.ToString(3)}, {ThisDevice.SystemText}"));
        AppDomain.CurrentDomain.UnhandledException += NoteEnd;
    }

    public void Dispose()
    {
        AppDomain.CurrentDomain.UnhandledException -= NoteEnd;
        Finish();
        _file?.Dispose();
    }

    /// <summary>Takes entries from any thread.</summary>
    [SuppressMessage("ApiDesign", "RS0030", Justification = "To be compared with the log of a server")]
    internal void Add(LogEntry entry)
    {
        var time = DateTime.UtcNow;
        lock (_lock)
            _last = _last.ContinueWith(_ => Write(time, entry), TaskScheduler.Default);
    }

    /// <summary>Nothing runs after it, so it waits for the worker.</summary>
    internal void NoteEnd(object sender, UnhandledExceptionEventArgs end)
    {
        Add(new(LogLevel.Error, "This ended the program", end.ExceptionObject as Exception));
        Finish();
    }

    private void Finish() => Task.WaitAny([_last], LongestWait);

    private void Open(string folder)
    {
        Directory.CreateDirectory(folder);
        var path = Path.Combine(folder, "log.txt");
        try
        {
            // On a full disk the last run left an empty one, which tells less than the one before it.
            if (new FileInfo(path).Length > 0)
                File.Move(path, Path.Combine(folder, "log-before.txt"), overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // This is the first run, or another program has the older one open: then this run's lines follow those of the last.
        }
        _file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.Read | FileShare.Delete, bufferSize: 0);
        _file.Position = _file.Length;
    }

    private void Write(DateTime time, LogEntry entry)
    {
        if (_file == null)
            return;
        // Simple editors on Windows show a line that ends otherwise together with the next.
        var text = _redactor.Redact($"{entry}").ReplaceLineEndings();
        // Last, or it could cut a name in two that is then not found.
        text = text[..Math.Min(text.Length, MaxLetters)];
        var line = Encoding.UTF8.GetBytes($"{time:u} {text}{Environment.NewLine}");
        if (_file.Length + line.Length > MaxBytes)
            MakeRoom(_file);
        _file.Write(line);
    }

    /// <summary>How it began and what came last tell the most: some of what lies between goes.</summary>
    private static void MakeRoom(FileStream file)
    {
        var latest = new byte[MaxBytes / 4];
        file.Position = file.Length - latest.Length;
        file.ReadExactly(latest);
        file.Position = MaxBytes / 2;
        file.Write(Encoding.UTF8.GetBytes($"{Environment.NewLine}[...]{Environment.NewLine}"));
        file.Write(latest.AsSpan(latest.IndexOf((byte)'\n') + 1));
        file.SetLength(file.Position);
    }
}
