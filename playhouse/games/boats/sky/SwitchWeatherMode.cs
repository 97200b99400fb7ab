namespace Playhouse.Games.Boats;

/// <summary>Switches rain or snow on and off. At first it is off.</summary>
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
