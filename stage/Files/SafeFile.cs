using System.Text;

namespace Stage;

/// <summary>
/// Files that are there as a whole or not at all, whenever the power goes. Nothing here throws: what fails is logged and
/// answered, so that the caller can keep its data for the next try.
/// </summary>
public static class SafeFile
{
    /// <summary>Replaces the file, and makes its folder when there is none. False when it could not.</summary>
    public static bool Write(string path, ReadOnlySpan<byte> content) => Write(path, content, overwrite: true);

    /// <summary>
    /// Leaves a file of this name alone and takes the next free one, like "sun (2).png". Answers the path, null when it could not.
    /// </summary>
    public static string? WriteNew(string path, ReadOnlySpan<byte> content)
    {
        var start = Path.ChangeExtension(path, null);
        var free = File.Exists(path) ? FreeName(n => $"{start} ({n + 1}){Path.GetExtension(path)}") : path;
        return Write(free, content, overwrite: false) ? free : null;
    }

    /// <summary>
    /// Lets a worker make, read or write files while the game goes on. What was asked for first is done first, and the app doesn't close
    /// before all is done.
    /// </summary>
    /// <param name="work">It may write to the log, and touches nothing else that belongs to the game's thread.</param>
    public static Task<T> InBackground<T>(Func<T> work) => Host.Current.FileQueue.Add(work);

    /// <summary>
    /// Waits until a worker has written what was saved to this file. All here do so by themselves; it is for whoever opens the file in
    /// another way. Among workers it does nothing, as their jobs come one after the other.
    /// </summary>
    public static void Settle(string path) => Host.CurrentOrNull?.FileQueue.Settle(path);

    /// <summary>No worker has yet to write this file: whoever reads it now doesn't wait.</summary>
    public static bool IsSettled(string path) => Host.CurrentOrNull?.FileQueue.IsSettled(path) != false;

    public static bool Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    /// <summary>
    /// Null when there is no such file. One that is there but can't be read is set aside, since the next write would
    /// replace it.
    /// </summary>
    public static byte[]? Read(string path)
    {
        Settle(path);
        try
        {
            var content = FileRetry.Run(() => File.Exists(path) ? File.ReadAllBytes(path) : null);
            Host.CurrentOrNull?.FileQueue.Unread.Remove(path);
            return content;
        }
        catch (Exception error) when (IsFromDisk(error))
        {
            SetAside(path, error.Message);
            return null;
        }
    }

    public static string? ReadText(string path) => Read(path) is { } content ? Encoding.UTF8.GetString(content) : null;

    /// <summary>
    /// Keeps a file that nobody understands under another name, for whoever can save what is in it.
    /// False when it stays where it is.
    /// </summary>
    public static bool SetAside(string path, string reason)
    {
        try
        {
            var aside = FreeName(n => $"{path}.damaged-{n}");
            File.Move(path, aside);
            Log.Error($"{path} can't be read: {reason}. It is kept as {Path.GetFileName(aside)}");
            return true;
        }
        catch (Exception error) when (IsFromDisk(error))
        {
            Log.Error($"{path} can't be read: {reason}. It can't be set aside either: {error.Message}");
            Host.CurrentOrNull?.FileQueue.Unread.Add(path);
            return false;
        }
    }

    /// <summary>
    /// False while a file is there that could neither be read nor set aside: Windows refuses both while another program has it open.
    /// </summary>
    internal static bool MayReplace(string path) =>
        Host.CurrentOrNull?.FileQueue.Unread.Remove(path) != true || !File.Exists(path) || SetAside(path, "another program had it open");

    /// <summary>True when it is gone, or never was there.</summary>
    public static bool Delete(string path)
    {
        Settle(path);
        try
        {
            if (File.Exists(path))
                FileRetry.Run(() => File.Delete(path));
            return true;
        }
        catch (Exception error) when (IsFromDisk(error))
        {
            Log.Error($"{path} is not deleted: {error.Message}");
            return false;
        }
    }

    private static bool Write(string path, ReadOnlySpan<byte> content, bool overwrite)
    {
        Settle(path);
        if (!MayReplace(path))
            return false;
        var beside = path + ".new";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using (var file = new FileStream(beside, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0))
            {
                file.Write(content);
                // Without it a renamed file may be found empty after a power cut.
                file.Flush(flushToDisk: true);
            }
            if (Host.CurrentOrNull is { } host)
                host.FileQueue.BlockingWrites++;
            FileRetry.Run(() => File.Move(beside, path, overwrite));
            return true;
        }
        catch (Exception error) when (IsFromDisk(error))
        {
            Log.Error($"{path} is not saved: {error.Message}");
            // Half a file would take room on a disk that may be full.
            Delete(beside);
            return false;
        }
    }

    /// <param name="name">Gives a path for each number, from 1 on.</param>
    private static string FreeName(Func<int, string> name)
    {
        for (var number = 1; ; number++)
            if (!File.Exists(name(number)))
                return name(number);
    }

    private static bool IsFromDisk(Exception error) =>
        error is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException;
}
