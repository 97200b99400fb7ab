namespace Stage;

/// <summary>What a pack holds, ready to be shown and played.</summary>
internal sealed class LoadedPack
{
    public NameTable<Sprite> Pictures { get; } = new();
    public NameTable<FigureData> Figures { get; } = new();
    public NameTable<PackedFile> Files { get; } = new();

    /// <summary>Workers make them one after the other; who needs one earlier makes it himself.</summary>
    public NameTable<Lazy<SoundClip>> Sounds { get; } = new();
}
