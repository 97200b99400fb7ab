/*
 * Checks the joints between bodies: wheels, springs, hinges, fixed joints and joints that pull to
 * a target. Add makes a single box with a body, and AddCar a car whose two wheels are child
 * objects with bodies of their own, each held by a WheelJoint on the car. The tests let things
 * settle with Play before they measure or change them. Dispose fails a test whose host has
 * collected errors.
 */
namespace Stage.Tests;

public sealed class JointTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose()
    {
        string[] errors = [.. _host.Errors];
        _host.Dispose();
        Assert.Empty(errors);
    }

    [Fact]
    public void A_car_stands_on_its_wheels_and_a_negative_motor_drives_it_to_the_right()
    {
        // The points run from -30 to 267, more than enough for 3 s at about 12 units per second.
        _host.Root.Add("Ground", new EdgeCollider { Points = [.. Enumerable.Range(-10, 100).Select(i => new Vector2(i * 3, 0))] });
        var car = AddCar();
        _host.Play(2);
        Assert.Equal(1.2f, car.Position.Y, 0.25f);
        Assert.Equal(0, car.Velocity.Length, 0.01f);

        foreach (var wheel in car.SceneObject.GetAll<WheelJoint>())
            (wheel.UsesMotor, wheel.Motor) = (true, new WheelMotor(-1000, 500));
        _host.Play(3);
        // A wheel that rolls without slipping moves at its turning speed times its radius: 1000
        // degrees are 17.45 radians, times 0.7 gives about 12.2. Negative turns are clockwise,
        // which rolls to the right.
        Assert.Equal(1000 * Calc.ToRadians * 0.7f, car.Velocity.X, 0.5f);
        // AddCar sets no anchor, so the joint has to take it from where the wheel stands. The
        // wheel may move up and down on its spring but not along the car.
        Assert.All(car.SceneObject.GetAll<WheelJoint>(), w => Assert.Equal(0, w.Connected!.Transform.LocalPosition.X - w.Anchor.X, 0.05f));
    }

    [Fact]
    public void A_spring_swings_about_its_length_at_its_frequency()
    {
        var body = Add((0, -3), gravity: 0);
        // With no connected body, the far end is a fixed point of the world. The body starts 1
        // beyond the length of 2 and one swing takes 1 / 0.5 = 2 s, so it is at -1 after half of
        // it and back near -3 after the whole.
        body.SceneObject.Add(new SpringJoint { ConnectedAnchor = (0, 0), Distance = 2, Frequency = 0.5f });
        _host.Play(1);
        Assert.Equal(-1, body.Position.Y, 0.1f);
        _host.Play(1);
        Assert.Equal(-3, body.Position.Y, 0.25f);
    }

    [Fact]
    public void A_hinge_lets_a_sign_swing_and_a_fixed_joint_holds_things_as_they_stand()
    {
        var sign = Add((1, 0), gravity: 1);
        // The anchor is in the sign's own space, which puts the pivot at the world's origin and
        // keeps the sign at a distance of 1 from it.
        sign.SceneObject.Add(new HingeJoint { Anchor = (-1, 0) });
        var sticker = Add((2, 0.5f), gravity: 1);
        sticker.SceneObject.Add(new FixedJoint { Connected = sign });
        _host.Play(0.6f);
        Assert.InRange(sign.Angle, -130, -40);
        Assert.Equal(1, sign.Position.Length, 0.02f);
        Assert.Equal(sign.Angle, sticker.Angle, 1f);
        Assert.Equal(new Vector2(1, 0.5f).Length, Vector2.Distance(sign.Position, sticker.Position), 0.02f);

        // Switching the joint off has to free the sticker at once; a free fall of one second
        // covers about 4.9.
        sticker.Get<FixedJoint>()!.Enabled = false;
        _host.Play(1);
        Assert.True(sticker.Position.Y < -4);
    }

    [Fact]
    public void A_target_joint_draws_its_body_to_a_point_with_no_more_than_its_force()
    {
        var boat = Add((0, 0), gravity: 1);
        boat.Mass = 10;
        var pull = boat.SceneObject.Add(new TargetJoint { Frequency = 2, MaxForce = 50, Enabled = false });
        Assert.Equal(Vector2.Zero, pull.Target);
        pull.Enabled = true;
        _host.Play(0.5f);
        // The weight is 10 * 9.81 = 98.1, so a pull of at most 50 cannot hold the boat. It sinks
        // with (98.1 - 50) / 10 = 4.8 per second squared, about 0.6 in half a second.
        Assert.True(boat.Position.Y < -0.5f);
        Assert.Equal(50, pull.ReactionForce.Length, 1);

        (pull.MaxForce, pull.Target) = (1000, (5, 2));
        _host.Play(3);
        Assert.Equal(5, boat.Position.X, 0.05f);
        // With force to spare, the joint carries exactly the weight once the boat is at rest.
        Assert.Equal(10 * 9.81f, pull.ReactionForce.Y, 2);
    }

    [Theory]
    [InlineData("deactivated")]
    [InlineData("destroyed")]
    [InlineData("static")]
    [InlineData("car switched off")]
    public void Wheels_may_go_and_come_back(string how)
    {
        _host.Root.Add("Ground", new EdgeCollider { Points = [(-50, 0), (50, 0)] });
        var car = AddCar();
        _host.Play(1);
        var height = car.Position.Y;
        var wheel = car.Get<WheelJoint>()!.Connected!;
        switch (how)
        {
            case "deactivated": car.SceneObject.Active = false; break;
            case "destroyed": wheel.SceneObject.Destroy(); break;
            case "car switched off": car.Enabled = false; break;
            default: (car.Kind, wheel.Kind) = (BodyKind.Static, BodyKind.Static); break;
        }
        _host.Play(1);
        (car.SceneObject.Active, car.Enabled) = (true, true);
        (car.Kind, wheel.Kind) = (BodyKind.Dynamic, BodyKind.Dynamic);
        _host.Play(2);
        // A destroyed wheel does not return, so that car sags on one side, while the others stand
        // as high as before.
        Assert.Equal(how == "destroyed", car.Position.Y < height - 0.1f);
    }

    [Fact]
    public void A_copied_car_drives_on_wheels_of_its_own()
    {
        _host.Root.Add("Ground", new EdgeCollider { Points = [(-50, 0), (50, 0)] });
        var car = AddCar();
        _host.Play(1);
        var copy = car.SceneObject.Copy();
        copy.Transform.Position += (10, 0, 0);
        _host.Play(2);
        // Were the copy's joints still tied to the first car's wheels, these would drag the copy
        // back and neither height nor distance would hold.
        Assert.Equal(car.Position.Y, copy.Get<Body>()!.Position.Y, 0.02f);
        Assert.Equal(10, copy.Get<Body>()!.Position.X - car.Position.X, 0.1f);
    }

    [Fact]
    public void A_car_that_hops_and_breathes_in_its_pictures_stands_on_its_wheels_all_the_same()
    {
        _host.Root.Add("Ground", new EdgeCollider { Points = [(-50, 0), (50, 0)] });
        var car = AddCar();
        car.SceneObject.Add("body");
        _host.Play(3);
        var height = car.Position.Y;
        var wheel = car.Get<WheelJoint>()!.Connected!;
        var hops = car.SceneObject.Add(new ClipPlayer());
        hops.Play(Movements.Hop);
        var isSeen = false;
        for (var frame = 0; frame < 40; frame++)
        {
            _host.Frame();
            // The clip moves what is drawn, so the wheel's transform rises above 0.8, while the
            // place the solver knows stays at 0.7. Being moved like this must not even wake the
            // wheel.
            isSeen |= wheel.Transform.Position.Y > 0.8f;
            Assert.Equal(0.7f, wheel.Position.Y, 0.02f);
            Assert.Equal(height, car.Position.Y, 0.001f);
        }
        Assert.True(isSeen);
        Assert.False(wheel.Solver.Awake);
    }

    private Body Add(Vector2 at, float gravity) =>
        _host.Root.Add("Thing", (at.X, at.Y), new BoxCollider { Size = (1, 1) }, new Body { GravityFactor = gravity }).Get<Body>()!;

    private Body AddCar()
    {
        // At a height of 1.2, with wheels 0.5 lower and a radius of 0.7, the car starts with its
        // wheels just touching the ground at 0.
        var car = _host.Root.Add("Car", (0, 1.2f), new Body { Mass = 20 }, new BoxCollider { Size = (4, 1) });
        foreach (var x in (ReadOnlySpan<float>)[-1.4f, 1.4f])
        {
            var wheel = car.Add("Wheel", (x, -0.5f), new CircleCollider { Radius = 0.7f, Friction = 1 }).Add(new Body { Mass = 2 });
            car.Add(new WheelJoint { Connected = wheel, Suspension = new(4, 0.7f) });
        }
        return car.Get<Body>()!;
    }
}
