namespace Playhouse.Games.Cooking;

/// <summary>
/// Pulls a body after something, so that whatever is tied to it sways. However wildly it is led, it starts and brakes no harder than
/// that can bear.
/// </summary>
internal sealed class Leash : Component
{
    internal TargetJoint _joint = null!;
    internal Transform _hand = null!;

    /// <summary>Greatest change of its speed, in units a second for each second.</summary>
    internal float _acceleration = 150;

    /// <summary>Seconds by which the body trails behind.</summary>
    private const float Lag = 0.05f;

    private Vector2 _place;
    private Vector2 _velocity;

    protected override void OnWake() => _place = _hand.Position;

    protected override void OnStep()
    {
        var way = (Vector2)_hand.Position - _place;
        var change = way.Normalized * SpeedFor(way.Length) - _velocity;
        var most = _acceleration * HostClock.StepTime;
        _velocity += change.Length > most ? change.Normalized * most : change;
        _joint.Target = _place += _velocity * HostClock.StepTime;
    }

    /// <summary>The greatest speed from which it can still stop within a distance.</summary>
    private float SpeedFor(float distance)
    {
        var near = _acceleration * Lag * Lag;
        return distance < near ? distance / Lag : MathF.Sqrt(2 * _acceleration * (distance - near / 2));
    }
}
