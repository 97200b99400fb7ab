using System.Buffers;

namespace Stage;

/// <summary>Tells whether a name from outside may become part of a path.</summary>
internal static class LocalName
{
    // Those that some system forbids are refused on all, so that data moves freely between them.
    private static readonly SearchValues<char> _forbidden =
        SearchValues.Create([.. Enumerable.Range(0, 32).Select(c => (char)c), ':', '*', '?', '"', '<', '>', '|']);

    /// <summary>One or more plain names with slashes between them, none of which leads upwards.</summary>
    public static bool IsSafe(string name)
    {
        if (name.AsSpan().ContainsAny(_forbidden))
            return false;
        foreach (var part in name.AsSpan().SplitAny('/', '\\'))
            // Names of dots and spaces alone mean the folder itself, or the one above, on one system or another.
            if (name.AsSpan()[part].Trim(" .").IsEmpty)
                return false;
        return true;
    }
}
