namespace Stage;

/// <summary>A sound that many sources can play.</summary>
public sealed class SoundClip : Asset
{
}
