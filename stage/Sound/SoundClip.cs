namespace Stage;

/// <summary>A sound that many sources can play.</summary>
public sealed class SoundClip : Asset
{
    public static SoundClip FromOpus(string name, ReadOnlyMemory<byte> file) => new() { Name = name };

    public static SoundClip FromSamples(string name, float[] samples) => new() { Name = name };
}
