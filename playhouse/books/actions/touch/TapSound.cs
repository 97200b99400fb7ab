using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>The sound that a tap makes. Another tap begins it anew.</summary>
internal sealed class TapSound
{
    internal SoundSource? audioSource;
    internal SoundClip? audioClip;
    internal bool audioIsPlaying;

    /// <summary>The reader can switch off sounds of one kind.</summary>
    internal string? audioTag;

    internal float volume;

    private readonly TapAction _owner;

    private TapSound(TapAction owner) => _owner = owner;

    private AudioManager Manager => _owner.player.audioManager;

    /// <summary>Null when the record names none.</summary>
    public static TapSound? From(Table data, TapAction owner)
    {
        if (data.GetTable("audio")?["key"] is not string key)
            return null;
        var sound = new TapSound(owner)
        {
            audioTag = data["tag"] as string,
            volume = data.Get("volume", 1f),
        };
        owner.player.assetsManager.Register<SoundClip>(owner.scene, key, sound.Take);
        // Lasts as long as the book, whose end takes all listeners away.
        sound.Manager.onChange += sound.OnTagStateChange;
        return sound;
    }

    public void Play()
    {
        if (audioClip == null || !Manager.Get(audioTag))
            return;
        if (audioSource == null)
        {
            audioSource = new SoundSource();
            _owner.tempSceneObjects.Add(_owner.scene.SceneObject.Add("audio", audioSource));
        }
        audioSource.Clip = audioClip;
        audioSource.Mute = false;
        audioSource.Volume = volume * Manager.SoundFXVolume;
        audioSource.Play();
        audioIsPlaying = true;
        var thing = audioSource.SceneObject;
        TweenUI.Stop(thing);
        _owner.Run(TweenUI.Delay(audioClip.Seconds, () => audioIsPlaying = false).RealTime, thing);
    }

    /// <summary>Drops its source, which is destroyed with the action's other objects.</summary>
    public void Forget()
    {
        audioIsPlaying = false;
        audioSource = null;
    }

    /// <summary>Falls silent, or is heard again, as its page and the reader's switches want it.</summary>
    public void UpdateMute()
    {
        if (audioIsPlaying)
            audioSource!.Mute = _owner.scene.IsPaused || !Manager.Get(audioTag);
    }

    private void OnTagStateChange(string tag, bool isOn) => UpdateMute();

    private void Take(SoundClip? clip)
    {
        audioClip = clip;
        audioSource?.Clip = clip;
    }
}
