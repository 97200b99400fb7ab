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

    /// <summary>Of the whole sound; 0 without one.</summary>
    public float Seconds => audioSource?.Clip?.Seconds ?? 0;

    public override void Initialize(Table data)
    {
        audioSource = SceneObject.Add(new SoundSource { Group = node!.scene.AudioGroup });
        if (data["original"] is AudioComponent source)
        {
            Initialize(source);
            return;
        }
        volume = data.GetFloat("volume", 1);
        pitch = data.GetFloat("pitch", 1);
        var localized = data.GetTable(node.player.locale) ?? data.GetTable("default") ?? data;
        audioKey = localized.Get("key", "");
        node.player.assetsManager.Register<SoundClip>(this, audioKey, clip => audioSource.Clip = clip);
    }

    /// <summary>Plays the same as another component, whose sound is loaded already.</summary>
    private void Initialize(AudioComponent source)
    {
        volume = source.volume;
        pitch = source.pitch;
        audioKey = source.audioKey;
        audioSource!.Clip = source.audioSource?.Clip;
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
