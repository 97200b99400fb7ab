namespace Playhouse.Games.Shapes;

/// <summary>Paths with forward slashes.</summary>
public static class PathEx
{
    public static string Combine(string path1, string path2) => Path.Combine(path1, path2).Replace('\\', '/');
}
