/*
 * Checks riders: kinematic or static bodies that are children of another body and travel with it.
 * Each test starts with a new host and a boat free of gravity, as xUnit builds the class anew for
 * each case. AddRider puts a box with a kinematic body below a vehicle, which may itself be a
 * rider, and AssertNear compares places within 0.002. Dispose fails a test whose host has
 * collected errors.
 */
namespace Stage.Tests;

public sealed class RidingTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Body _boat;

    public RidingTests() => _boat = _host.Root.Add("Boat", new BoxCollider { Size = (4, 1) }).Add(new Body { GravityFactor = 0 });

    public void Dispose()
    {
        string[] errors = [.. _host.Errors];
        _host.Dispose();
        Assert.Empty(errors);
    }

    [Theory]
    [InlineData(BodyKind.Dynamic, BodyKind.Kinematic)]
    [InlineData(BodyKind.Kinematic, BodyKind.Kinematic)]
    [InlineData(BodyKind.Dynamic, BodyKind.Static)]
    public void Riders_keep_their_places_in_the_steps_and_between_them(BodyKind vehicle, BodyKind rider)
    {
        // The mast stands at (1, 0.5) and the flag 2 above it, so the flag belongs at (1, 2.5) in
        // the boat's space.
        var mast = AddRider(_boat, (1, 0.5f));
        var flag = AddRider(mast, (0, 2));
        (_boat.Kind, flag.Kind) = (vehicle, rider);
        (_boat.Velocity, _boat.AngularVelocity) = ((30, 4), 200);
        for (var frame = 0; frame < 600; frame++)
        {
            _host.Frame();
            // Three places have to agree in each frame: the drawn one between steps, the body's
            // own and the solver's. Ten seconds at 200 degrees per second would let even a small
            // drift add up.
            AssertNear(_boat.Transform.ToWorld((1, 2.5f, 0)), flag.Transform.Position);
            AssertNear(new Pose2D(_boat.Position, _boat.Angle * Calc.ToRadians).ToWorld((1, 2.5f)), flag.Position);
            AssertNear(flag.Position, flag.Solver.Position.ToStage());
            // The boat turns round more than five times, so the angles are compared by the
            // difference between them and not as plain numbers.
            Assert.Equal(0, Calc.AngleBetween(_boat.Angle, flag.Angle), 0.05f);
        }
        Assert.Equal(new Vector3(0, 2), flag.Transform.LocalPosition);
        // Riders must not slow a dynamic boat or push it aside.
        AssertNear((30, 4), _boat.Velocity);
    }

    [Theory]
    [InlineData("speed")]
    [InlineData("tween")]
    [InlineData("tween in steps")]
    public void A_riders_own_way_comes_on_top_and_is_drawn_evenly(string how)
    {
        var rider = AddRider(_boat, (0, 1));
        _boat.Velocity = (6, 0);
        switch (how)
        {
            case "speed": rider.Velocity = (3, 0); break;
            case "tween": Slide(); break;
            default: Slide().InSteps(); break;
        }
        _host.Play(0.5f);
        for (var frame = 0; frame < 30; frame++)
        {
            var before = rider.Transform.Position;
            _host.Frame();
            // The boat's 6 and the rider's 3 per second add up to 9, or 0.15 in a frame of 1/60 s.
            // The tween goes at the same pace, 6 in 2 s, and is linear to keep it even; it
            // outlasts the 1.25 s played here.
            AssertNear((0.15f, 0), rider.Transform.Position - before);
        }
        Assert.Equal(0, Garbage.Of(() => _host.Play(0.25f)));

        Tween Slide() => Tweens.Between(0, 6, 2, x => rider.Transform.LocalPosition = (x, 1)).Ease(Ease.Linear);
    }

    [Fact]
    public void It_can_be_taken_aboard_moved_there_and_left_behind()
    {
        _boat.Velocity = (6, 0);
        var crate = _host.Root.Add("Crate", (0, 9), new BoxCollider()).Add(new Body());
        _host.Play(0.21f);
        (crate.Kind, crate.Velocity) = (BodyKind.Kinematic, Vector2.Zero);
        crate.Transform.SetParent(_boat.Transform, Keep.World);
        crate.Position = _boat.Position + (0, 1);
        AssertNear(_boat.Position + (0, 1), crate.Position);
        _host.Play(0.5f);
        // A jump of the vehicle made by code takes the rider along as well.
        _boat.Position += (100, 0);
        _host.Play(0.5f);
        AssertNear((0, 1), crate.Transform.LocalPosition);

        crate.Transform.SetParent(_host.Root.Transform, Keep.World);
        var left = crate.Position;
        _host.Play(0.5f);
        // Left behind, the crate must not go on with the boat's speed of 6, and as a kinematic
        // body it does not fall.
        AssertNear(left, crate.Position);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-50)]
    public void It_keeps_its_place_when_the_vehicles_body_is_switched_off_between_two_steps(float putBackBy)
    {
        var rider = AddRider(_boat, (0, 1));
        _boat.Velocity = (30, 0);
        // Ends between two steps: 31 frames are 25.8 steps and 32 are 26.7. The boat is then drawn
        // at a place no step has reached, and the rider must not keep the difference when the body
        // goes off.
        _host.Play(0.52f);
        _boat.Enabled = false;
        _boat.Transform.Position += (putBackBy, 0, 0);
        _host.Play(0.1f);
        AssertNear((0, 1), rider.Transform.LocalPosition);
    }

    [Fact]
    public void It_pushes_neither_its_vehicle_nor_a_wheel_of_that()
    {
        var wheel = _boat.SceneObject.Add("Wheel", (3, 0), new CircleCollider { Radius = 0.5f }).Add(new Body { GravityFactor = 0 });
        _boat.SceneObject.Add(new HingeJoint { Connected = wheel });
        // The second rider sits at (2.5, 0.5) and overlaps the wheel, which starts at 2.5, and the
        // first one overlaps the boat. A kinematic body would push both away if they did not
        // belong together.
        AddRider(AddRider(_boat, (0, 0.5f)), (2.5f, 0));
        _host.Play(1);
        AssertNear(Vector2.Zero, _boat.Position);
        AssertNear((3, 0), wheel.Position);
    }

    [Fact]
    public void It_carries_what_lies_on_it_and_sets_off_triggers_where_it_is_seen()
    {
        var tray = AddRider(_boat, (0, 2));
        var parcel = _host.Root.Add("Parcel", (0, 2.75f), new BoxCollider { Size = (0.5f, 0.5f), Friction = 1 }).Add(new Body());
        var gate = _host.Root.Add("Gate", (3, 2), new BoxCollider { Size = (0.2f, 0.2f), IsTrigger = true }).Add(new Gate());
        _boat.SceneObject.Add(new ConstantForce { Force = (2, 0) });
        _host.Play(2);
        // A force of 2 on a mass of 1 covers 2 * 2² / 2 = 4 in two seconds. The parcel lies loose
        // on the tray and is taken along by friction alone.
        Assert.InRange(tray.Position.X, 3.9f, 4.1f);
        Assert.Equal(0, Vector2.Distance(tray.Position + (0, 0.75f), parcel.Position), 0.1f);
        // The gate's left edge is at 2.9 and the tray reaches 0.5 ahead, so it enters at 2.4. The
        // parcel passes above the gate and the boat below, which leaves a single entry.
        Assert.Equal(2.4f, Assert.Single(gate.EnteredAt), 0.1f);
    }

    private static Body AddRider(Body vehicle, Vector2 at) =>
        vehicle.SceneObject.Add("Rider", (at.X, at.Y), new BoxCollider { Size = (1, 1) }).Add(new Body { Kind = BodyKind.Kinematic });

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.002f, $"{actual} should be {expected}");

    private sealed class Gate : Component, ITriggerEnter
    {
        public List<float> EnteredAt { get; } = [];

        public void OnTriggerEnter(Collider other) => EnteredAt.Add(other.Transform.Position.X);
    }
}
