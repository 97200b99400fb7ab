namespace Stage;

/// <summary>Tells whether a name from outside may become part of a path.</summary>
internal static class RelativePath
{
    // Those that some system forbids are refused on all, so that data moves freely between them.
    private const string Forbidden = ":*?\"<>|";

    /// <summary>One or more plain names with slashes between them, none of which leads upwards.</summary>
    public static bool IsSafe(string name)
    {
        foreach (var letter in name)
            if (letter < ' ' || Forbidden.Contains(letter))
                return false;
        foreach (var part in name.AsSpan().SplitAny('/', '\\'))
            // Names of dots and spaces alone mean the folder itself, or the one above, on one system or another.
            if (name.AsSpan()[part].Trim(" .").IsEmpty || IsDevice(name[part]))
                return false;
        return true;
    }

    /// <summary>Windows takes "aux" and "aux.png" for a device, in any folder.</summary>
    private static bool IsDevice(string name) =>
        name.Split('.')[0].Trim().ToLowerInvariant() is "con" or "prn" or "aux" or "nul"
            or ['c', 'o', 'm', >= '0' and <= '9'] or ['l', 'p', 't', >= '0' and <= '9'];
}
