/*
 * Checks in a single call how TippingGuard turns back a car that leans too far, with other limits
 * on the road than in the air.
 */
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public class TippingGuardTests
{
    [Theory]
    [InlineData(20, false, false, 20)]
    [InlineData(30, true, true, 30)]            // the nose is up
    [InlineData(80, true, true, 47.2f)]
    [InlineData(-50, true, false, -50)]         // downhill
    [InlineData(-80, true, false, -60)]
    [InlineData(-50, false, true, -47.2f)]      // off a ramp
    public void A_car_that_leans_too_far_is_pushed_back_and_held(float angle, bool isOnRoad, bool isPushed, float held)
    {
        using var host = new TestHost();
        var car = host.Root.Add("Car", new BoxCollider(), new Body { GravityFactor = 0 }).Get<Body>()!;
        host.Frame();
        car.Angle = angle;
        TippingGuard.KeepUpright(car, isOnRoad);
        Assert.Equal(held, car.Angle, 0.1f);
        // Pushed back means that spin and angle have opposite signs: at 30 degrees a negative spin
        // makes the product negative.
        Assert.Equal(isPushed, car.AngularVelocity * angle < 0);
    }
}
