using System.Text;

namespace Stage;

/// <summary>
/// Files that came with the program. Nobody saves to them: so they are read even while another program may write to them, and stay where
/// they are when they can't be.
/// </summary>
public static class ShippedFile
{
    /// <summary>Null when there is no such file, or none that can be read, which the log tells.</summary>
    public static byte[]? Read(string path)
    {
        try
        {
            return File.Exists(path) ? FileRetry.Run(() => SharedFile.ReadAllBytes(path)) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be read: {error.Message}");
            return null;
        }
    }

    /// <inheritdoc cref="Read"/>
    public static string? ReadText(string path) => Read(path) is { } content ? Encoding.UTF8.GetString(content) : null;
}
