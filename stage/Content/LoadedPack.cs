namespace Stage;

/// <summary>What a pack holds, ready to be shown and played.</summary>
internal sealed class LoadedPack
{
    /// <summary>Pages that the graphics card doesn't have yet.</summary>
    public Queue<Texture> Uploads { get; init; } = new();

    public NameTable<Sprite> Pictures { get; } = new();
    public NameTable<FigureData> Figures { get; } = new();
    public NameTable<PackedFile> Files { get; } = new();

    /// <summary>Workers decode them after the pictures; who needs one earlier decodes it himself.</summary>
    public NameTable<Lazy<SoundClip>> Sounds { get; } = new();
}
