namespace Stage;

/// <summary>
/// Tunes that follow each other without end, under the name of its object. One playlist is heard at a time: the next one takes
/// over while it fades.
/// </summary>
public sealed class Playlist : Component
{
    private static readonly PerRun<List<Playlist>> _all = new(() => []);

    private readonly List<PlayedSound> _fading = [];
    private PlayedSound? _sound;
    private int _next;

    public SoundClip[] Clips { get; set; } = [];

    /// <summary>The branch of the mix that it is heard through; without one, the mix's master.</summary>
    public MixGroup? Group { get; set; }

    public float Volume { get; set; } = 1;

    /// <summary>Seconds in which it gives way to another playlist.</summary>
    public float FadeTime { get; set; } = 1;

    public bool IsPlaying => _sound != null;

    /// <summary>Begins the playlist of this name with its first tune. An unknown name is logged and changes nothing.</summary>
    public static void Play(string name)
    {
        if (_all.Value.Find(p => p.SceneObject.Name == name) is { } playlist)
            playlist.Play();
        else
            Log.Warn($"There is no playlist \"{name}\"");
    }

    /// <summary>Silences all playlists at once.</summary>
    public static void StopAll()
    {
        foreach (var playlist in _all.Value)
            playlist.Stop();
    }

    /// <summary>Begins with its first tune. Switched off, it changes nothing.</summary>
    public void Play()
    {
        if (!IsRunning)
            return;
        foreach (var playlist in _all.Value)
            playlist.FadeOut();
        _next = 0;
        PlayNext();
    }

    /// <summary>Fades its tune out.</summary>
    public void FadeOut()
    {
        if (_sound == null)
            return;
        _sound.FadeOut(FadeTime);
        _fading.Add(_sound);
        _sound = null;
    }

    internal override void Enter() => _all.Value.Add(this);

    internal override void Leave()
    {
        _all.Value.Remove(this);
        Stop();
    }

    protected internal override void OnFrame()
    {
        var seconds = Clock.UnscaledFrameTime;
        _fading.RemoveAll(static s => s.HasEnded);
        foreach (var sound in _fading)
            sound.Advance(seconds, Volume);
        if (_sound is { HasEnded: true })
            PlayNext();
        _sound?.Advance(seconds, Volume);
    }

    private void Stop()
    {
        _sound?.Stop();
        _sound = null;
        foreach (var sound in _fading)
            sound.Stop();
        _fading.Clear();
    }

    private void PlayNext()
    {
        _sound = null;
        if (Clips.Length == 0)
            return;
        var clip = Clips[_next++ % Clips.Length];
        // A single tune repeats by itself, without a gap.
        var voice = new Voice(clip.SampleData) { Loops = Clips.Length == 1, Volume = Volume, Group = Group };
        _sound = new PlayedSound(voice, 1);
        SceneObject.Host.Mixer.Start(clip, voice);
    }
}
