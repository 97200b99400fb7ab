using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The sounds that belong to no single thing: the tune, the ending, a miss.</summary>
internal sealed class SizesSoundsController : SoleComponent<SizesSoundsController>
{
    internal SoundSource music = null!;
    internal SoundSource final = null!;
    internal SoundSource wrong = null!;

    private const float MusicVolume = 0.85f;
    private const float MusicFade = 0.3f;
    private const float FinalFade = 0.5f;

    protected override void OnWake() => Publish();

    /// <summary>Plays a tune. If it plays already, it goes on; another one fades out first.</summary>
    public void PlayMusic(SoundClip clip)
    {
        if (music.Clip == clip)
            return;
        Tweens.Kill(music);
        if (music.Clip == null)
            FadeIn(clip);
        else
            music.VolumeTo(0, MusicFade).OnDone(() => FadeIn(clip));
    }

    public void PlayFinalSound(SoundClip clip)
    {
        Tweens.Kill(final);
        (final.Volume, final.Clip) = (1, clip);
        final.Play();
    }

    public void StopFinalSound() => final.VolumeTo(0, FinalFade).OnDone(final.Stop);

    public void PlayWrongSound() => wrong.Play();

    private void FadeIn(SoundClip clip)
    {
        (music.Volume, music.Clip) = (0, clip);
        music.Play();
        music.VolumeTo(MusicVolume, MusicFade);
    }
}
