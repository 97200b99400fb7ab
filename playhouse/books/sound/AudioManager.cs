using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Which kinds of sound the reader wants to hear, and how loud.</summary>
public sealed class AudioManager : Component
{
    /// <summary>The tag of sound effects.</summary>
    internal const string Effects = "SoundFX";

    private const string Music = "music";
    private const string Narration = "narration";
    private const string Tips = "tips";
    private const string ShotTag = "audio-manager-sound-shots";

    internal Player player = null!;

    /// <summary>By tags in lower case. One that isn't there is on.</summary>
    internal readonly Dictionary<string, bool> state = [];

    private readonly List<SoundSource> _shots = [];

    /// <summary>A kind of sound was switched on or off.</summary>
    public event Action<string, bool>? onChange;

    public event Action? onAudioVolumeChange;

    /// <summary>The volume of all sounds but the music.</summary>
    public float SoundFXVolume
    {
        get;
        set => ChangeVolume(ref field, value);
    } = 1;

    public float MusicVolume
    {
        get;
        set => ChangeVolume(ref field, value);
    } = 1;

    /// <summary>Switches all kinds of sound on, as a book opens.</summary>
    public void Initialize()
    {
        state.Clear();
        RemoveEvents();
        SoundFXVolume = player.playerStoreBinding.SoundFXVolume;
        MusicVolume = player.playerStoreBinding.MusicVolume;
    }

    public float VolumeByTag(string? tag) => tag == Music ? MusicVolume : SoundFXVolume;

    /// <summary>Tells whether sounds with this tag are on. Those without a tag always are.</summary>
    public bool Get(string? tag) => string.IsNullOrEmpty(tag) || state.GetValueOrDefault(KeyOf(tag), true);

    /// <summary>The narrator and the tips are never on together.</summary>
    public void Set(string? tag, bool value)
    {
        if (string.IsNullOrEmpty(tag) || Get(tag) == value)
            return;
        state[KeyOf(tag)] = value;
        player.settings?.Set($"audio-manager-tag-{tag}", value);
        onChange?.Invoke(tag, value);
        if (!value)
            return;
        if (tag == Narration)
            Set(Tips, false);
        else if (tag == Tips)
            Set(Narration, false);
    }

    /// <summary>Plays a sound effect. While the reader has switched effects off, it runs unheard, so that games go on as ever.</summary>
    /// <param name="onComplete">Comes at the end of the sound, unless the page turns before.</param>
    /// <returns>What plays it, for <see cref="Cut"/>. Null without a sound.</returns>
    public SoundSource? PlaySoundShot(SoundClip? clip, float volume, Action? onComplete)
    {
        if (clip == null)
            return null;
        var source = SceneObject.Add(new SoundSource { Clip = clip, Volume = SoundFXVolume * volume, Mute = !Get(Effects) });
        _shots.Add(source);
        source.Play();
        TweenUI.Delay(clip.Seconds, End).Tags(ShotTag).Start(source);
        return source;

        void End()
        {
            onComplete?.Invoke();
            _shots.Remove(source);
            source.DestroyComponent();
        }
    }

    /// <summary>Ends a sound of <see cref="PlaySoundShot"/>, and nobody hears of it.</summary>
    public void Cut(SoundSource? shot)
    {
        if (shot.Alive() is not { } sounding)
            return;
        TweenUI.Stop(sounding, ShotTag);
        _shots.Remove(sounding);
        sounding.DestroyComponent();
    }

    /// <summary>All sounds end that <see cref="PlaySoundShot"/> has begun, and nobody hears of it.</summary>
    public void RemoveAll()
    {
        TweenUI.Stop([ShotTag]);
        foreach (var shot in _shots)
        {
            shot.Clip = null;
            shot.DestroyComponent();
        }
        _shots.Clear();
    }

    public void RemoveEvents() => (onChange, onAudioVolumeChange) = (null, null);

    private static string KeyOf(string tag) => tag.Trim().ToLowerInvariant();

    private void ChangeVolume(ref float volume, float value)
    {
        if (volume == value)
            return;
        volume = value;
        onAudioVolumeChange?.Invoke();
    }
}
