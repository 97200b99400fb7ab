using System.Text;

namespace Stage;

/// <summary>
/// Files that are there as a whole or not at all, whenever the power goes. Nothing here throws: what fails is logged and
/// answered, so that the caller can keep its data for the next try.
/// </summary>
public static class SafeFile
{
    /// <summary>Replaces the file, and makes its folder when there is none. False when it could not.</summary>
    public static bool Write(string path, ReadOnlySpan<byte> content)
    {
        FileQueue.CurrentOrNull?.Forget(path);
        return Replace(path, content);
    }

    public static bool Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    /// <summary>
    /// Lets a file keep up with what is in memory, and holds no frame: a worker writes it. However often it is saved, it is written once a
    /// frame at most, and never before the last write is done. What the disk refuses, the log tells once. That is still what is read here,
    /// and it is tried again with the next save of any file, and when the app is minimized or ends.
    /// </summary>
    /// <param name="takeState">
    /// Runs in the game's thread, and does no more than copy what may change until the file is written. A worker then calls what it
    /// returns: that makes the content, or null when there is a reason to leave the file alone.
    /// </param>
    /// <param name="after">A file that was saved before: while the disk refuses that, this one waits.</param>
    public static void Save(string path, Func<Func<byte[]?>> takeState, string? after = null) =>
        Host.Current.FileQueue.Save(path, takeState, after);

    /// <summary>The disk has refused what was saved last.</summary>
    public static bool IsRefused(string path) => Host.Current.FileQueue.IsRefused(path);

    /// <summary>
    /// Leaves a file of this name alone and takes the next free one, like "sun (2).png". Answers the path, null when it could not.
    /// </summary>
    public static string? WriteNew(string path, ReadOnlySpan<byte> content)
    {
        var start = Path.ChangeExtension(path, null);
        var free = File.Exists(path) ? FreeName(n => $"{start} ({n + 1}){Path.GetExtension(path)}") : path;
        return Replace(free, content, overwrite: false) ? free : null;
    }

    /// <summary>
    /// Lets a worker make, read or write files while the game goes on. What was asked for first is done first, and the app doesn't close
    /// before all is done.
    /// </summary>
    /// <param name="work">It may write to the log, and touches nothing else that belongs to the game's thread.</param>
    public static Task<T> InBackground<T>(Func<T> work) => Host.Current.FileQueue.Add(work);

    /// <summary>
    /// Waits until a worker has written what was saved to this file. All here do so by themselves; it is for whoever opens the file in
    /// another way. Among workers nobody waits, as their jobs come one after the other.
    /// </summary>
    /// <returns>What the disk has refused, and counts in place of the file; null when the file holds the last state.</returns>
    public static byte[]? Settle(string path) => FileQueue.CurrentOrNull?.Settle(path);

    /// <summary>No worker has yet to write this file: whoever reads it now doesn't wait.</summary>
    public static bool IsSettled(string path) => FileQueue.CurrentOrNull?.IsSettled(path) != false;

    /// <summary>
    /// Null when there is no such file. One that is there but can't be read is set aside, since the next write would
    /// replace it. A network drive that is away is waited for.
    /// </summary>
    public static byte[]? Read(string path)
    {
        if (Settle(path) is { } refused)
            return refused;
        try
        {
            var queue = FileQueue.CurrentOrNull;
            var content = (queue?.DriveRetry ?? new()).Read(() => IsMissing(path) ? null : File.ReadAllBytes(path));
            if (queue?.Unread.TryRemove(path, out _) == true)
                queue.DriveRetry.EndPause();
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
            if (FileQueue.CurrentOrNull?.Unread.TryAdd(path, true) != false)
                Log.Error($"{path} can't be read: {reason}. It can't be set aside either: {error.Message}");
            return false;
        }
    }

    /// <summary>True when it is gone, or never was there.</summary>
    public static bool Delete(string path)
    {
        FileQueue.CurrentOrNull?.Forget(path);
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

    /// <param name="tells">Whether the log hears of a refusal.</param>
    internal static bool Replace(string path, ReadOnlySpan<byte> content, bool overwrite = true, bool tells = true)
    {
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
            if (tells)
                Log.Error($"{path} is not saved: {error.Message}");
            // Half a file would take room on a disk that may be full.
            Delete(beside);
            return false;
        }
    }

    /// <summary>
    /// False while a file is there that could neither be read nor set aside: Windows refuses both while another program has it open, and
    /// a network drive while it is away.
    /// </summary>
    private static bool MayReplace(string path)
    {
        if (FileQueue.CurrentOrNull?.Unread is not { } unread || !unread.ContainsKey(path))
            return true;
        if (!IsMissing(path) && !SetAside(path, "it could not be read before"))
            return false;
        unread.TryRemove(path, out _);
        return true;
    }

    /// <summary>False when nobody can tell, unlike File.Exists: a network drive that is away for a moment still has the file.</summary>
    internal static bool IsMissing(string path)
    {
        try
        {
            // Of what isn't there, all are set.
            return new FileInfo(path).Attributes.HasFlag(FileAttributes.Directory);
        }
        catch (Exception error) when (IsFromDisk(error))
        {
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

    internal static bool IsFromDisk(Exception error) =>
        error is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException;
}
