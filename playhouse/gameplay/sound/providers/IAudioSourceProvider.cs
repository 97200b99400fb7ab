namespace Playhouse.Gameplay;

public interface IAudioSourceProvider
{
    /// <summary>A new one.</summary>
    SoundSource Get(string track);

    /// <summary>One of the track that doesn't play, or else a new one.</summary>
    SoundSource GetCached(string track);
}
