/*
 * Works in one pass: a lean past the free range gets a torque impulse against it, and an angle
 * past the hard limit is cut back at once.
 */
namespace Playhouse.Games.Cars;

/// <summary>Keeps a car from tipping over. Leans are measured as the sine of half the angle.</summary>
internal static class TippingGuard
{
    private const float FreeLean = 0.2f;
    private const float MaxLean = 0.5f;
    private const float MaxPushedLean = 0.4f;
    private const float Righting = -10;

    public static void KeepUpright(Body car, bool isOnRoad)
    {
        var lean = MathF.Sin(car.Angle * Calc.ToRadians / 2);
        // A negative lean is pushed in the air only; on the road it may reach the wider limit.
        var isPushed = lean > FreeLean || (lean < -FreeLean && !isOnRoad);
        if (isPushed)
            car.AddTorqueImpulse(Righting * lean);
        var most = isPushed ? MaxPushedLean : MaxLean;
        if (MathF.Abs(lean) <= most)
            return;
        // Undoes the sine: 0.5 gives 60 degrees, 0.4 about 47.
        car.Angle = MathF.CopySign(MathF.Asin(most) * 2 * Calc.ToDegrees, lean);
        if (car.AngularVelocity * lean > 0)
            car.AngularVelocity = 0;
    }
}
