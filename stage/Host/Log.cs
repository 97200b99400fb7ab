namespace Stage;

/// <summary>The one log. Its lines go to the console and to whoever listens.</summary>
/// <param name="file">Gets them too.</param>
public sealed class Log(LogFile? file = null)
{
    private readonly Lock _lock = new();
    private bool _isTelling;

    /// <summary>
    /// Hears every entry, on the thread that wrote it, except those that a listener writes itself: who saves errors
    /// could else fail for ever. It reads no saved file, since the worker that has yet to write that may be waiting for the log.
    /// </summary>
    public event Action<LogEntry>? Written;

    /// <summary>Writes entries to the console too. Tests switch it off and read the entries.</summary>
    public bool ToConsole { get; set; } = true;

    private static Log Current => FileQueue.CurrentOrNull?.Log ?? Host.Current.Log;

    public static void Info(string text) => Current.Write(new(LogLevel.Info, text));

    public static void Warn(string text, Exception? error = null) => Current.Write(new(LogLevel.Warning, text, error));

    public static void Error(string text, Exception? error = null) => Current.Write(new(LogLevel.Error, text, error));

    /// <summary>Takes entries from worker threads too.</summary>
    public void Write(LogEntry entry)
    {
        lock (_lock)
        {
            file?.Add(entry);
            if (ToConsole)
                Print(entry);
            if (_isTelling)
                return;
            _isTelling = true;
            try
            {
                Written?.Invoke(entry);
            }
            catch (Exception error)
            {
                Write(new(LogLevel.Error, "A listener of the log failed", error));
            }
            _isTelling = false;
        }
    }

    /// <summary>An error that ended one callback; the rest goes on.</summary>
    internal void Failed(object source, string callback, Exception error) =>
        Write(new(LogLevel.Error, $"{source} failed in {callback}: {error.Message}", error));

    private static void Print(LogEntry entry)
    {
        try
        {
            (entry.Level == LogLevel.Error ? Console.Error : Console.Out).WriteLine(entry);
        }
        catch (IOException)
        {
            // It goes to a file on a full disk: the game plays on.
        }
    }
}
