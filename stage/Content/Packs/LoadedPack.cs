namespace Stage;

/// <summary>What a pack holds, ready to be shown and played.</summary>
internal sealed class LoadedPack
{
    /// <summary>Those with drawings, by their path in the pack.</summary>
    public Dictionary<string, ArtFolder> Folders { get; } = [];

    public NameTable<Sprite> Pictures { get; } = new();
    public NameTable<FigureData> Figures { get; } = new();
    public NameTable<PackedFile> Files { get; } = new();

    /// <summary>A worker decodes them; who needs one earlier decodes it himself.</summary>
    public NameTable<Lazy<SoundClip>> Sounds { get; } = new();
}
