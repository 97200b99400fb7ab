namespace Stage;

/// <summary>Two paths are equal when they mean one file, however they are spelled. Links aren't followed.</summary>
internal sealed class PathComparer : IEqualityComparer<string>
{
    private static readonly StringComparer _names = OperatingSystem.IsLinux() ? StringComparer.Ordinal : StringComparer.OrdinalIgnoreCase;

    public bool Equals(string? x, string? y) => x == y || (x != null && y != null && _names.Equals(Full(x), Full(y)));

    public int GetHashCode(string path) => _names.GetHashCode(Full(path));

    /// <summary>What can't be a path has no full one.</summary>
    private static string Full(string path) => path.Length == 0 || path.Contains('\0') ? path : Path.GetFullPath(path);
}
