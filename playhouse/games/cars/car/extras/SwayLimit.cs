namespace Playhouse.Games.Cars;

/// <summary>Keeps a loose rod from tipping over: lower than its foot, the spring from the side would hold it down.</summary>
internal sealed class SwayLimit : Component
{
    /// <summary>The body on which it stands.</summary>
    internal required Body _holder;

    // In degrees to either side.
    private const float Most = 70;

    private Body _rod = null!;

    protected override void OnWake() => _rod = Get<Body>()!;

    protected override void OnStep()
    {
        var lean = Calc.AngleBetween(_holder.Angle, _rod.Angle);
        if (!_rod.Enabled || MathF.Abs(lean) <= Most)
            return;
        _rod.Angle = _holder.Angle + MathF.CopySign(Most, lean);
        _rod.AngularVelocity = _holder.AngularVelocity;
    }
}
