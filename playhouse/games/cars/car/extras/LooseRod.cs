namespace Playhouse.Games.Cars;

/// <summary>
/// A rod on a spring, which swings when it is touched. It never tips over: below its foot, the spring would hold it down.
/// </summary>
internal sealed class LooseRod : Component
{
    /// <summary>The body on which it stands.</summary>
    internal required Body _holder;

    // In degrees to either side.
    private const float Most = 70;

    // Degrees a second that a touch gives it, and degrees by which it swings while it rests.
    private const float Push = 400;
    private const float Swing = 18;

    private Body _rod = null!;
    private Tween? _swing;

    protected override void OnWake() => _rod = Get<Body>()!;

    protected override void OnStep()
    {
        var lean = Calc.AngleBetween(_holder.Angle, _rod.Angle);
        if (!_rod.Enabled || MathF.Abs(lean) <= Most)
            return;
        _rod.Angle = _holder.Angle + MathF.CopySign(Most, lean);
        _rod.AngularVelocity = _holder.AngularVelocity;
    }

    public void Sway()
    {
        _swing?.Finish();
        if (_rod.Enabled)
            _rod.AngularVelocity += Push;
        else
            _swing = Transform.PunchTurn(Swing, seconds: 1.2f, swings: 3);
    }
}
