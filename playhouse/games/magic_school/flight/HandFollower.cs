using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>While the hand shows how to steer, the raccoon follows it as it would follow the child's finger.</summary>
internal sealed class HandFollower : Component
{
    private const float Eagerness = 3;

    internal HintHand _hand = null!;

    /// <summary>What the hand points at.</summary>
    internal Transform _spot = null!;

    private FlightEvents _flight = null!;
    private HeroMovementController _movement = null!;
    private bool _isStunned;

    /// <summary>The hand has led it since the last finger.</summary>
    public bool WasLed { get; private set; }

    protected override void OnStart()
    {
        _flight = FlightEvents.instance!;
        _movement = Get<HeroMovementController>()!;
        _flight.AreaTouchStart.Add(() => WasLed = false);
        _flight.HitObstacle.Add(() => _isStunned = true);
        _flight.HitObstacleCompleted.Add(() => _isStunned = false);
        _flight.GameInitialized.Add(() => _isStunned = WasLed = false);
    }

    protected override void OnFrame()
    {
        if (_hand.Alpha < 1 || Touches.Count > 0 || _movement.IsOnItsWay || _isStunned || !_flight.IsFlying)
            return;
        WasLed = true;
        var way = _spot.Position.Y - Transform.Position.Y;
        Transform.Position += new Vector3(0, way * MathF.Min(1, Clock.FrameTime * Eagerness));
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Quaternion.AboutZ(way * 8), Clock.FrameTime * Eagerness);
    }
}
