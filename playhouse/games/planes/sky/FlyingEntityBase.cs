using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Flies where it is told to go, and changes its speed smoothly.</summary>
public abstract class FlyingEntityBase : ResettableComponent
{
    /// <summary>How fast its speed changes, as a share a second.</summary>
    internal float _accelerationFactor = 0.5f;

    /// <summary>How fast it turns, as a share a second.</summary>
    internal float _angularVelocityFactor = 2;

    // Units a second.
    internal float _velocity = 5;
    internal float _velocityTarget = 5;

    /// <summary>The direction in which it flies.</summary>
    public Vector2 Direction { get; private protected set; }

    /// <summary>The direction to which it turns.</summary>
    public Vector2 DirectionTarget { get; set; }

    /// <summary>Its speed. Setting it changes the speed at once, and keeps it.</summary>
    public float Velocity
    {
        get => _velocity;
        set => _velocity = _velocityTarget = value;
    }

    /// <summary>The speed that it approaches.</summary>
    public float VelocityTarget { get => _velocityTarget; set => _velocityTarget = value; }

    /// <param name="way">The longer, the faster.</param>
    private protected void Move(Vector2 way)
    {
        _velocity = Calc.Lerp(_velocity, _velocityTarget, _accelerationFactor * Clock.FrameTime);
        Transform.Position += (Vector3)(way * (_velocity * Clock.FrameTime));
    }
}
