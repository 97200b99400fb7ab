namespace Stage;

public sealed record LogEntry(LogLevel Level, string Text, Exception? Error = null)
{
    public override string ToString() =>
        (Level == LogLevel.Info ? Text : $"{Level}: {Text}") + (Error == null ? "" : Environment.NewLine + Error);
}
