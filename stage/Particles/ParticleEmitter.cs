namespace Stage;

/// <summary>
/// Makes and draws many small pictures that live for a moment: sparkles, bubbles, smoke, snow. Sizes and speeds grow with its
/// object.
/// </summary>
[HookOrder(int.MaxValue)]
public sealed partial class ParticleEmitter : Renderer
{
    /// <summary>Each particle shows one of them.</summary>
    public IReadOnlyList<Sprite> Sprites { get; set; } = [];

    /// <summary>The most that live at the same time.</summary>
    public int MaxCount { get; set; } = 100;

    /// <summary>Particles stay where they are when the emitter moves on; otherwise they move, turn and grow along with it.</summary>
    public bool InWorld { get; set; } = true;

    // When they come.

    /// <summary>False makes no more, while the time of the effect goes on.</summary>
    public bool Emits { get; set; } = true;

    /// <summary>How many at once at the beginning, and again with each loop.</summary>
    public int Burst { get; set; }

    /// <summary>How many a second.</summary>
    public float Rate { get; set; }

    /// <summary>How many for each unit that the emitter moves in the world.</summary>
    public float RatePerUnit { get; set; }

    /// <summary>Multiplies both rates.</summary>
    public float RateFactor { get; set; } = 1;

    /// <summary>Seconds for which it makes particles.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Begins again after its duration, without end.</summary>
    public bool Loops { get; set; } = true;

    /// <summary>Seconds before the first one comes.</summary>
    public float StartDelay { get; set; }

    /// <summary>Seconds that seem to have passed when it begins, for smoke and snow that is there at once.</summary>
    public float HeadStart { get; set; }

    /// <summary>How fast its time runs.</summary>
    public float SimulationSpeed { get; set; } = 1;

    /// <summary>Begins whenever the object is activated.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Deactivates its object when the last particle is gone, those of child effects too.</summary>
    public bool DeactivatesWhenDone { get; set; }

    // How they are born.

    public EmissionShape Shape { get; set; } = new PointShape();

    /// <summary>Seconds.</summary>
    public Spread Life { get; set; } = 1;

    /// <summary>Units a second, the way that <see cref="Shape"/> says.</summary>
    public Spread Speed { get; set; }

    /// <summary>1 is as large as the picture.</summary>
    public Spread Size { get; set; } = 1;

    /// <summary>Degrees to the left.</summary>
    public Spread Turn { get; set; }

    public ColorSpread StartColor { get; set; } = Color.White;

    // How they change. Directions are those of the world, or of the emitter when particles move along with it.

    /// <summary>From birth to end, multiplied with the colour of birth, alpha included.</summary>
    public Gradient? ColorOverLife { get; set; }

    /// <summary>Multiplied with the size of birth.</summary>
    public OverLife SizeOverLife { get; set; } = 1;

    /// <summary>Degrees a second.</summary>
    public OverLife Spin { get; set; } = 0;

    /// <summary>Units a second, on top of their own way.</summary>
    public MotionOverLife Velocity { get; set; } = new();

    /// <summary>Units a second, gained each second: weight, wind.</summary>
    public MotionOverLife Force { get; set; } = new();
}
