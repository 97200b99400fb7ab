namespace Playhouse.Games.Boats;

/// <summary>Rain or snow that begins only when it is told to.</summary>
public sealed class SwitchWeatherMode : Component
{
    private ParticleEmitter Drops => field ??= Get<ParticleEmitter>()!;

    protected override void OnStart() => Drops.Stop();

    public void SetActiveParticle(bool isActive)
    {
        if (isActive)
            Drops.Play();
        else
            Drops.Stop();
    }
}
