namespace Playhouse.Games.Boats;

/// <summary>
/// Tells the boat's animator the speed, the wind and where the boat looks, by which sails swell, propellers turn and pupils move. Under way
/// it looks ahead, at rest it looks about.
/// </summary>
public sealed class BoatCourse : Component
{
    internal Animator _animator = null!;

    /// <summary>Units a second at which a sail is full.</summary>
    internal float _fullSpeed = 7.5f;

    // Numbers of the animator, from 0 to 1.
    internal const string WindParameter = "Wind";
    internal const string PaceParameter = "Pace";
    internal const string LookAcrossParameter = "LookAcross";
    internal const string LookUpParameter = "LookUp";

    /// <summary>The wind at rest.</summary>
    internal const float Breeze = 0.3f;

    /// <summary>Units a second from which on it looks ahead.</summary>
    private const float MovingSpeed = 1;

    /// <summary>Units a second at which it looks ahead as far as it can.</summary>
    private const float FullLookSpeed = 4;

    // Shares of the way to the new value that are made in a second.
    private const float SpeedEasing = 3;
    private const float LookEasing = 7;

    /// <summary>None in the harbour, where the boat rests.</summary>
    private Body? _body;

    /// <summary>0 for a slack sail, 1 for a full one.</summary>
    private float _wind = Breeze;

    /// <summary>Where the pupils are, from -1 to 1 both ways.</summary>
    private Vector2 _look;
    private Vector2 _glance;
    private float _glanceLeft;

    /// <summary>0 at rest, 1 at full speed.</summary>
    public float Pace { get; private set; }

    protected override void OnWake() => _body = Get<Body>();

    protected override void OnFrame()
    {
        var velocity = _body?.Velocity ?? Vector2.Zero;
        var speed = velocity.Length;
        Pace = Ease(Pace, speed / _fullSpeed, SpeedEasing);
        _wind = Ease(_wind, Breeze + (1 - Breeze) * velocity.X / _fullSpeed, SpeedEasing);
        var goal = speed > MovingSpeed ? Calc.ClampLength(velocity / FullLookSpeed, 1) : Glance();
        _look = Calc.Lerp(_look, goal, Clock.FrameTime * LookEasing);

        _animator.Set(PaceParameter, Pace);
        _animator.Set(WindParameter, _wind);
        _animator.Set(LookAcrossParameter, (_look.X + 1) / 2);
        _animator.Set(LookUpParameter, (_look.Y + 1) / 2);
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
