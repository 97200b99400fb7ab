namespace Playhouse.Games.Boats;

/// <summary>A sound that goes on as long as it is wanted.</summary>
public sealed class SoundLoop : Component
{
    private SoundSource loopSourse = null!;

    protected override void OnWake()
    {
        loopSourse = Get<SoundSource>()!;
        (loopSourse.PlayOnEnable, loopSourse.Loops) = (false, true);
    }

    public void PlayLoopSound() => loopSourse.Play();

    public void StopLoopSound() => loopSourse.Stop();
}
