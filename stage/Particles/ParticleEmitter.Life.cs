namespace Stage;

// How particles live. Directions are those of the world, or the emitter's own when its particles move along with it.
public partial class ParticleEmitter
{
    private readonly ParticlePool _pool = new();
    private readonly ParticleMotion _motion = new();
    private float _headStart;

    /// <summary>Seconds that seem to have passed when it begins, for smoke and snow that is there at once.</summary>
    public float PrewarmTime { get; set; }

    /// <summary>Colors from birth to end, multiplied with the color of birth, alpha included.</summary>
    public Gradient? ColorOverLife { get; set; }

    /// <summary>Multiplied with the size of birth.</summary>
    public OverLife SizeOverLife { get; set; } = 1;

    /// <summary>How fast a particle turns, in degrees a second.</summary>
    public OverLife Spin { get; set; } = 0;

    /// <summary>A speed on top of a particle's own, in units a second.</summary>
    public MotionOverLife Velocity { get; set; } = new();

    /// <summary>The speed that a particle gains in each second, as by weight or wind.</summary>
    public MotionOverLife Force { get; set; } = new();

    /// <summary>How many live now.</summary>
    public int Count => _pool.Count;

    /// <summary>The living ones, the oldest first, to be read and changed in place.</summary>
    public Span<Particle> Particles => _pool.Living;

    /// <summary>How long one of its units is where its particles live.</summary>
    private float UnitSize => InWorld && GrowsWithObject ? Transform.World.YAxis.Length : 1;

    /// <summary>Where in the world one of its particles is.</summary>
    public Vector3 PlaceOf(in Particle particle) => InWorld ? particle.Position : Transform.ToWorld(particle.Position);

    private void Advance(float seconds)
    {
        // Not before the first frame, when its object has come to its place.
        var steps = (int)(_headStart / HostClock.SteadyFrame);
        _headStart = 0;
        for (; steps > 0; steps--)
            Advance(HostClock.SteadyFrame);

        _motion.Follow(this, UnitSize);
        if (HitLayers == 0)
            _motion.Move(_pool.Living, seconds);
        else
            MoveAndHit(seconds);
        _pool.RemoveEnded();
        if (_isEmitting)
            MakeDue(seconds);
    }
}
