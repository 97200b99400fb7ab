namespace Playhouse.Gameplay;

/// <summary>Plays sounds one after the other, each but the last fading out, and each but the first fading in.</summary>
public class CrossFadingSoundPlayer : BaseSoundPlayer
{
    /// <summary>Seconds of a fade. Sounds are at least twice as long.</summary>
    internal float _fadeDuration = 1;

    public void Play(SoundItems soundItems) => PlayInner(soundItems).Forget();

    /// <summary>Plays the sounds only when it has started and plays nothing.</summary>
    public void TryToPlay(SoundItems soundItems)
    {
        if (IsReady && !IsPlaying)
            Play(soundItems);
    }

    /// <summary>Ends early, where it is, when the player is stopped.</summary>
    public Tween FadeStart(SoundSource audioSource, float duration, float targetVolume) =>
        audioSource.VolumeTo(targetVolume, duration).Ease(Ease.Linear).KilledBy(Stopped);

    /// <inheritdoc cref="FadeStart"/>
    public Tween FadeEnd(SoundSource audioSource, float duration, float targetVolume) => FadeStart(audioSource, duration, targetVolume);

    private async Task PlayInner(SoundItems soundItems)
    {
        if (!await GetsReady())
            return;
        Stop();
        var (sounds, stopped) = (soundItems.GetIdentifiers(), Stopped);
        for (var i = 0; i < sounds.Length; i++)
        {
            PlayingSound = sounds[i];
            if (await Borrow(sounds[i], stopped) is not { } clip)
                return;
            Source.Volume = i == 0 ? 1 : 0;
            Source.Clip = clip;
            Source.Play();
            var left = clip.Seconds - _fadeDuration;
            if (i > 0)
            {
                await FadeStart(Source, _fadeDuration, 1);
                left -= _fadeDuration;
            }
            if (i == sounds.Length - 1)
            {
                await Wait.While(() => Source.IsPlaying).Or(stopped);
            }
            else
            {
                await Wait.Seconds(left).Or(stopped);
                await FadeEnd(Source, _fadeDuration, 0);
            }
            stopped.ThrowIfCancellationRequested();
            HandBack(Source);
        }
    }
}
