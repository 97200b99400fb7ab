namespace Playhouse.Games.Cars;

/// <summary>Particles of a wheel that are there while it moves.</summary>
public sealed class SecondaryParticleControl : Component
{
    private const float Moves = 1.5f;

    private ParticleEmitter _particles = null!;

    protected override void OnStart() => _particles = Get<ParticleEmitter>()!;

    protected override void OnFrame()
    {
        // Found anew: the wheel that was dragged onto the car gives its ornaments to the car's own.
        var speed = MathF.Abs(SceneObject.GetAbove<Body>()?.Velocity.X ?? 0);
        if (speed > Moves && !_particles.IsPlaying)
            _particles.Play();
        else if (speed < Moves && _particles.IsPlaying)
            _particles.Stop();
    }
}
