/*
 * Checks how bodies move over time: falling, being drawn between steps, being moved by code,
 * pushing, carrying and living below other bodies. Frames last 1/60 s and steps 0.02 s, so the two
 * seldom meet; a transform shows the place between steps while Body.Position belongs to the
 * solver. AddBody hangs each body below a parent of its own, which lets a test move the parent
 * too. Dispose fails a test whose host has collected errors.
 */
namespace Stage.Tests;

public sealed class BodyTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose()
    {
        string[] errors = [.. _host.Errors];
        _host.Dispose();
        Assert.Empty(errors);
    }

    [Theory]
    [InlineData("box", 0.5f)]
    [InlineData("circle", 1)]
    [InlineData("ring", 2)]
    public void What_falls_comes_to_rest_on_scenery(string shape, float height)
    {
        AddGround();
        var body = AddBody((0, 3), Shapes.Make(shape));
        _host.Play(0.2f);
        // Speed after 0.2 s is 9.81 * 0.2, about 1.96 downwards. The heights expected later are
        // half the height of each shape, as the ground's upper edge lies at 0.
        Assert.InRange(body.Velocity.Y, -2.2f, -1.7f);
        _host.Play(3);
        Assert.Equal(Vector2.Zero, body.Velocity);
        Assert.Equal(height, body.Position.Y, 0.02f);
    }

    [Fact]
    public void A_body_is_drawn_evenly_between_two_steps()
    {
        var body = AddBody((0, 0));
        body.GravityFactor = 0;
        body.Velocity = (6, 0);
        body.AngularVelocity = 60;
        _host.Play(0.5f);
        // A frame of 1/60 s has to show 6 / 60 = 0.1 of way and 60 / 60 = 1 degree of turn.
        // Without blending, some frames would show no step and stand still.
        for (var frame = 0; frame < 12; frame++)
        {
            var (x, angle) = (body.Transform.Position.X, body.Transform.Angle);
            _host.Frame();
            Assert.Equal(0.1f, body.Transform.Position.X - x, 0.001f);
            Assert.Equal(1, body.Transform.Angle - angle, 0.01f);
        }
    }

    [Theory]
    [InlineData("transform")]
    [InlineData("body")]
    [InlineData("parent")]
    public void Moved_by_code_it_is_there_at_once_and_falls_on(string how)
    {
        var body = AddBody((0, 0));
        body.Velocity = (1, 0);
        _host.Play(0.11f);
        var fallen = body.Position.Y;
        switch (how)
        {
            case "transform": body.Transform.Position = body.Transform.Position.WithX(50); break;
            case "body": body.Position = (50, fallen); break;
            // Here the parent moves by 50 and the body keeps its own way of about 0.11 on top,
            // hence the tolerance of 0.2 below.
            default: body.SceneObject.Parent!.Transform.Position = (50, 0, 0); break;
        }
        Assert.Equal(50, body.Transform.Position.X, 0.2f);
        Assert.Equal(fallen, body.Position.Y, 0.0001f);
        _host.Play(0.1f);
        Assert.Equal(50.1f, body.Position.X, 0.15f);
        // Speed has to survive the move: some 0.21 s of falling gives about 2.06, while a fall
        // begun anew would be near 1.
        Assert.InRange(body.Velocity.Y, -2.2f, -1.9f);
    }

    [Theory]
    [InlineData("force")]
    [InlineData("impulse")]
    public void Pushed_before_its_first_step_it_does_not_turn(string how)
    {
        // The collider sits 2 to the side, so the centre of mass does too. A push has to act there
        // even before the first step; at the body's origin it would set the body spinning. Both
        // cases give the same push, as 500 for one step of 0.02 s is 10.
        var body = AddBody((0, 0), new BoxCollider { Size = (1, 1), Offset = (2, 0) });
        if (how == "force")
            body.AddForce((0, 500));
        else
            body.AddImpulse((0, 10));
        _host.Play(0.1f);
        Assert.InRange(body.Velocity.Y, 7, 10);
        Assert.Equal(0, body.AngularVelocity, 0.01f);
    }

    [Fact]
    public void Nothing_pushes_a_kinematic_body_and_it_pushes_all()
    {
        var pusher = AddBody((0, 0), Shapes.Make("box"));
        var ball = AddBody((3, 0), Shapes.Make("circle"));
        AddBody((-3, 0), Shapes.Make("circle")).Velocity = (20, 0);
        (pusher.Kind, ball.GravityFactor) = (BodyKind.Kinematic, 0);
        pusher.Velocity = (2, 0);
        // The pusher's right edge goes from 1 to 3 in this second, so a ball of radius 1 ends near
        // 4 or beyond. The body that comes from the left at speed 20 must not add to the pusher's
        // way.
        _host.Play(1);
        Assert.Equal(2, pusher.Position.X, 0.05f);
        Assert.True(ball.Position.X > 3.9f);
    }

    [Fact]
    public void What_moves_in_the_steps_carries_what_stands_on_it()
    {
        var lift = AddBody((0, -0.5f), Shapes.Make("box"));
        lift.Kind = BodyKind.Kinematic;
        var ball = AddBody((0, 0.5f), new BoxCollider { Size = (1, 1) });
        lift.Transform.MoveTo((4, 3.5f), 3).InSteps().Ease(Ease.InOutSine);
        // The move takes 3 s, or 180 frames; the other ten show that both also stay together once
        // it has ended.
        for (var i = 0; i < 190; i++)
        {
            _host.Frame();
            Assert.Equal(1, ball.Position.Y - lift.Position.Y, 0.03f);
        }
        Assert.Equal(4, lift.Position.X, 0.001f);
        Assert.Equal(4, ball.Position.X, 0.2f);
    }

    [Fact]
    public void Bodies_below_a_moving_body_stay_where_the_solver_has_them_and_follow_when_code_moves_it()
    {
        var car = AddBody((0, 0));
        var wheel = car.SceneObject.Add("Wheel", (0, -1), new Body { GravityFactor = 0 }).Get<Body>()!;
        car.GravityFactor = 0;
        (car.Velocity, car.AngularVelocity) = ((3, 0), 90);
        for (var i = 0; i < 30; i++)
        {
            _host.Frame();
            // The wheel is a child of the car, yet its own body keeps it in place: the car drives
            // and turns away while the wheel's world position stays at (0, -1).
            Assert.Equal(0, Vector2.Distance((0, -1), wheel.Transform.Position), 0.001f);
        }
        (car.AngularVelocity, wheel.Velocity) = (0, (3, 0));
        _host.Play(0.1f);
        var way = wheel.Position - car.Position;
        // Setting a position in code is different from moving in a step: the children come along
        // and keep their distance.
        car.Position += (100, 0);
        Assert.Equal(0, Vector2.Distance(way, wheel.Position - car.Position), 0.01f);
    }

    [Fact]
    public void Stopped_time_and_a_scale_of_0_harm_nothing()
    {
        AddGround();
        var body = AddBody((0, 1), Shapes.Make("ring"));
        Clock.Scale = 0;
        _host.Play(0.5f);
        Assert.Equal(1, body.Position.Y);
        Clock.Scale = 1;
        // Scaled to 0, the collider has no size at all. It must come through this and grow to a
        // radius of 2 * 0.25 = 0.5, the height it rests at.
        body.Transform.Scale = new Vector3(0, 0, 0);
        body.Transform.ScaleTo(0.25f, 0.5f);
        _host.Play(2);
        Assert.Equal(0.5f, body.Position.Y, 0.02f);
    }

    [Fact]
    public void Moving_bodies_make_no_garbage()
    {
        // The check against scenery, which the solver makes on its own, does.
        var floor = AddBody((0, -0.5f), new BoxCollider { Size = (40, 1) });
        floor.Kind = BodyKind.Kinematic;
        for (var i = 0; i < 20; i++)
            AddBody((i % 5, i * 0.6f), new CircleCollider { Radius = 0.4f }).SceneObject.Add(new ConstantForce { Torque = 0.1f });
        AddBody((9, 9), new CircleCollider()).Frozen = BodyAxes.X;
        // Played before counting, so that what is made once at the start is not measured.
        _host.Play(3);
        Assert.Equal(0, Garbage.Of(() => _host.Play(0.5f)));
    }

    private void AddGround() => _host.Root.Add("Ground", (0, -0.5f), new BoxCollider { Size = (40, 1) });

    private Body AddBody(Vector2 at, params ReadOnlySpan<SceneItem> parts)
    {
        var thing = _host.Root.Add("Carrier").Add("Thing", (at.X, at.Y), parts);
        return thing.Add(new Body());
    }
}
