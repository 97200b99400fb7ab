namespace Playhouse.Games.Cars;

// Keeps the car from tipping over. Leans are measured as the sine of half the angle.
public sealed partial class CarWheel
{
    private const float FreeLean = 0.2f;
    private const float MaxLean = 0.5f;
    private const float MaxPushedLean = 0.4f;
    private const float Righting = -10;

    private void UpdateCarRotation()
    {
        var lean = MathF.Sin(rb2d.Angle * Calc.ToRadians / 2);
        var isPushed = lean > FreeLean || (lean < -FreeLean && !CheckWheelOnRoad());
        if (isPushed)
            rb2d.AddTorqueImpulse(Righting * lean);
        var most = isPushed ? MaxPushedLean : MaxLean;
        if (MathF.Abs(lean) <= most)
            return;
        rb2d.Angle = MathF.CopySign(MathF.Asin(most) * 2 * Calc.ToDegrees, lean);
        if (rb2d.AngularVelocity * lean > 0)
            rb2d.AngularVelocity = 0;
    }
}
