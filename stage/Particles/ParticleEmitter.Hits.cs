namespace Stage;

// What particles hit.
public partial class ParticleEmitter
{
    /// <summary>
    /// A particle ends on the first collider of these layers that its middle touches, and each <see cref="IParticleHit"/> beside the
    /// emitter is told. A mask, see <see cref="ObjectLayers.Mask"/>; 0 lets them pass through everything.
    /// </summary>
    public int HitLayers { get; set; }

    /// <summary>In a long frame step by step, or quick particles would pass what they should hit.</summary>
    private void MoveAndHit(float seconds)
    {
        var steps = MathF.Max(1, MathF.Round(seconds / HostClock.SteadyFrame));
        for (var i = 0; i < steps; i++)
        {
            _motion.Move(_pool.Living, seconds / steps);
            HitColliders();
        }
    }

    private void HitColliders()
    {
        // Whoever is told may take particles away or make more.
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref Particles[i];
            if (particle.Age >= particle.Life || ColliderQuery.Topmost(PlaceOf(particle), HitLayers) is not { } hit)
                continue;
            particle.Age = particle.Life;
            Handlers.Tell<IParticleHit, Collider>(
                SceneObject.Host, SceneObject, hit, static (hearer, other) => hearer.OnParticleHit(other), Search.All);
        }
    }
}
