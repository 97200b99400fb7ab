namespace Stage;

// How particles are born.
public partial class ParticleEmitter
{
    private int _made;

    /// <summary>The most that live at the same time.</summary>
    public int MaxCount { get; set; } = 100;

    /// <summary>
    /// Particles stay where they are when the emitter moves on; otherwise they move, turn and grow along with it. A change takes
    /// away those that live.
    /// </summary>
    public bool InWorld
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            _pool.Clear();
        }
    } = true;

    /// <summary>False for particles whose sizes and speeds stay the same when the object grows: only their shape grows then.</summary>
    public bool GrowsWithObject { get; set; } = true;

    public EmissionShape Shape { get; set; } = new PointShape();

    /// <summary>How many seconds a particle lives.</summary>
    public RandomRange Life { get; set; } = 1;

    /// <summary>The speed of birth in units a second, the way that <see cref="Shape"/> says.</summary>
    public RandomRange Speed { get; set; }

    /// <summary>The size of birth; 1 is as large as the picture.</summary>
    public RandomRange Size { get; set; } = 1;

    /// <summary>The angle of birth, in degrees to the left.</summary>
    public RandomRange Turn { get; set; }

    public RandomColor StartColor { get; set; } = Color.White;

    /// <param name="shift">In the world, away from the emitter.</param>
    /// <param name="age">Seconds since its birth.</param>
    private void Make(Vector3 shift, float age)
    {
        var life = Life.Pick();
        if (life <= age || Count >= MaxCount || !Shape.Pick(Transform, out var place, out var velocity))
            return;

        velocity *= Speed.Pick();
        if (InWorld)
            (place, velocity) = (Transform.ToWorld(place) + shift, WayToWorld(velocity));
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
            Seed = Chance.Share(),
        });
        if (age > 0)
            _motion.Move(ref particle, age);
    }

    private Vector3 WayToWorld(Vector3 way) => GrowsWithObject ? Transform.DirectionToWorld(way) : Transform.Rotation * way;
}
