/*
 * Steps particles forward in place by reading three tables at each one's share of life and seed,
 * which Follow must first set up along with the scale.
 */
namespace Stage;

/// <summary>Moves and turns particles, as an emitter's settings over life say.</summary>
internal sealed class ParticleMotion
{
    private readonly MotionTable _velocity = new(11.3f);
    private readonly MotionTable _force = new(29.7f);
    private readonly LifeTable _spin = new(53.9f);
    private float _scale;

    /// <param name="scale">How long one of the emitter's units is where its particles live.</param>
    public void Follow(ParticleEmitter emitter, float scale)
    {
        _velocity.Follow(emitter.Velocity);
        _force.Follow(emitter.Force);
        _spin.Follow(emitter.Spin);
        _scale = scale;
    }

    public void Move(Span<Particle> particles, float seconds)
    {
        foreach (ref var particle in particles)
            Move(ref particle, seconds);
    }

    public void Move(ref Particle particle, float seconds)
    {
        particle.Age += seconds;
        var share = particle.Share;
        // Force changes the kept velocity before the position uses it, so it already counts in
        // this step.
        if (!_force.IsNothing)
            particle.Velocity += _force.At(share, particle.Seed) * (_scale * seconds);
        particle.Position += particle.Velocity * seconds;
        // This velocity shifts only the position and isn't kept: 2 at scale 0.5 over 0.1 seconds
        // adds 0.1.
        if (!_velocity.IsNothing)
            particle.Position += _velocity.At(share, particle.Seed) * (_scale * seconds);
        if (!_spin.IsNothing)
            particle.Angle += _spin.At(share, particle.Seed) * seconds;
    }
}
