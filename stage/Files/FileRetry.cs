using System.Diagnostics.CodeAnalysis;

namespace Stage;

/// <summary>
/// Windows refuses to read, rename, replace or delete what another program has open, as those do for a moment that look for viruses:
/// then it is tried again for half a second.
/// </summary>
public static class FileRetry
{
    /// <summary>Throws what the last try did.</summary>
    [SuppressMessage("ApiDesign", "RS0030", Justification = "Whoever needs a file waits for the disk anyway")]
    public static T Run<T>(Func<T> step)
    {
        // By the clock: each try may hang for seconds on a network drive.
        var end = Environment.TickCount64 + (OperatingSystem.IsWindows() ? 500 : 0);
        while (true)
            try
            {
                return step();
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException && Environment.TickCount64 < end)
            {
                Thread.Sleep(20);
            }
    }

    /// <inheritdoc cref="Run{T}"/>
    public static void Run(Action step) => Run(() =>
    {
        step();
        return true;
    });
}
