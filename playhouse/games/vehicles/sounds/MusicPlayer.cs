using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>Plays one song after the other from any of them on, and hands over to other music and back.</summary>
public class MusicPlayer : Component
{
    internal SoundClip[] musicSongs = [];

    private const float FadeSeconds = 1.5f;
    private const float ReturnSeconds = 1;
    private const float LookSeconds = 0.1f;
    private const float _minVolume = 0;
    private const float _maxVolume = 1;

    private static readonly PerRun<MusicPlayer?> _instance = new();

    private SoundSource musicPlayer = null!;
    private Coroutine? _waitForTrackToEndRoutine;
    private Tween? _switcherTweener;
    private bool _isChangingPlayer;
    private bool _isMuted;

    /// <summary>The scene's own, or one that is made now.</summary>
    public static MusicPlayer Instance => _instance.Value.Alive()
        ?? (_instance.Value = Scenes.Find<MusicPlayer>() ?? Scenes.Active.Root.Add("MusicPlayer").Add(new MusicPlayer()));

    /// <summary>The index of the next song.</summary>
    public int Counter { get; private set => field = value < musicSongs.Length ? value : 0; }

    /// <summary>Whether one song fades out, and the other waits for it.</summary>
    public bool IsChangingMusic => _isChangingPlayer;

    protected sealed override void OnWake()
    {
        musicPlayer = Get<SoundSource>() ?? SceneObject.Add(new SoundSource { Group = Gameplay.Music.Tunes });
        OnAwaken();
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<FadeAllSoundsSignal>(), FadeAll);

    protected override void OnStart() => Init();

    public void Init()
    {
        if (musicSongs.Length == 0)
        {
            Log.Info($"Music Player: {SceneObject.Name} hasn't music to play");
            return;
        }
        Counter = Chance.Range(0, musicSongs.Length);
        SwitchSong();
    }

    public void SwitchSong()
    {
        if (musicSongs.Length == 0)
            return;
        musicPlayer.ChangeSoundSharply(musicSongs[Counter], loop: false);
        Counter++;
        WaitForEndOfTrack();
    }

    public void WaitForEndOfTrack()
    {
        _waitForTrackToEndRoutine?.Stop();
        _waitForTrackToEndRoutine = StartCoroutine(SwitchAtEnd());
    }

    public void FadeMusic(bool mute, float duration)
    {
        _isMuted = mute;
        // Of two fades the later one counts, however long the first would still take.
        if (!_isChangingPlayer)
            Tweens.Kill(musicPlayer);
        musicPlayer.ChangeVolume(mute ? _minVolume : _maxVolume, duration);
    }

    public void MuteMusic() => FadeMusic(mute: true, FadeSeconds);

    public void ResumeOriginalMusic() => FadeMusic(mute: false, FadeSeconds);

    public void MusicFadeOut() => musicPlayer.StopSoundSmoothly(FadeSeconds, () => _waitForTrackToEndRoutine?.Stop());

    public void SwitchToExternalMusic(SoundClip clip, float volumeFadeDuration) => SwitchMusic(clip, loop: true, volumeFadeDuration);

    public void SwitchToOriginalMusic(float volumeFadeDuration)
    {
        if (musicSongs.Length > 0)
            SwitchMusic(Chance.Pick(musicSongs), loop: false, volumeFadeDuration);
    }

    /// <summary>Asked for while another switch runs, it only ends that one.</summary>
    public void SwitchMusic(SoundClip clip, bool loop, float volumeFadeDuration)
    {
        if (_isChangingPlayer)
        {
            InterruptChangingMusic();
            return;
        }
        _isChangingPlayer = true;
        _switcherTweener = musicPlayer.ChangeSoundSmoothly(clip, loop, volumeFadeDuration, EndChange);
    }

    public void InterruptChangingMusic()
    {
        _switcherTweener?.Kill();
        musicPlayer.ChangeVolume(_maxVolume, ReturnSeconds);
        _isChangingPlayer = false;
    }

    protected virtual void OnAwaken() { }

    private void EndChange()
    {
        _isChangingPlayer = false;
        // The new song is about to fade in.
        if (_isMuted)
            Delay(MuteMusic, 0);
    }

    /// <summary>Fades slowly, whatever the duration is.</summary>
    private void FadeAll(bool mute, float duration) => FadeMusic(mute, FadeSeconds);

    private IEnumerator<Wait> SwitchAtEnd()
    {
        while (musicPlayer.IsPlaying)
            yield return Wait.Seconds(LookSeconds);
        SwitchSong();
    }
}
