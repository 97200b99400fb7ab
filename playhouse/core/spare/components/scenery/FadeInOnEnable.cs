namespace Playhouse.Core;

/// <summary>A dark cloud, or a night, that comes over the scene and goes again when it is told to.</summary>
public sealed class FadeInOnEnable : Component
{
    /// <summary>Particles that leave the cloud's object as it comes, so that they don't move along with it.</summary>
    internal ParticleEmitter[] _particles = [];

    private Tween? _tween;

    public void EnableDarkCloud()
    {
        foreach (var particles in _particles)
            particles.SceneObject.SetParent(null);
        Fade(0.55f, 2);
    }

    public void DisableDarkCloud() => Fade(0, 1);

    private void Fade(float alpha, float seconds)
    {
        _tween?.Kill();
        _tween = Get<SpriteRenderer>()!.FadeTo(alpha, seconds);
    }
}
