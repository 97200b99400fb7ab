/*
 * Drops, moves and pushes bodies in the host's scene and checks where they are after a given time.
 * Each test builds its objects through AddBody, lets the host play, then reads position and
 * velocity from the body and its transform. Dispose also fails a test whose host has recorded an
 * error.
 */
namespace Stage.Tests;

public sealed class BodyTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose()
    {
        Assert.Empty(_host.Errors);
        _host.Dispose();
    }

    [Theory]
    [InlineData("box", 0.5f)]
    [InlineData("circle", 1)]
    [InlineData("ring", 2)]
    public void What_falls_comes_to_rest_on_scenery(string shape, float height)
    {
        // The ground is 1 high around -0.5, so its top lies at 0 and each shape rests at half its
        // own height: 0.5, 1 and 2.
        AddGround();
        var body = AddBody((0, 3), Shapes.Make(shape));
        _host.Play(0.2f);
        Assert.InRange(body.Velocity.Y, -2.2f, -1.7f);
        _host.Play(3);
        Assert.Equal(Vector2.Zero, body.Velocity);
        Assert.Equal(height, body.Position.Y, 0.02f);
    }

    [Fact]
    public void A_body_is_drawn_evenly_between_two_steps()
    {
        var body = AddBody((0, 0));
        (body.GravityFactor, body.Velocity, body.AngularVelocity) = (0, (6, 0), 60);
        _host.Play(0.5f);
        for (var frame = 0; frame < 12; frame++)
        {
            var (x, angle) = (body.Transform.Position.X, body.Transform.Angle);
            _host.Frame();
            // A frame lasts 1/60 s, so 6 units and 60 degrees a second make 0.1 and 1 per frame.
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
            default: body.SceneObject.Parent!.Transform.Position = (50, 0, 0); break;
        }
        Assert.Equal(50, body.Transform.Position.X, 0.2f);
        Assert.Equal(fallen, body.Position.Y, 0.0001f);
        _host.Play(0.1f);
        Assert.Equal(50.1f, body.Position.X, 0.15f);
        // 0.21 s of falling in all gives about -2.06. Had the move reset the velocity, only about
        // -1 would be left.
        Assert.InRange(body.Velocity.Y, -2.2f, -1.9f);
    }

    [Fact]
    public void Nothing_pushes_a_kinematic_body_and_it_pushes_all()
    {
        var pusher = AddBody((0, 0), Shapes.Make("box"));
        var ball = AddBody((3, 0), Shapes.Make("circle"));
        AddBody((-3, 0), Shapes.Make("circle")).Velocity = (20, 0);
        (pusher.Kind, ball.GravityFactor) = (BodyKind.Kinematic, 0);
        pusher.Velocity = (2, 0);
        _host.Play(1);
        Assert.Equal(2, pusher.Position.X, 0.05f);
        // The pusher's right edge goes from 1 to 3, so a ball of radius 1 must end at about 4 or
        // beyond.
        Assert.True(ball.Position.X > 3.9f);
    }

    private void AddGround() => _host.Root.Add("Ground", (0, -0.5f), new BoxCollider { Size = (40, 1) });

    private Body AddBody(Vector2 at, params ReadOnlySpan<SceneItem> parts)
    {
        // Each body gets a carrier of its own, so moving the parent moves this body alone.
        var thing = _host.Root.Add("Carrier").Add("Thing", (at.X, at.Y), parts);
        return thing.Add(new Body());
    }
}
