namespace Stage;

/// <summary>The drawings of one folder of a pack. Its pages come to the graphics card together, and leave together.</summary>
/// <param name="name">With its pack: "cars/winter", or "cars" for what lies at the pack's top.</param>
internal sealed class ArtFolder(string name)
{
    public string Name => name;

    public List<TexturePage> Pages { get; } = [];

    /// <summary>How many <see cref="FolderReferences"/>s keep it on the card.</summary>
    public int ReferenceCount { get; set; }

    public bool IsThere => Pages.TrueForAll(static page => page.IsThere);

    public bool IsDamaged => Pages.Exists(static page => page.IsGone);

    /// <summary>True for its own name, and for that of a folder or pack above it.</summary>
    public bool LiesIn(string path) =>
        name.StartsWith(path, StringComparison.Ordinal) && (name.Length == path.Length || name[path.Length] == '/');

    /// <summary>Null for a picture that is not from a pack.</summary>
    public static ArtFolder? Of(Sprite? sprite) => (sprite?.Texture as TexturePage)?.Folder;

    public static ArtFolder? Of(FigureData? figure)
    {
        for (var i = 0; i < figure?.Parts.Count; i++)
            if (Of(figure.Parts[i].Sprite) is { } folder)
                return folder;
        return null;
    }
}
