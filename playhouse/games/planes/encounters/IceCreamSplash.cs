namespace Playhouse.Games.Planes;

/// <summary>Ice cream that splashes to the side from which the plane has come.</summary>
public sealed class IceCreamSplash : Component
{
    internal ParticleEmitter splashLeft = null!;
    internal ParticleEmitter splashRight = null!;

    public void PlaySplashParticles()
    {
        if (PlaneData.instance?.currentPlaneBehaviour is { } plane)
            (plane.Direction.X > 0 ? splashLeft : splashRight).Play();
    }
}
