namespace Stage;

/// <summary>
/// The fonts that labels can name. One that is unknown, missing or damaged costs a line in the log, and the first font
/// steps in.
/// </summary>
public static class Fonts
{
    private static readonly PerRun<FontRegistry> _registry = new(() => new FontRegistry());

    /// <summary>The first is that of all labels that name none.</summary>
    public static IReadOnlyList<string> Names => _registry.Value.Names;

    /// <summary>Adds a font, or replaces the one of this name for texts that are set from now on.</summary>
    /// <param name="file">TrueType or OpenType.</param>
    public static void Add(string name, string file) => _registry.Value.Add(name, file);

    internal static FontFace Get(string name) => _registry.Value.Get(name);
}
