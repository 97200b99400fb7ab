/*
 * Plays one looping tune at a time through a single source, and short effects apart from it.
 * PlayCollectMusic starts its tune at once, while PlayPuzzleSpecialMusic first fades out the
 * present one and then starts its own. Both end in PlayMusic, which sets loop and volume before it
 * plays. The fade is kept in _fade, so that whatever next sets the source can cancel it.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The puzzle's tunes, played by the source on its object, and its effects.</summary>
internal sealed class PuzzleSoundController : SoleComponent<PuzzleSoundController>
{
    internal SoundClip _nextSceneSound = null!;
    internal SoundClip _upgradeSound = null!;

    /// <summary>The tune while the figure is put together.</summary>
    internal SoundClip _collectSound = null!;
    internal SoundClip _puzzleSound = null!;
    internal SoundClip _wrongSound = null!;
    internal SoundClip _applySound = null!;

    private const float BackgroundMusicVolume = 0.825f;
    private const float AudioStoppingDuration = 0.5f;

    private SoundSource _audioPlayer = null!;
    private Tween? _fade;

    protected override void OnWake()
    {
        Publish();
        _audioPlayer = Get<SoundSource>()!;
    }

    public void SwitchAudioSourceState(bool loop, float volume)
    {
        // A fade still running would go on lowering the volume set here, and would then stop the
        // new tune.
        _fade?.Kill();
        (_audioPlayer.Loops, _audioPlayer.Volume) = (loop, volume);
    }

    public void SetAndPlayAudioSourceSound(SoundClip clip)
    {
        _audioPlayer.Clip = clip;
        _audioPlayer.Play();
    }

    public void PlayCollectMusic() => PlayMusic(_collectSound, BackgroundMusicVolume);

    public void PlayPuzzleSpecialMusic(SoundClip clip) => StopAllSoundsByTween(() => PlayMusic(clip, volume: 1));

    public void StopAllSoundsByTween(Action? onComplete = null)
    {
        _fade?.Kill();
        _fade = _audioPlayer.VolumeTo(0, AudioStoppingDuration).OnDone(() =>
        {
            // Stop must come before onComplete, which may start the next tune on this same source.
            _audioPlayer.Stop();
            onComplete?.Invoke();
        });
    }

    /// <summary>Plays a sound apart from the tune's source, which is turned down while the narrator speaks.</summary>
    public void PlaySoundOneShot(SoundClip clip) => clip.PlayOnce();

    public void PlayApplySound() => PlaySoundOneShot(_applySound);

    public void PlayUpgradeSound() => PlaySoundOneShot(_upgradeSound);

    public void PlayWrong() => PlaySoundOneShot(_wrongSound);

    public void PlayPuzzle() => PlaySoundOneShot(_puzzleSound);

    public void PlayNextSound() => PlaySoundOneShot(_nextSceneSound);

    private void PlayMusic(SoundClip tune, float volume)
    {
        // After a fade the volume is 0, so it has to be set again or the tune would be silent.
        SwitchAudioSourceState(loop: true, volume);
        SetAndPlayAudioSourceSound(tune);
    }
}
