/*
 * Builds a car from a body, two wheel bodies and a joint for each, lets it settle on flat ground
 * and then drives it with motors. The ground runs from -30 to 267, far more than the car covers in
 * three seconds.
 */
namespace Stage.Tests;

public sealed class JointTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose()
    {
        Assert.Empty(_host.Errors);
        _host.Dispose();
    }

    [Fact]
    public void A_car_stands_on_its_wheels_and_a_negative_motor_drives_it_to_the_right()
    {
        _host.Root.Add("Ground", new EdgeCollider { Points = [.. Enumerable.Range(-10, 100).Select(i => new Vector2(i * 3, 0))] });
        var car = AddCar();
        _host.Play(2);
        Assert.Equal(1.2f, car.Position.Y, 0.25f);
        Assert.Equal(0, car.Velocity.Length, 0.01f);

        foreach (var wheel in car.SceneObject.GetAll<WheelJoint>())
            (wheel.UsesMotor, wheel.Motor) = (true, new WheelMotor(-1000, 500));
        _host.Play(3);
        // 1000 degrees a second are about 17.45 radians, which a wheel of radius 0.7 rolls off at
        // about 12.2 units a second.
        Assert.Equal(1000 * Calc.ToRadians * 0.7f, car.Velocity.X, 0.5f);
        Assert.All(car.SceneObject.GetAll<WheelJoint>(), w => Assert.Equal(0, w.Connected!.Transform.LocalPosition.X - w.Anchor.X, 0.05f));
    }

    private Body AddCar()
    {
        var car = _host.Root.Add("Car", (0, 1.2f), new Body { Mass = 20 }, new BoxCollider { Size = (4, 1) });
        foreach (var x in (ReadOnlySpan<float>)[-1.4f, 1.4f])
        {
            // The wheel's centre starts at 1.2 - 0.5 = 0.7, its own radius, so it just touches the
            // ground and the car hardly drops.
            var wheel = car.Add("Wheel", (x, -0.5f), new CircleCollider { Radius = 0.7f, Friction = 1 }).Add(new Body { Mass = 2 });
            car.Add(new WheelJoint { Connected = wheel, Suspension = new(4, 0.7f) });
        }
        return car.Get<Body>()!;
    }
}
