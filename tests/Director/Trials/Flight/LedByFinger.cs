using Stage;

namespace Director.Trials.Flight;

/// <summary>Flies towards the finger, or else straight on, and turns over to look where it flies.</summary>
internal sealed class LedByFinger : Component
{
    internal Transform _body = null!;
    internal float _cruise = 5;
    internal float _fastest = 16;
    internal float _lowest = -0.6f;
    internal float _highest = 16;

    private Vector3 _speed = new(5, 0);
    private Vector3 _change;
    private float _turn;
    private float _turnSpeed;

    public Vector3 Speed => _speed;

    /// <summary>1 to the right, -1 to the left.</summary>
    public int Side { get; private set; } = 1;

    protected internal override void OnFrame()
    {
        var wanted = Touches.IsDown ? TowardsFinger() : new Vector3(Side * _cruise, 0);
        _speed = Calc.Damp(_speed, wanted, ref _change, 0.5f, Clock.FrameTime);
        Transform.Position += _speed * Clock.FrameTime;

        if (MathF.Abs(_speed.X) > 1)
            Side = MathF.Sign(_speed.X);
        _turn = Calc.Damp(_turn, Side > 0 ? 0 : 180, ref _turnSpeed, 0.35f, Clock.FrameTime);
        var climb = MathF.Atan2(_speed.Y, MathF.Abs(_speed.X) + 4) * Calc.ToDegrees;
        _body.LocalRotation = Quaternion.About(Vector3.Up, _turn) * Quaternion.AboutZ(climb * 0.6f);
    }

    private Vector3 TowardsFinger()
    {
        var finger = Camera.Main!.ToWorld(Touches.Position);
        var goal = finger.WithY(Calc.Clamp(finger.Y, _lowest, _highest));
        return Calc.ClampLength((goal - Transform.Position) * 2, _fastest);
    }
}
