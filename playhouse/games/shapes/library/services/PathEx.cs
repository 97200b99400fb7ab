namespace Playhouse.Games.Shapes;

/// <summary>Paths with forward slashes, which every system understands.</summary>
public static class PathEx
{
    public static string Path2Fs(string path) => path.Replace('\\', '/');

    public static string Path2Bs(string path) => path.Replace('/', '\\');

    public static string GetPath(string path) => Path2Fs(path);

    /// <summary>The second path alone when it is a full one.</summary>
    public static string Combine(string path1, string path2) => Path2Fs(Path.Combine(path1, path2));

    public static string Combine(string path1, string path2, string path3) => Combine(Combine(path1, path2), path3);

    /// <inheritdoc cref="Combine(string, string)"/>
    public static string Combine2Fs(string path1, string path2) => Combine(path1, path2);
}
