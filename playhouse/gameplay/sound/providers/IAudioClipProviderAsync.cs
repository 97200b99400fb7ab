namespace Playhouse.Gameplay;

/// <summary>Lends clips.</summary>
public interface IAudioClipProviderAsync
{
    /// <summary>Null when the clip can't be loaded, which the log has heard of.</summary>
    Task<SoundClip?> Get(ISoundIdentifier soundIdentifier);

    /// <summary>Takes a clip back, once for each time that it was lent.</summary>
    void Dispose(SoundClip clip);
}
