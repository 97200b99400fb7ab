namespace Stage;

// Makes particles and lets them live.
public partial class ParticleEmitter
{
    private readonly ParticlePool _pool = new();
    private readonly ParticleMotion _motion = new();

    // Where it stood when it last made some; null right after the beginning.
    private Vector3? _lastPlace;

    // Of the present loop; below 0 until the first particle may come.
    private float _time;
    private float _headStart;
    private bool _isBurstDue;

    // How much of the next particle is there already.
    private float _due;
    private int _made;

    /// <summary>How many live now.</summary>
    public int Count => _pool.Count;

    /// <summary>The living ones, the oldest first, to be read and changed in place.</summary>
    public Span<Particle> Particles => _pool.Living;

    /// <summary>Makes so many now, whether it plays or not.</summary>
    public void Emit(int count) => EmitAt(Transform.Position, count);

    /// <summary>As if it stood at this place of the world, such as that of a particle of another emitter.</summary>
    public void EmitAt(Vector3 place, int count)
    {
        _hasPlayed = true;
        for (; count > 0; count--)
            Make(place - Transform.Position, 0);
    }

    /// <summary>Where in the world one of its particles is.</summary>
    public Vector3 PlaceOf(in Particle particle) => InWorld ? particle.Position : Transform.ToWorld(particle.Position);

    private void BeginEmission()
    {
        _time = -StartDelay;
        _headStart = HeadStart;
        _isBurstDue = true;
        _lastPlace = null;
        // The first comes half a step after the beginning, so that a duration holds exactly as many as it should.
        _due = 0.5f;
    }

    private void Advance(float seconds)
    {
        if (_headStart > 0)
        {
            var steps = _headStart / HostClock.SteadyFrame;
            _headStart = 0;
            for (; steps >= 1; steps--)
                Advance(HostClock.SteadyFrame);
        }

        _motion.Follow(this, InWorld ? WorldSize : 1);
        _motion.Move(_pool.Living, seconds);
        _pool.RemoveEnded();
        if (_isEmitting)
            MakeDue(seconds);
    }

    private void MakeDue(float seconds)
    {
        var place = Transform.Position;
        var back = InWorld ? (_lastPlace ?? place) - place : Vector3.Zero;
        var way = ((_lastPlace ?? place) - place).Length;
        _lastPlace = place;
        _time += seconds;
        if (_time <= 0)
            return;

        if (_isBurstDue && Emits)
            Emit(Burst);
        _isBurstDue = false;
        MakeRow((Rate * MathF.Min(seconds, _time) + RatePerUnit * way) * RateFactor, back, seconds);

        if (_time < Duration)
            return;
        _isEmitting = _isBurstDue = Loops;
        _time = Duration > 0 ? _time % Duration : 0;
    }

    /// <summary>Spreads them evenly over the frame and over the way that the emitter went in it.</summary>
    private void MakeRow(float amount, Vector3 back, float seconds)
    {
        if (!Emits || !(amount > 0))
            return;
        var before = _due;
        _due += amount;
        var count = Math.Min((int)_due, MaxCount);
        for (var i = 1; i <= count; i++)
        {
            var ago = 1 - (i - before) / amount;
            Make(back * ago, seconds * ago);
        }
        _due %= 1;
    }

    /// <param name="shift">In the world, away from the emitter.</param>
    /// <param name="age">Seconds since its birth.</param>
    private void Make(Vector3 shift, float age)
    {
        var life = Life.Pick();
        if (life <= age || Count >= MaxCount || !Shape.Pick(Transform, out var place, out var velocity))
            return;

        velocity *= Speed.Pick();
        if (InWorld)
            (place, velocity) = (Transform.ToWorld(place) + shift, Transform.DirectionToWorld(velocity));
        else if (shift != Vector3.Zero)
            place += Transform.DirectionToLocal(shift);

        ref var particle = ref _pool.Add(new Particle
        {
            Position = place,
            Velocity = velocity,
            Color = StartColor.Pick(),
            Size = Size.Pick(),
            Angle = Turn.Pick(),
            Life = life,
            Number = ++_made,
            Lot = Chance.Share(),
        });
        if (age > 0)
            _motion.Move(ref particle, age);
    }
}
