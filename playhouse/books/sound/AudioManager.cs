namespace Playhouse.Books;

/// <summary>Which kinds of sound the reader wants to hear, and how loud.</summary>
public sealed class AudioManager : Component
{
    internal Player player = null!;
    internal readonly Dictionary<string, bool> state = [];

    /// <summary>A kind of sound was switched on or off.</summary>
    public event Action<string, bool>? onChange;

    public float SoundFXVolume { get; set; } = 1;

    public float MusicVolume { get; set; } = 1;

    public void Initialize() => throw new NotImplementedException();
    public float VolumeByTag(string? tag) => throw new NotImplementedException();
    public bool Get(string? tag) => throw new NotImplementedException();
    public void Set(string? tag, bool value) => onChange?.Invoke(tag!, value);
    public SoundSource? PlaySoundShot(SoundClip? clip, float volume, Action? onComplete) => throw new NotImplementedException();
    public void RemoveAll() => throw new NotImplementedException();
    public void RemoveEvents() => throw new NotImplementedException();
}
