namespace Playhouse.Gameplay;

/// <summary>Plays tunes in turn, from any of them on, as long as it lives.</summary>
public sealed class MusicPlayer : Component
{
    internal SoundClip[] _musicClips = [];
    internal SoundSource _musicPlayer = null!;
    internal float _volume = 1;

    /// <summary>Seconds between two looks whether a tune has ended.</summary>
    internal float _waitStepDuration = 0.01f;

    /// <summary>Seconds in which <see cref="StopPlaying"/> fades the tune out.</summary>
    internal float _fadeOutDuration = 1.5f;

    /// <summary>Seconds before the first tune.</summary>
    internal float _delayBeforeStartPlaying;

    private Wait _waitStep = null!;
    private Coroutine? _trackPlayRoutine;
    private int _currentClipIndex;

    protected override void OnWake()
    {
        if (_musicClips.Length == 0)
        {
            Log.Error("Add sound tracks please!!!");
            Enabled = false;
        }
        _waitStep = Wait.Seconds(_waitStepDuration);
        _currentClipIndex = Chance.Range(0, _musicClips.Length);
        _musicPlayer.PlayOnEnable = false;
        _musicPlayer.Loops = false;
        _musicPlayer.Volume = _volume;
    }

    protected override void OnStart() => Delay(SwitchSong, _delayBeforeStartPlaying);

    /// <summary>Goes on to the next tune.</summary>
    public void SwitchSong()
    {
        if (_currentClipIndex >= _musicClips.Length)
            _currentClipIndex = 0;
        _musicPlayer.Clip = _musicClips[_currentClipIndex++];
        _musicPlayer.Play();
        _trackPlayRoutine?.Stop();
        _trackPlayRoutine = StartCoroutine(TrackPlayRoutine());
    }

    /// <summary>Fades out, for good.</summary>
    public void StopPlaying() => _musicPlayer.VolumeTo(0, _fadeOutDuration).BoundTo(this).OnDone(() =>
    {
        CancelDelays(SwitchSong);
        _trackPlayRoutine?.Stop();
        _musicPlayer.Stop();
    });

    private IEnumerator<Wait> TrackPlayRoutine()
    {
        do
            yield return _waitStep;
        while (_musicPlayer.IsPlaying);
        SwitchSong();
    }
}
