/*
 * Plays or stops its emitter each frame by the sideways speed of the body above it, above 1.5
 * either way; without a body the speed counts as 0.
 */
namespace Playhouse.Games.Cars;

/// <summary>Particles of a wheel that come while it moves.</summary>
public sealed class SecondaryParticleControl : Component
{
    private const float Moves = 1.5f;

    private ParticleEmitter _particles = null!;
    private Body? _wheel;

    protected override void OnStart() => (_particles, _wheel) = (Get<ParticleEmitter>()!, SceneObject.GetAbove<Body>());

    protected override void OnFrame()
    {
        if (MathF.Abs(_wheel?.Velocity.X ?? 0) > Moves)
            _particles.Play();
        else
            _particles.Stop();
    }
}
