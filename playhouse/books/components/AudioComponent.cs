namespace Playhouse.Books;

/// <summary>Gives a node a sound, one for each language if need be, and tells how far it has played.</summary>
public sealed class AudioComponent : BaseComponent
{
    internal float volume = 1;
    internal float pitch = 1;

    /// <summary>The resource, in the language of the book.</summary>
    internal string? audioKey;

    internal SoundSource? audioSource;

    /// <summary>From its start to its end, also while it is paused.</summary>
    public bool IsPlaying => audioSource is { IsPlayingClip: true } or { IsPaused: true };

    public bool IsPaused => audioSource is { IsPaused: true };

    public override void Initialize(Table data)
    {
        base.Initialize(data);
        volume = data.GetFloat("volume", 1);
        pitch = data.GetFloat("pitch", 1);
        var localized = data.GetTable(node!.player.locale) ?? data.GetTable("default") ?? data;
        audioKey = localized.Get("key", "");
        audioSource = SceneObject.Add(new SoundSource { Group = node.scene.AudioGroup });
        var sound = node.player.assetsManager.Register<SoundClip>(this, audioKey, clip => audioSource.Clip = clip);
        // Copies come when it is loaded already.
        sound?.Invoke(sound.resource.asset);
    }

    public override void Reset()
    {
        base.Reset();
        Stop();
        audioSource?.Pitch = pitch;
    }

    public void Play(bool loop) => Play(loop, volume);

    /// <summary>Plays the sound from its beginning.</summary>
    public void Play(bool loop, float volume)
    {
        if (audioSource == null)
            return;
        audioSource.Loops = loop;
        audioSource.Volume = volume * node!.player.audioManager.VolumeByTag(null);
        audioSource.Play();
    }

    public void Pause() => audioSource?.Pause();

    public void UnPause() => audioSource?.Resume();

    public void Stop() => audioSource?.Stop();

    public string? GetAudioKey() => audioKey;

    /// <summary>Seconds of the sound that have played. They stand still with it, also while the app is out of sight.</summary>
    public float GetTime() => (float)(audioSource?.Position ?? 0);
}
