namespace Playhouse.Games.Cars;

/// <summary>
/// A sled behind the car, whose hitch is this object's origin. It slides along the ground and hops over its bumps. As it is no body,
/// the car drives as if there were none.
/// </summary>
public sealed class Trolley : Component
{
    /// <summary>The sled, whose drawing stands on its origin.</summary>
    internal Transform _sledge = null!;

    /// <summary>Leads from the hitch to the sled.</summary>
    internal Transform _drawbar = null!;

    /// <summary>Where the drawbar holds the sled, from that one's origin.</summary>
    internal Vector2 _hold;

    // Units a second that it gains as it falls, and with which rising ground throws it up at most.
    private const float Weight = 40;
    private const float HardestThrow = 4;

    // How far it can be from its place: down in the air, and up in a loop.
    private const float Lowest = -0.7f;
    private const float Highest = 2.5f;

    // Degrees by which it tips for each unit that the hitch goes up or down. It comes level again by this share in a second.
    private const float Tipping = 18;
    private const float Leveling = 2.5f;

    // Degrees by which its end is lower than its front in the air.
    private const float Dangling = 12;

    // The share of the way to another slope that it turns in a second.
    private const float Quickness = 18;

    private readonly GroundFinder _finder = new();
    private Vector2 _place;
    private Vector2 _drawn;
    private float _ground;
    private float _height;
    private float _speed;
    private float _slope;
    private float _tilt;

    protected override void OnWake()
    {
        _place = _sledge.LocalPosition;
        _drawn = _place + _hold;
    }

    protected override void OnLateFrame()
    {
        var seconds = Clock.FrameTime;
        if (seconds <= 0)
            return;
        var (ground, height) = (_ground, _height);
        (_ground, var slope) = FindGround();
        _speed -= Weight * seconds;
        _height += _speed * seconds;
        if (_height <= _ground)
            (_height, _speed) = (_ground, Calc.Clamp((_ground - ground) / seconds, 0, HardestThrow));
        _slope = Calc.LerpAngle(_slope, slope, Quickness * seconds);
        _tilt = Calc.Lerp(_tilt + (height - _height) * Tipping, 0, Leveling * seconds);

        _sledge.LocalPosition = _place + (0, _height);
        _sledge.LocalRotation = Quaternion.AboutZ(_slope + _tilt);
        _drawbar.LocalRotation = Quaternion.AboutZ(Calc.SignedAngle(_drawn, Transform.ToLocal(_sledge.ToWorld(_hold))));
    }

    /// <summary>Puts the sled as on level ground, however it last swung.</summary>
    public void Settle() => _ground = _height = _speed = _slope = _tilt = 0;

    /// <summary>How high the ground is below the sled, and how it slopes, both seen from the car.</summary>
    private (float Height, float Slope) FindGround()
    {
        if (_finder.Find(Transform.ToWorld(_place + (0, Highest)), Transform.ToWorld(_place + (0, Lowest))) is not { } ground)
            return (Lowest, Dangling);
        return (Transform.ToLocal(ground.Point).Y - _place.Y, Calc.SignedAngle(Vector2.Up, Transform.DirectionToLocal(ground.Normal)));
    }
}
