namespace Playhouse.Gameplay;

public interface IAudioSourceProvider
{
    /// <summary>A new source.</summary>
    SoundSource Get(string track);

    /// <summary>A source of the track that doesn't play, or else a new one.</summary>
    SoundSource GetCached(string track);
}
