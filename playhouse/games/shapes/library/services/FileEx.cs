namespace Playhouse.Games.Shapes;

/// <summary>Files by their paths in the data folder, where each hides one of the same path that comes with the game.</summary>
public static class FileEx
{
    private const int CopyBufferSize = 512 << 10;

    /// <summary>
    /// From the data folder, else from the shipped files, else from the resources, whose extensions don't count. What can't be opened is
    /// passed over. Null when there is none.
    /// </summary>
    public static Stream? OpenRead(string path) =>
        Open(PathEx.Combine(Folders.Data, path)) ?? Open(PathEx.Combine(Folders.Shipped, path)) ?? OpenResource(path);

    /// <summary>Replaces the file once it is closed, and makes its folder if need be. Null when nothing can be written there.</summary>
    /// <param name="path">A full one.</param>
    public static FileReplacement? OpenWrite(string path)
    {
        path = PathEx.GetPath(path);
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using (File.OpenHandle(path + ".try", FileMode.Create, FileAccess.Write, options: FileOptions.DeleteOnClose))
                return new FileReplacement(path);
        }
        catch (Exception error) when (IsFromDisk(error))
        {
            Log.Warn($"{path} can't be written: {error.Message}");
            return null;
        }
    }

    /// <param name="source">Is looked for as by <see cref="OpenRead"/>.</param>
    /// <param name="target">A full path.</param>
    public static bool Copy(string source, string target)
    {
        using var from = OpenRead(source);
        if (from == null)
            return false;
        using var to = OpenWrite(target);
        if (to == null)
            return false;
        try
        {
            from.CopyTo(to, CopyBufferSize);
        }
        catch
        {
            to.Abandon();
            throw;
        }
        return to.Replace();
    }

    private static Stream? OpenResource(string path)
    {
        var folder = Path.Combine(Folders.Resources, Path.GetDirectoryName(path) ?? "");
        if (Path.IsPathRooted(path) || !Directory.Exists(folder))
            return null;
        var name = Path.GetFileNameWithoutExtension(path);
        var file = Directory.EnumerateFiles(folder).FirstOrDefault(file => Path.GetFileNameWithoutExtension(file) == name);
        return file != null && ShippedFile.Read(file) is { } content ? new MemoryStream(content, writable: false) : null;
    }

    private static Stream? Open(string path)
    {
        if (SafeFile.Settle(path) is { } refused)
            return new MemoryStream(refused, writable: false);
        try
        {
            return File.Exists(path) ? File.OpenRead(path) : null;
        }
        catch (Exception error) when (IsFromDisk(error))
        {
            Log.Warn($"{path} can't be read: {error.Message}");
            return null;
        }
    }

    private static bool IsFromDisk(Exception error) =>
        error is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException;
}
