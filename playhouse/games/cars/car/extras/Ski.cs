namespace Playhouse.Games.Cars;

/// <summary>
/// Goes along with an unseen wheel of the car, and lies as flat as the ground below that. High in the air it leans with the car.
/// </summary>
public sealed class Ski : Component
{
    internal Transform _wheel = null!;

    /// <summary>How far its origin is above the wheel's middle.</summary>
    internal float _height;

    // From the wheel's middle down.
    private const float Reach = 2.4f;

    // The share of the way to another slope that it turns in a second.
    private const float Quickness = 18;

    private readonly GroundFinder _ground = new();
    private Transform _car = null!;

    /// <summary>Its angle in the world.</summary>
    private float _slope;

    protected override void OnWake() => _car = Transform.Parent!;

    protected override void OnLateFrame()
    {
        var unit = _car.DirectionToWorld(Vector3.Up);
        var up = _ground.Find(_wheel.Position, _wheel.Position - unit * Reach)?.Normal ?? unit;
        _slope = Calc.LerpAngle(_slope, Calc.SignedAngle(Vector2.Up, up), Quickness * Clock.FrameTime);
        Transform.Rotation = Quaternion.AboutZ(_slope);
        Transform.Position = _wheel.Position + Transform.Up * (_height * unit.Length);
    }
}
