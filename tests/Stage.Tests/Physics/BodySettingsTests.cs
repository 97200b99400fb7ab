/*
 * Checks the settings of a single Body by playing short stretches of time and comparing its speed,
 * place and angle with values worked out by hand. Most tests go through Add, which puts a shape
 * and a body on one object below the host's root, then call Play to let the solver step. A step
 * lasts 0.02 s, which the expected numbers for forces rest on. Errors the host collected fail a
 * test at its end.
 */
namespace Stage.Tests;

public sealed class BodySettingsTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose()
    {
        // The errors are copied while the host still lives and asserted after it is disposed, so a
        // failure here cannot leave a host behind for the next test.
        string[] errors = [.. _host.Errors];
        _host.Dispose();
        Assert.Empty(errors);
    }

    [Fact]
    public void A_force_acts_for_one_step_and_an_impulse_at_once()
    {
        var car = Add(new Body { Mass = 20, GravityFactor = 0 }, Shapes.Make("box"));
        // A force counts for one step only: 20000 / 20 * 0.02 s = 20, however long Play runs. The
        // impulse needs no step: -200 / 20 takes 10 off at once and 40 / 20 adds 2 upwards.
        car.AddForce((20000, 0));
        _host.Play(0.5f);
        Assert.Equal(20, car.Velocity.X, 0.01f);
        car.AddImpulse((-200, 40));
        Assert.Equal(10, car.Velocity.X, 0.01f);
        Assert.Equal(2, car.Velocity.Y, 0.01f);

        // Turned by 90 degrees, the body's own X axis points up, so 2000 / 20 * 0.02 = 2 is added
        // to the 2 it already has in Y.
        car.Angle = 90;
        car.AddRelativeForce((2000, 0));
        _host.Play(0.1f);
        Assert.Equal(4, car.Velocity.Y, 0.01f);
    }

    /// <summary>
    /// The box is 2 by 1, so its inertia is mass * (2² + 1²) / 12, about 8.33 for a mass of 20.
    /// Moving the centre of mass aside by 1 adds mass * 1² = 20. An impulse of 3 then gives 3 /
    /// 8.33 = 0.36 radians, or about 20.6 degrees, per second.
    /// </summary>
    [Theory]
    [InlineData("even shape", 20 * 5 / 12f)]
    [InlineData("stated", 2)]
    [InlineData("middle aside", 20 * 5 / 12f + 20)]
    public void A_blow_turns_a_body_by_its_inertia_already_before_its_first_step(string how, float inertia)
    {
        var body = Add(new Body { Mass = 20, GravityFactor = 0 }, Shapes.Make("box"));
        if (how == "stated")
            body.Inertia = 2;
        if (how == "middle aside")
            body.CenterOfMass = (1, 0);
        Assert.Equal(inertia, body.Inertia, 0.01f);
        body.AddTorqueImpulse(3);
        Assert.Equal(3 / inertia * Calc.ToDegrees, body.AngularVelocity, 0.1f);
        _host.Play(0.1f);
        Assert.Equal(3 / inertia * Calc.ToDegrees, body.AngularVelocity, 0.1f);
    }

    /// <summary>
    /// After one second at speed (1, 1) and 90 degrees per second, a free axis reads 1 or 90 and a
    /// frozen one stays at 0.
    /// </summary>
    [Theory]
    [InlineData(BodyAxes.X, 0, 1, 90)]
    [InlineData(BodyAxes.Y, 1, 0, 90)]
    [InlineData(BodyAxes.X | BodyAxes.Y, 0, 0, 90)]
    [InlineData(BodyAxes.Rotation, 1, 1, 0)]
    public void Frozen_axes_stay(BodyAxes frozen, float x, float y, float angle)
    {
        var body = Add(new Body { GravityFactor = 0, Frozen = frozen }, Shapes.Make("box"));
        (body.Velocity, body.AngularVelocity) = ((1, 1), 90);
        _host.Play(1);
        Assert.Equal(x, body.Position.X, 0.05f);
        Assert.Equal(y, body.Position.Y, 0.05f);
        Assert.Equal(angle, body.Angle, 2.5f);
    }

    [Theory]
    [InlineData(1, 0, -9.81f)]
    [InlineData(0, 0, 0)]
    [InlineData(-0.5f, 0, 4.905f)]
    [InlineData(1, 1000, 0)]
    public void Gravity_and_drag_have_their_factors(float gravity, float drag, float speed)
    {
        var body = Add(new Body { GravityFactor = gravity, Drag = drag, Mass = 3 }, Shapes.Make("circle"));
        _host.Play(1);
        Assert.Equal(speed, body.Velocity.Y, 0.2f);
    }

    /// <summary>
    /// Gravity has to act at the centre of mass. Were it to pull at the body's origin, 0.4 to the
    /// side, the fall would start a turn.
    /// </summary>
    [Fact]
    public void A_weight_of_its_own_turns_no_falling_body()
    {
        var body = Add(new Body { GravityFactor = 2, CenterOfMass = (0.4f, 0) }, Shapes.Make("box"));
        _host.Play(1);
        Assert.Equal(0, body.AngularVelocity, 0.01f);
    }

    [Fact]
    public void A_kind_switched_at_run_time_counts_at_once()
    {
        var body = Add(new Body { Kind = BodyKind.Static, Mass = 5 }, Shapes.Make("circle"));
        _host.Play(0.5f);
        Assert.Equal(Vector2.Zero, body.Position);
        body.Kind = BodyKind.Dynamic;
        body.Velocity = (1, 0);
        _host.Play(0.5f);
        Assert.Equal(0.5f, body.Position.X, 0.03f);
        // Half a second of falling from rest covers 9.81 * 0.5² / 2, about 1.23. Time spent as a
        // static body must not count towards it.
        Assert.InRange(body.Position.Y, -1.4f, -1.1f);
        body.Kind = BodyKind.Kinematic;
        var speed = body.Velocity;
        _host.Play(0.5f);
        Assert.Equal(speed, body.Velocity);
    }

    [Fact]
    public void A_copy_has_the_settings_and_stands_still()
    {
        var body = Add(new Body { Mass = 7, Kind = BodyKind.Kinematic, Frozen = BodyAxes.X, CenterOfMass = (0, -1), Inertia = 3 },
            Shapes.Make("box"));
        body.Velocity = (0, 5);
        _host.Play(0.5f);
        var copy = body.SceneObject.Copy().Get<Body>()!;
        Assert.Equal((7, BodyKind.Kinematic, BodyAxes.X, (0, -1), 3), ((float, BodyKind, BodyAxes, (int, int), float))
            (copy.Mass, copy.Kind, copy.Frozen, ((int)copy.CenterOfMass.X, (int)copy.CenterOfMass.Y), copy.Inertia));
        Assert.Equal(Vector2.Zero, copy.Velocity);
        Assert.Equal(body.Transform.Position, copy.Transform.Position);
    }

    [Fact]
    public void Switched_off_it_stands_still_and_is_solid_to_nobody()
    {
        var shelf = Add(new Body { Kind = BodyKind.Static }, Shapes.Make("box"));
        var ball = _host.Root.Add("Ball", (0, 0.7f), Shapes.Make("dot"), new Body()).Get<Body>()!;
        _host.Play(1);
        Assert.Equal(0.6f, ball.Position.Y, 0.02f);

        shelf.Enabled = false;
        _host.Play(0.5f);
        Assert.True(ball.Position.Y < 0);
        ball.Enabled = false;
        var place = ball.Position;
        _host.Play(0.5f);
        Assert.Equal(place, ball.Position);
        // A body that is switched off leaves its collider within reach of queries, even though
        // nothing bumps into it.
        Assert.Same(ball.Get<Collider>(), ColliderQuery.Topmost(place));
        ball.Enabled = true;
        _host.Play(0.5f);
        // The fall starts again from rest, at about 1.23 in half a second. With the speed of the
        // earlier fall it would be far deeper.
        Assert.InRange(ball.Position.Y, place.Y - 1.4f, place.Y - 1.1f);
    }

    [Fact]
    public void Told_all_before_it_wakes_it_begins_with_that()
    {
        var thing = _host.Root.Add(new SceneObject("Thing", Shapes.Make("box"),
            new Body { Mass = 2, GravityFactor = 0 })
        { Active = false });
        var body = thing.Get<Body>()!;
        body.Position = (3, 4);
        body.Angle = 30;
        body.Velocity = (1, 0);
        body.AngularVelocity = 90;
        // An impulse given while the object is inactive is lost. Kept, it would add 100 / 2 = 50
        // to the speed, but the body moves just 1 in the second that follows, from 3 to 4. The
        // velocity and the turn set above do last.
        body.AddImpulse((100, 0));
        Assert.Equal((3, 4), (body.Position.X, body.Position.Y));
        Assert.True(body.Inertia >= 0);
        thing.Active = true;
        _host.Play(1);
        Assert.Equal(4, body.Position.X, 0.05f);
        Assert.Equal(120, body.Angle, 2.5f);
        Assert.Equal(2 * 5 / 12f, body.Inertia, 0.01f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void At_rest_it_sleeps(float gravity)
    {
        // The ground's upper edge lies at -0.5, where the body's lower edge starts, so the body
        // has no fall to recover from before it sleeps.
        _host.Root.Add("Ground", (0, -1), Shapes.Make("box"));
        var body = Add(new Body { GravityFactor = gravity }, Shapes.Make("box"));
        _host.Play(3);
        Assert.False(body.Solver.Awake);
    }

    [Fact]
    public void Its_turn_is_a_target_for_tweens_the_shorter_way()
    {
        var body = Add(new Body { GravityFactor = 0 }, Shapes.Make("box"));
        body.Angle = 350;
        // Angles read back wrapped, so 350 becomes -10. The tween to 30 then covers 40 degrees
        // through 0 and not 320 the other way, which the range after 0.1 s tells apart.
        Assert.Equal(-10, body.Angle, 0.001f);
        body.TurnTo(30, 1).InSteps();
        _host.Play(0.1f);
        Assert.InRange(body.Angle, -10, 5);
        _host.Play(1);
        Assert.Equal(30, body.Angle, 0.001f);
    }

    private Body Add(Body body, Collider shape) => _host.Root.Add("Thing", shape, body).Get<Body>()!;
}
