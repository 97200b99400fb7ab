using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The music, and an animal's call now and then.</summary>
internal sealed class AnimalsSoundController : SoleComponent<AnimalsSoundController>
{
    internal SoundSource randomSourcePlay = null!;
    internal SoundSource music = null!;

    private const float SoundFadeEnableValue = 1;
    private const float SoundRepeatDuration = 8;
    private const float SoundFadeDuration = 0.3f;

    private Tween? _fade;
    private Tween? _nextCall;

    /// <summary>The calls to choose from.</summary>
    public List<SoundClip> audioSources { get; } = [];

    protected override void OnWake() => Publish();

    /// <summary>Starts a tune from its beginning, even if it plays already.</summary>
    public void PlayMusic(SoundClip clip)
    {
        _fade?.Kill();
        if (music.Clip == null)
            FadeIn(clip);
        else
            _fade = music.VolumeTo(0, SoundFadeDuration).OnDone(() => FadeIn(clip));
    }

    /// <summary>Starts the calls, one every few seconds without end.</summary>
    public void PlaySoundWithDelay()
    {
        _nextCall?.Kill();
        _nextCall = Tweens.Call(SoundRepeatDuration, PlayRandomSound).InRealTime().BoundTo(this);
    }

    private void FadeIn(SoundClip clip)
    {
        music.Stop();
        (music.Clip, music.Volume) = (clip, 0);
        music.Play();
        _fade = music.VolumeTo(SoundFadeEnableValue, SoundFadeDuration);
    }

    private void PlayRandomSound()
    {
        if (audioSources.Count > 0)
        {
            randomSourcePlay.Clip = Chance.Pick(audioSources);
            randomSourcePlay.Play();
        }
        PlaySoundWithDelay();
    }
}
