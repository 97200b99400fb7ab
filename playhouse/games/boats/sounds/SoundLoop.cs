namespace Playhouse.Games.Boats;

/// <summary>Loops a sound between a call to start it and one to stop it.</summary>
public sealed class SoundLoop : Component
{
    private SoundSource loopSourse = null!;

    protected override void OnWake()
    {
        loopSourse = Get<SoundSource>()!;
        loopSourse.PlayOnEnable = false;
        loopSourse.Loops = true;
    }

    public void PlayLoopSound() => loopSourse.Play();

    public void StopLoopSound() => loopSourse.Stop();
}
