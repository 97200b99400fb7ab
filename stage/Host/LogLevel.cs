namespace Stage;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}
