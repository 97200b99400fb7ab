namespace Playhouse.Games.Boats;

/// <summary>
/// Tells the boat's animator how fast she goes and whither: by these numbers sails swell, propellers turn and eyes look ahead. At rest
/// she looks about.
/// </summary>
public sealed class BoatCourse : Component
{
    internal Animator _animator = null!;

    /// <summary>Units a second at which a sail is full.</summary>
    internal float _fullSpeed = 7.5f;

    /// <summary>What she feels of the wind at rest, as a share of a full sail.</summary>
    internal const float Breeze = 0.3f;

    private const float UnderWay = 1;
    private const float LooksAhead = 4;

    // How much of the way each makes in a second, about.
    private const float WindTurns = 3;
    private const float EyesTurn = 7;

    private static readonly NameId _wind = "Wind";
    private static readonly NameId _pace = "Pace";
    private static readonly NameId _lookAcross = "LookAcross";
    private static readonly NameId _lookUp = "LookUp";

    /// <summary>None in the harbour, where she rests.</summary>
    private Body? _body;
    private Vector2 _look;
    private Vector2 _glance;
    private float _glanceLeft;

    /// <summary>0 at rest, 1 at full speed.</summary>
    public float Pace { get; private set; }

    /// <summary>0 for a slack sail, 1 for a full one.</summary>
    public float Wind { get; private set; } = Breeze;

    protected override void OnWake() => _body = Get<Body>();

    protected override void OnFrame()
    {
        var velocity = _body?.Velocity ?? Vector2.Zero;
        var speed = velocity.Length;
        Pace = Ease(Pace, speed / _fullSpeed, WindTurns);
        Wind = Ease(Wind, Breeze + (1 - Breeze) * velocity.X / _fullSpeed, WindTurns);
        var goal = speed > UnderWay ? Calc.ClampLength(velocity / LooksAhead, 1) : Glance();
        _look = Calc.Lerp(_look, goal, Clock.FrameTime * EyesTurn);

        _animator.Set(_pace, Pace);
        _animator.Set(_wind, Wind);
        _animator.Set(_lookAcross, (_look.X + 1) / 2);
        _animator.Set(_lookUp, (_look.Y + 1) / 2);
    }

    private Vector2 Glance()
    {
        _glanceLeft -= Clock.FrameTime;
        if (_glanceLeft > 0)
            return _glance;
        _glanceLeft = Chance.Range(1.2f, 3.5f);
        return _glance = Chance.Half() ? Vector2.Zero : (Chance.Range(-1f, 1f), Chance.Range(-0.4f, 0.8f));
    }

    private static float Ease(float from, float to, float rate) => Calc.Lerp(from, Calc.Clamp01(to), Clock.FrameTime * rate);
}
