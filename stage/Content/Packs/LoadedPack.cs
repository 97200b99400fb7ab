namespace Stage;

/// <summary>What a pack holds, ready to be shown and played.</summary>
internal sealed class LoadedPack
{
    /// <summary>The folders with drawings, by their path in the pack.</summary>
    public Dictionary<string, ArtFolder> Folders { get; } = [];

    public NameTable<Sprite> Pictures { get; } = new();
    public NameTable<FigureData> Figures { get; } = new();
    public NameTable<PackedFile> Files { get; } = new();

    /// <summary>Decoded by a worker, or at once by whoever needs one earlier.</summary>
    public NameTable<Lazy<SoundClip>> Sounds { get; } = new();

    /// <summary>Has the sounds decoded that are heard in a language: lines in others would only take memory.</summary>
    public void DecodeSounds(string language)
    {
        // The worker doesn't keep the pictures in memory.
        var sounds = Sounds.For(language);
        Task.Run(() => sounds.ForEach(static sound => _ = sound.Value));
    }
}
