/*
 * Checks the WaterSurface: what floats, sinks and splashes in it, and how its waves run and die.
 * The shared sea has its surface at a height of 1 and reaches from -10 to 10 across, without any
 * swell, so each movement comes from what a test does. Drop adds a body above it, _host plays the
 * time, and the tests then read the body, HeightAt or the list of floating things. Splashes appear
 * as children of the water and have to vanish again.
 */
namespace Stage.Tests;

public sealed class WaterSurfaceTests : IDisposable
{
    private readonly TestHost _host = new();
    /// <summary>
    /// Swell is 0 so that the resting height is exactly 1; many checks compare with it.
    /// </summary>
    private readonly WaterSurface _water = new() { Size = (20, 6), Swell = 0 };

    public WaterSurfaceTests() => _host.Root.Add("Sea", at: (0, 1), _water);

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Buoyancy sets how much stays under: 1 / 2 of the box puts its middle at the surface, 1 / 4
    /// leaves the middle 0.5 - 0.25 = 0.25 above it. The mass does not matter between 0.3 and 2.
    /// </summary>
    [Theory]
    [InlineData(0.3f, 2, 0)]
    [InlineData(2, 2, 0)]
    [InlineData(1, 4, 0.25f)]
    public void What_floats_comes_to_rest_at_the_surface(float mass, float lift, float height)
    {
        _water.Buoyancy = lift;
        var body = Drop(new BoxCollider { Size = (1, 1) }, mass);
        _host.Play(20);
        Assert.Equal(1 + height, body.Position.Y, 0.05f);
        Assert.InRange(body.Velocity.Length, 0, 0.02f);
        Assert.Equal(body, Assert.Single(_water.Floating).Body);
    }

    [Fact]
    public void Heavy_things_dive_and_what_leaves_the_water_is_forgotten()
    {
        Drop(new CircleCollider(), mass: 3);
        // After 3 seconds it is still sinking through the water and listed; later it has left at
        // the bottom and must be gone from the list.
        _host.Play(3);
        Assert.Single(_water.Floating);
        _host.Play(20);
        Assert.Empty(_water.Floating);
    }

    [Fact]
    public void A_boat_rights_itself()
    {
        // The hull is wider above than below and its weight lies low, so from 40 degrees the water
        // has to turn it back to level.
        var boat = Drop(new PolygonCollider { Points = [(-2, 0), (-1.5f, -1), (1.5f, -1), (2, 0)] }, mass: 1);
        boat.CenterOfMass = (0, -0.7f);
        boat.Angle = 40;
        _host.Play(20);
        Assert.Equal(0, boat.Angle, 2f);
    }

    [Fact]
    public void A_wave_runs_on_rocks_what_floats_and_dies_away()
    {
        var ball = Drop(new CircleCollider(), mass: 1, x: 5);
        _host.Play(10);
        var rest = ball.Position.Y;
        var highest = rest;
        _water.Wave((0, 0), width: 2, speed: 5);
        _host.Play(0.1f);
        // Right after the push the water stands high at its middle while nothing has arrived at
        // the ball, 5 units away. A wave that lifted all of the surface at once would fail here.
        Assert.True(_water.HeightAt(0) > 1.2f);
        Assert.Equal(1, _water.HeightAt(5)!.Value, 0.05f);
        // Two seconds frame by frame, because the ball's highest point falls somewhere between and
        // would be missed at the end.
        for (var i = 0; i < 120; i++)
        {
            _host.Frame();
            highest = MathF.Max(highest, ball.Position.Y);
        }
        Assert.True(highest > rest + 0.05f);
        _host.Play(15);
        Assert.Equal(1, _water.HeightAt(0)!.Value, 0.02f);
    }

    /// <summary>
    /// Pushes the water for 300 frames, five seconds, at a place that wanders between -4 and 4,
    /// upwards or downwards.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Waves_that_are_raised_without_end_neither_tower_up_nor_empty_the_sea(int way)
    {
        for (var i = 0; i < 300; i++)
        {
            _water.Wave((MathF.Sin(i * 0.03f) * 4, 0), width: 2, speed: 4 * way);
            _host.Frame();
        }
        // Heights above rest from -9.9 to 9.9, just inside both ends, where HeightAt has a value.
        // Times way, a trough counts like a crest, so one range serves both rows. The average near
        // 0 means that water is moved about, not made or lost.
        var heights = Enumerable.Range(-99, 199).Select(i => _water.HeightAt(i * 0.1f)!.Value - 1).ToArray();
        Assert.InRange(heights.Max(h => h * way), 0.5f, 2.5f);
        Assert.Equal(0, heights.Average(), 0.1f);
    }

    [Theory]
    [InlineData("a body that was held under water")]
    [InlineData("a surface that was switched off")]
    [InlineData("an object that was inactive")]
    [InlineData("a sea that was inactive")]
    public void Lift_comes_back(string to)
    {
        var body = Drop(new CircleCollider(), mass: 1, height: 0.4f);
        _host.Play(2);
        // The body is moved under the surface while it or the water is off, so it never enters
        // from above. Once switched on again, the water has to notice what is already inside it.
        Switch(false);
        body.Position = (3, -1);
        _host.Play(0.2f);
        Switch(true);
        _host.Play(10);
        Assert.Equal(1, body.Position.Y, 0.1f);

        // Each arm is an assignment whose value is dropped; the last one stands for the inactive
        // object.
        void Switch(bool on) => _ = to switch
        {
            "a body that was held under water" => body.Enabled = on,
            "a surface that was switched off" => _water.Enabled = on,
            "a sea that was inactive" => _water.SceneObject.Active = on,
            _ => body.SceneObject.Active = on,
        };
    }

    [Fact]
    public void Its_region_may_be_another_one_than_the_water()
    {
        _water.Splash = new Template("drops", () => new SceneObject("drops"));
        // A trigger larger than the water makes the ball count as floating while it is still
        // falling through the air. The splash must wait until it meets the water itself, between
        // 0.7 and 1 second.
        _water.SceneObject.Add(new BoxCollider { IsTrigger = true, Size = (30, 20) });
        var ball = Drop(new CircleCollider(), mass: 1, height: 4);
        _host.Play(0.7f);
        Assert.False(Assert.Single(_water.Floating).SplashMade);
        _host.Play(0.3f);
        Assert.True(_water.Floating[0].SplashMade);
        _host.Play(15);
        Assert.Equal(1, ball.Position.Y, 0.1f);
    }

    [Fact]
    public void What_rides_on_a_high_wave_is_still_in_the_water()
    {
        _water.Splash = new Template("drops", () => new SceneObject("drops"));
        var ball = Drop(new CircleCollider { Radius = 0.3f }, mass: 1, height: 2);
        _host.Play(6);
        var floating = Assert.Single(_water.Floating);
        var highest = 0f;
        for (var i = 0; i < 200; i++)
        {
            // Lifts the ball from its own place in each frame. The list must keep the same entry
            // throughout; leaving and coming back would make a new one.
            _water.Wave(ball.Transform.Position, width: 3, speed: 4);
            _host.Frame();
            highest = MathF.Max(highest, ball.Position.Y);
        }
        Assert.True(highest > 1.5f);
        Assert.Equal(floating, Assert.Single(_water.Floating));
    }

    [Fact]
    public void A_finger_splashes_anywhere_as_hard_as_it_likes()
    {
        _water.Splash = new Template("drops", () => new SceneObject("drops", new ParticleEmitter { Burst = 5, Speed = 1 }));
        (_water.SplashLayer, _water.SplashOrder) = ("Default", 7);
        // The place is above the surface at 1, and the splash still appears just there. The given
        // speed replaces the emitter's own: its drops get from half of it, 2.5, up to all of it,
        // 5.
        _water.SplashAt((2, 1.5f), speed: 5);
        var drops = Assert.Single(_water.Transform.Children);
        var emitter = drops.SceneObject.Get<ParticleEmitter>()!;
        Assert.Equal(((2, 1.5f), new RandomRange(2.5f, 5), 7), (drops.Position, emitter.Speed, emitter.Order));
        _host.Play(3);
        Assert.Empty(_water.Transform.Children);
    }

    [Theory]
    [InlineData(-10, true)]
    [InlineData(9.9f, true)]
    [InlineData(10.2f, false)]
    [InlineData(-11, false)]
    public void There_is_a_height_only_where_there_is_water(float x, bool isWater) => Assert.Equal(isWater, _water.HeightAt(x) != null);

    [Fact]
    public void Only_what_strikes_the_surface_splashes_and_only_once()
    {
        _water.Splash = new Template("drops", () => new SceneObject("drops") { });
        _water.SplashOffset = (0, 0.5f);
        // One ball falls from 5 above the surface, the other starts only 0.6 above it and enters
        // too gently to splash.
        Drop(new CircleCollider(), mass: 1, x: 3, height: 5);
        Drop(new CircleCollider(), mass: 1, x: -3, height: 0.6f);
        _host.Play(1.5f);
        var drops = Assert.Single(_water.Transform.Children);
        // The surface at 1 plus the offset of 0.5. Below, the ball at 3 is sorted before the one
        // at -3, hence true and then false.
        Assert.Equal(0, Vector3.Distance((3, 1.5f), drops.Position), 0.05f);
        Assert.Equal([true, false], _water.Floating.OrderByDescending(f => f.Body.Position.X).Select(f => f.SplashMade));
        _host.Play(10);
        Assert.Empty(_water.Transform.Children);
    }

    [Fact]
    public void A_calm_sea_makes_no_garbage()
    {
        Drop(new CircleCollider(), mass: 1);
        _host.Root.Add("Camera", new Camera());
        // Plays until the ball rests and everything that is set up only once exists; only the
        // frames after that must allocate nothing.
        _host.Play(10);
        Assert.Equal(0, Garbage.Of(() => _host.Play(0.5f)));
    }

    /// <summary>
    /// The height counts from the surface, not from zero: the default of 1 puts the body at 2.
    /// </summary>
    private Body Drop(Collider shape, float mass, float x = 0, float height = 1)
    {
        var body = new Body { Mass = mass };
        _host.Root.Add("Toy", at: (x, 1 + height), shape, body);
        return body;
    }
}
