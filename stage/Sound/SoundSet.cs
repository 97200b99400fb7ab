namespace Stage;

/// <summary>
/// Sounds that belong together, such as all that a hero utters, under the name of its object. Any number of them sound at
/// once; they can be stopped and faded as one.
/// </summary>
public sealed class SoundSet : Component
{
    private static readonly PerRun<List<SoundSet>> _all = new(() => []);

    private readonly List<PlayedSound> _sounds = [];
    private float _volume = 1;
    private float _end = 1;
    private float _changeEachSecond;

    /// <summary>Its sounds, which are asked for by the names of their clips.</summary>
    public SoundClip[] Variations { get; set; } = [];

    /// <summary>0 to 1; stays for what is played later.</summary>
    public float Volume
    {
        get => _volume;
        set => _volume = _end = value;
    }

    public bool IsPlaying => _sounds.Exists(static s => !s.HasEnded);

    /// <summary>Null, and a line in the log, when none that is switched on has this name.</summary>
    public static SoundSet? Find(string name)
    {
        foreach (var set in _all.Value)
            if (set.SceneObject.Name == name)
                return set;
        Log.Warn($"There is no sound set \"{name}\"");
        return null;
    }

    /// <summary>Stops the sounds of all sets; playlists go on.</summary>
    public static void StopAll()
    {
        foreach (var set in _all.Value)
            set.Stop();
    }

    /// <param name="variation">Null for any of them.</param>
    /// <param name="volume">Share of the set's own.</param>
    /// <param name="delay">In seconds.</param>
    public void Play(string? variation = null, float volume = 1, float pitch = 1, float delay = 0)
    {
        if (!IsRunning || Choose(variation) is not { } clip)
            return;
        var mixer = SceneObject.Host.Mixer;
        var voice = new Voice(clip.SampleData, 0, Mixer.ToSamples(mixer.Clock + delay)) { Pitch = pitch };
        var sound = new PlayedSound(voice, volume);
        sound.Advance(0, Volume);
        _sounds.Add(sound);
        mixer.Start(clip, voice);
    }

    public void Stop()
    {
        foreach (var sound in _sounds)
            sound.Stop();
        _sounds.Clear();
    }

    /// <summary>What sounds now fades away; what is played later is heard as ever.</summary>
    public void FadeOut(float seconds)
    {
        foreach (var sound in _sounds)
            sound.FadeOut(seconds);
    }

    /// <summary>Moves <see cref="Volume"/>, for all that sounds now and later.</summary>
    public void FadeTo(float volume, float seconds)
    {
        if (seconds <= 0)
            Volume = volume;
        else
            (_end, _changeEachSecond) = (volume, MathF.Abs(volume - _volume) / seconds);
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
        if (_volume != _end)
            _volume = Calc.MoveTowards(_volume, _end, _changeEachSecond * seconds);
        _sounds.RemoveAll(static s => s.HasEnded);
        foreach (var sound in _sounds)
            sound.Advance(seconds, _volume);
    }

    private SoundClip? Choose(string? variation)
    {
        if (variation == null)
            return Variations.Length > 0 ? Chance.Pick(Variations) : null;
        foreach (var clip in Variations)
            if (clip.Name == variation)
                return clip;
        Log.Warn($"{this} has no sound \"{variation}\"");
        return null;
    }
}
