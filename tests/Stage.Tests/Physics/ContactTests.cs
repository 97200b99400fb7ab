/*
 * Checks which contacts and triggers are reported, to whom and in what order, and what happens
 * when colliders are kept apart or vanish while being reported. Listener components write what
 * they hear as text into the shared list _heard, in the order of the calls, so the expected
 * strings also fix the order. Step moves on to the next solver step, and TakeHeard empties the
 * list between two checks.
 */
namespace Stage.Tests;

public sealed class ContactTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];

    public void Dispose()
    {
        string[] errors = [.. _host.Errors];
        _host.Dispose();
        Assert.Empty(errors);
    }

    [Theory]
    [InlineData(BodyKind.Dynamic)]
    [InlineData(BodyKind.Kinematic)]
    public void Both_hear_once_for_each_pair_of_colliders_also_on_the_body_of_a_part(BodyKind kind)
    {
        _host.Root.Add("Wall", (3, 0), Shapes.Make("box"), new Listener(_heard));
        var car = _host.Root.Add("Car", new Body { Kind = kind, GravityFactor = 0 }, new Listener(_heard),
            new SceneObject("Bumper", Shapes.Make("circle"), new Listener(_heard)));
        _host.Play(0.1f);
        Assert.Empty(_heard);

        // The wall's left edge is at 2 and the bumper has a radius of 1, so at 1.01 they overlap
        // by just 0.01. The car has no collider of its own and hears through its body.
        car.Get<Body>()!.Position = (1.01f, 0);
        Step();
        Assert.Equal(["Wall enter Bumper to the right", "Bumper enter Wall to the left", "Car enter Wall to the left"], TakeHeard());
        Step();
        Assert.Equal(["Wall stay Bumper to the right", "Bumper stay Wall to the left", "Car stay Wall to the left"], TakeHeard());
        // The bumper's own listener goes with it, so two exits are left, and both can still name
        // the collider that is gone.
        car.Child("Bumper")!.DestroyNow();
        Step();
        Assert.Equal(["Wall exit Bumper to the right", "Car exit Wall to the left"], TakeHeard());
    }

    [Theory]
    [InlineData("layers", false)]
    [InlineData("layers", true)]
    [InlineData("colliders", false)]
    [InlineData("colliders", true)]
    public void What_is_kept_apart_has_neither_contacts_nor_triggers_until_it_is_joined_again(string how, bool isTrigger)
    {
        var ground = Shapes.Make("box");
        ground.IsTrigger = isTrigger;
        _host.Root.Add("Ground", ground, new Listener(_heard)).Layer = 3;
        var ball = _host.Root.Add("Ball", (0, 0.7f), Shapes.Make("dot"), new Body());
        if (how == "layers")
            LayerCollisions.Disable(0, 3);
        else
            ground.Ignore(ball.Get<Collider>()!);
        _host.Play(0.5f);
        Assert.Empty(_heard);
        Assert.True(ball.Transform.Position.Y < 0);

        if (how == "layers")
            LayerCollisions.Enable(3, 0);
        else
            ball.Get<Collider>()!.StopIgnoring(ground);
        ball.Get<Body>()!.Position = (0, 0.7f);
        ball.Get<Body>()!.Velocity = Vector2.Zero;
        _host.Play(0.5f);
        Assert.StartsWith("Ground enter Ball", _heard[0]);
        // Joined again, a solid ground holds the ball at about 0.6, while a trigger reports it and
        // lets it through.
        Assert.Equal(!isTrigger, ball.Transform.Position.Y > 0.5f);
    }

    [Theory]
    [InlineData("layers")]
    [InlineData("the ball")]
    [InlineData("the ground")]
    public void What_sleeps_on_the_ground_falls_once_the_two_are_kept_apart(string by)
    {
        var ground = _host.Root.Add("Ground", Shapes.Make("box"));
        ground.Layer = 3;
        var ball = _host.Root.Add("Ball", (0, 0.7f), new BoxCollider { Size = (0.2f, 0.2f) }, new Body());
        // Long enough for the ball to fall asleep. A sleeping body does not move by itself, so
        // parting the two has to wake it, whichever side asks for it.
        _host.Play(3);
        Assert.True(ball.Transform.Position.Y > 0.5f);

        if (by == "layers")
            LayerCollisions.Disable(0, 3);
        else if (by == "the ball")
            ball.Get<Collider>()!.Ignore(ground.Get<Collider>()!);
        else
            ground.Get<Collider>()!.Ignore(ball.Get<Collider>()!);
        _host.Play(1);
        Assert.True(ball.Transform.Position.Y < -1);
    }

    [Fact]
    public void Triggers_move_with_their_body_tell_it_too_and_overlook_its_other_parts()
    {
        _host.Root.Add("Star", (2, 0), Shapes.Make("dot"));
        var car = _host.Root.Add("Car", new Body { GravityFactor = 0 }, new Listener(_heard), Shapes.Make("box"),
            new SceneObject("Nose", new CircleCollider { IsTrigger = true, Offset = (1, 0) }));
        car.Get<Body>()!.Velocity = (4, 0);
        _host.Play(0.05f);
        // The nose overlaps the car's own box from the start, and that must stay unreported.
        Assert.Empty(_heard);
        _host.Play(0.15f);
        // After 0.2 s the car has gone 0.8 and its box reaches to 1.8, short of the star's edge at
        // 1.9. So the nose, a trigger on a child, must have met it, and the car's listener hears
        // of it.
        Assert.Equal("Car enter Star", _heard[0]);
    }

    [Fact]
    public void What_only_code_moves_meets_others_without_being_pushed()
    {
        _host.Root.Add("Wall", (2, 0), Shapes.Make("box"));
        SceneObject[] shapes = [AddShape((-3, -1.2f)), AddShape((0, 0))];
        for (var i = 1; i <= 60; i++)
        {
            foreach (var shape in shapes)
                shape.Transform.Position += (0.03f, 0);
            _host.Frame();
        }
        // Sixty frames of 0.03 make 1.8. The second shape ends deep inside the wall at exactly
        // that place, as a kinematic body is not pushed out. Rounding hides the float error of
        // sixty additions.
        Assert.Equal([(-1.2f, -1.2f, 0), (1.8f, 0, 0)],
            shapes.Select(s => (MathF.Round(s.Transform.Position.X, 3), s.Transform.Position.Y, s.Transform.Angle)));
        Assert.Contains("Shape enter Wall to the left", _heard);

        SceneObject AddShape(Vector2 at) =>
            _host.Root.Add("Shape", at, Shapes.Make("box"), new Body { Kind = BodyKind.Kinematic }, new Listener(_heard));
    }

    [Fact]
    public void Whoever_hears_of_a_contact_may_destroy_or_switch_off_both()
    {
        _host.Root.Add("Ground", new EdgeCollider { Points = [(-9, 0), (9, 0)] });
        // Eight eggs try each of the four ways twice, all during the report of a contact, while
        // the solver's results are still being handed out.
        for (var i = 0; i < 8; i++)
            _host.Root.Add("Egg", (i - 4, 0.6f), new CircleCollider(), new Body(), new Breaks { How = i % 4 });
        _host.Play(1);
        Assert.DoesNotContain(_host.Root.GetAllBelow<Breaks>(), b => b.Get<Body>() is { Enabled: true });
    }

    /// <summary>
    /// A frame of 1/60 s may pass without a step of 0.02 s, so frames are played until the count
    /// changes. Time has to be running, or the loop has no end.
    /// </summary>
    private void Step()
    {
        var steps = _host.Host.Clock.StepCount;
        while (steps == _host.Host.Clock.StepCount)
            _host.Frame();
    }

    private string[] TakeHeard()
    {
        string[] heard = [.. _heard];
        _heard.Clear();
        return heard;
    }

    private sealed class Listener(List<string> heard) : Component, IContactEnter, IContactStay, IContactExit, ITriggerEnter
    {
        public void OnContactEnter(Contact contact) => Note("enter", contact);

        public void OnContactStay(Contact contact) => Note("stay", contact);

        public void OnContactExit(Contact contact) => Note("exit", contact);

        public void OnTriggerEnter(Collider other) => heard.Add($"{SceneObject.Name} enter {other.SceneObject.Name}");

        /// <summary>
        /// The normal points from the other collider towards the listener: the wall, which stands
        /// to the right of the bumper, notes "right", and the bumper notes "left".
        /// </summary>
        private void Note(string what, Contact contact) =>
            heard.Add($"{SceneObject.Name} {what} {contact.Other.SceneObject.Name} to the {(contact.Normal.X > 0.99f ? "right" : "left")}");
    }

    private sealed class Breaks : Component, IContactEnter
    {
        internal int How { get; init; }

        public void OnContactEnter(Contact contact)
        {
            switch (How)
            {
                case 0: SceneObject.DestroyNow(); break;
                case 1: SceneObject.Active = false; break;
                case 2: Get<Body>()?.Enabled = false; break;
                default: Get<Body>()?.DestroyComponentNow(); break;
            }
        }
    }
}
