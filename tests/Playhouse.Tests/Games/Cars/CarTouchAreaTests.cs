using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public class CarTouchAreaTests
{
    [Theory]
    [InlineData(0, true)]
    [InlineData(5, true)]       // its driver
    [InlineData(10, false)]     // what chases it
    [InlineData(15, false)]
    public void A_finger_on_the_car_or_its_driver_touches_it(float x, bool isTouched)
    {
        using var host = new TestHost();
        var car = host.Root.Add("Car", new BoxCollider(), new Body { GravityFactor = 0 }, new CarWheel { Enabled = false });
        car.Add("Driver", at: (5, 0), new BoxCollider());
        car.Add("Owl", at: (10, 0), new BoxCollider(), new Stalker());
        host.Root.Add("Tree", at: (15, 0), new BoxCollider());
        host.Frame();
        Assert.Equal(isTouched, new CarTouchArea(car.Get<CarWheel>()!).Contains((x, 0)));
    }
}
