using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The evening's tune and the lullaby, each of which fades into the other, and the sounds of blanket and lamp.</summary>
internal sealed class LullabySoundsController : SoleComponent<LullabySoundsController>
{
    // These two play whenever they are switched on.
    internal SoundSource mainSound = null!;
    internal SoundSource sleepSound = null!;
    internal SoundSource lampSound = null!;
    internal SoundSource takeCover = null!;

    protected override void OnWake() => Publish();

    public void PlayMainSound() => ChangeTune(from: sleepSound, to: mainSound);

    public void PlaySleepSound(SoundClip clip)
    {
        sleepSound.Clip = clip;
        ChangeTune(from: mainSound, to: sleepSound);
    }

    public void PlayCover() => takeCover.Play();

    public void PlayLampPress() => lampSound.Play();

    private static void ChangeTune(SoundSource from, SoundSource to)
    {
        Tweens.Kill(from);
        Tweens.Kill(to);
        to.Enabled = true;
        to.VolumeTo(1, 1);
        from.VolumeTo(0, 0.5f).OnDone(() => from.Enabled = false);
    }
}
