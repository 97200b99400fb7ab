using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>
/// Tells the boat's animator the speed, the wind and where the boat looks, by which sails swell, propellers turn and pupils move. Under way
/// it looks ahead, at rest it looks about.
/// </summary>
public sealed class BoatAnimatorSync : Component
{
    internal Animator _animator = null!;

    /// <summary>Units a second at which a sail is full.</summary>
    internal float _fullSpeed = 7.5f;

    // Numbers of the animator, from 0 to 1.
    internal const string WindParameter = "Wind";
    internal const string PaceParameter = "Pace";

    /// <summary>The wind at rest.</summary>
    internal const float Breeze = 0.3f;

    /// <summary>Units a second from which on it looks ahead.</summary>
    private const float MovingSpeed = 1;

    /// <summary>Units a second at which it looks ahead as far as it can.</summary>
    private const float FullLookSpeed = 4;

    /// <summary>The share of the way to the new value that is made in a second.</summary>
    private const float SpeedEasing = 3;

    private readonly PupilAnimator _pupilAnimator = new();

    /// <summary>None in the harbor, where the boat rests.</summary>
    private Body? _body;

    /// <summary>0 for a slack sail, 1 for a full one.</summary>
    private float _wind = Breeze;

    /// <summary>0 at rest, 1 at full speed.</summary>
    public float Pace { get; private set; }

    protected override void OnWake() => _body = Get<Body>();

    protected override void OnFrame()
    {
        var velocity = _body?.Velocity ?? Vector2.Zero;
        var speed = velocity.Length;
        Pace = Ease(Pace, speed / _fullSpeed, SpeedEasing);
        _wind = Ease(_wind, Breeze + (1 - Breeze) * velocity.X / _fullSpeed, SpeedEasing);

        _animator.Set(PaceParameter, Pace);
        _animator.Set(WindParameter, _wind);
        _pupilAnimator.Look(_animator, speed > MovingSpeed ? velocity / FullLookSpeed : null);
    }

    private static float Ease(float from, float to, float rate) => Calc.Lerp(from, Calc.Clamp01(to), Clock.FrameTime * rate);
}
