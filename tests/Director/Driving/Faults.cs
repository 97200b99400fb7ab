using Stage;

namespace Director;

internal static class Faults
{
    /// <summary>
    /// An error, or a warning that something was missing or went wrong. Books warn of each action that waits for a message, which is no
    /// fault.
    /// </summary>
    public static bool IsFault(this LogEntry entry) =>
        entry.Level >= LogLevel.Warning && !entry.Text.StartsWith("Action with method ", StringComparison.Ordinal);
}
