/*
 * Checks how a perspective camera keeps up with a moving target under damping, dead zone, soft
 * zone, limits and a change of target. The constructor adds a plane at (5, 2) and then the camera
 * with its follower, and runs one frame, so tests begin with a camera already in place. A test
 * sets the follower's values, moves the plane by hand or through _speed, lets frames pass and
 * compares View with the plane. Damping begins at zero, so lag appears only where a test asks for
 * it.
 */
namespace Stage.Tests;

public sealed class FollowingCameraTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Camera _camera = new() { IsPerspective = true };
    private readonly FollowingCamera _following = new() { Damping = default };
    private readonly Transform _plane;
    /// <summary>
    /// Units per second, read by Mover in each frame, so a new value counts from the next frame on.
    /// Zero keeps the plane at rest.
    /// </summary>
    private Vector2 _speed;

    public FollowingCameraTests()
    {
        _plane = _host.Root.Add("Plane", at: (5, 2), new Mover(this)).Transform;
        _following.Target = _plane;
        _host.Root.Add("Camera", _camera, _following);
        _host.Frame();
    }

    private Vector3 View => _camera.Transform.Position;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Its_first_picture_shows_the_target_in_the_middle() => Assert.Equal(new Vector3(5, 2, -10), View);

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 20f)]
    public void It_lags_by_its_damping_alone_at_every_frame_rate(float frame)
    {
        // Damping leaves a hundredth of the way after its time, a decay of ln(100) a second here.
        // Behind a steady target the lag settles at speed / ln(100), 20 / 4.605 = 4.34 units. Y
        // has no damping and so no lag.
        _following.Damping = (1, 0);
        _speed = (20, 20);
        // Ending just short of 3 keeps rounding in the summed time from adding a frame: 180 frames
        // of 1/60 or 60 of 1/20.
        for (var time = 0f; time < 2.99f; time += frame)
            _host.Host.Frame(frame);

        Assert.Equal(20 / MathF.Log(100), _plane.Position.X - View.X, 0.01f);
        Assert.Equal(_plane.Position.Y, View.Y, 0.0001f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_quick_body_doesnt_tremble_in_its_picture(float damping)
    {
        var car = new Body { GravityFactor = 0 };
        _following.Target = _host.Root.Add("Car", new BoxCollider(), car).Transform;
        _following.Damping = (damping, damping);
        car.Velocity = (45, 0);
        // The lag has to settle first, or the body would still drift across the picture while its
        // place is compared.
        _host.Play(4);

        var seen = _camera.ToScreen(car.Transform.Position).X;
        for (var frame = 0; frame < 30; frame++)
        {
            _host.Frame();
            Assert.Equal(seen, _camera.ToScreen(car.Transform.Position).X, 0.1f);
        }
    }

    [Fact]
    public void It_makes_up_for_nearly_all_of_the_way_in_its_damping_time()
    {
        _following.Damping = (2, 0.5f);
        // A soft zone this wide keeps the jump of 10 units from being cut short, so damping alone
        // closes the gap.
        _following.SoftZone = (9, 9);
        _plane.Position += (10, 10);
        _host.Play(0.5f);

        // For Y the half second is the whole damping time, which leaves 10 / 100. For X it is a
        // quarter of it, which leaves 10 / 100^(1/4) = 3.16.
        Assert.Equal(0.1f, _plane.Position.Y - View.Y, 0.01f);
        Assert.Equal(10 / MathF.Sqrt(MathF.Sqrt(100)), _plane.Position.X - View.X, 0.1f);
    }

    [Fact]
    public void It_rests_while_the_target_is_in_the_dead_zone_and_then_keeps_it_at_the_edge()
    {
        _following.DeadZone = (0.5f, 0.5f);
        // At a distance of 10 the view is 19.2 units wide, so half of it reaches 4.8 to each side
        // and 4.7 is still inside. The next 10 units put the plane at 19.7, and the camera follows
        // to 14.9, which shows it at 0.75.
        _plane.Position += (4.7f, 0);
        _host.Play(1);
        Assert.Equal(5, View.X);

        _plane.Position += (10, 0);
        _host.Play(1);
        Assert.Equal(0.75f, _camera.ToViewport(_plane.Position).X, 0.001f);
    }

    [Theory]
    [InlineData(0.6f, 0.8f)]
    [InlineData(0, 0.5f)]
    public void The_target_never_leaves_the_soft_zone(float width, float share)
    {
        // Damping this slow would let the plane run out of the picture, so only the soft zone
        // holds it: 0.5 + 0.6 / 2 = 0.8. A soft zone of 0 wins over the dead zone of 0.3.
        _following.Damping = (20, 0);
        _following.DeadZone = (0.3f, 0);
        _following.SoftZone = (width, 1);
        _speed = (45, 0);
        _host.Play(2);
        Assert.Equal(share, _camera.ToViewport(_plane.Position).X, 0.001f);
    }

    [Fact]
    public void It_looks_ahead_steps_back_and_sees_nothing_beyond_moving_limits()
    {
        // The collider serves as limits although it is disabled. It spans 0 to 20 in height, and
        // from 15 units away the camera sees 8.1 up and down, so Y rises from 2 to 8.1.
        var limits = new BoxCollider { Size = (100, 20), Enabled = false };
        _host.Root.Add("Limits", at: (0, 10), limits);
        _following.Limits = limits;
        _following.Offset = (1.5f, 0, -5);
        _host.Frame();
        Assert.Equal(new Vector3(6.5f, 8.1f, -15).ToString(), View.ToString());

        _plane.Position = (200, 300);
        // The limits now end at 50 on the right and at 10 - 1.8 = 8.2 on top, where the upper
        // right corner of the screen must lie.
        limits.Transform.Position = (0, -1.8f);
        _host.Frame();
        Assert.Equal(0, Vector3.Distance((50, 8.2f, 0), _camera.ToWorld((1920, 1080))), 0.01f);
    }

    [Fact]
    public void Switched_off_it_leaves_the_camera_to_others_and_switched_on_it_glides_back()
    {
        _following.Enabled = false;
        _camera.Transform.MoveTo((40, 3, -13), 0.5f);
        _host.Play(0.6f);
        Assert.Equal(new Vector3(40, 3, -13), View);

        _speed = (5, 0);
        _following.Enabled = true;
        AssertGlides();
    }

    [Fact]
    public void It_glides_to_another_target()
    {
        _speed = (10, 0);
        _host.Play(0.5f);
        _following.Target = _host.Root.Add("Pilot", at: (20, -3, 1)).Transform;
        AssertGlides();
        Assert.Equal(new Vector3(20, -3, -9), View);
    }

    [Fact]
    public void It_stands_still_without_a_target_with_one_at_rest_and_while_time_does()
    {
        _following.Damping = (0.5f, 0.5f);
        _plane.Position += (3, 2);
        _host.Play(3);
        var version = _camera.Transform.Version;
        _host.Play(1);
        Assert.Equal(version, _camera.Transform.Version);

        _plane.Position += (3, 2);
        // The plane has just moved away, so only the halted clock keeps the camera still. No frame
        // may run between restoring the scale and destroying the plane, or the camera would set
        // off after it.
        Clock.Scale = 0;
        _host.Play(1);
        Clock.Scale = 1;
        _plane.SceneObject.DestroyNow();
        _host.Play(1);
        Assert.Equal(version, _camera.Transform.Version);
    }

    [Fact]
    public void It_makes_no_garbage()
    {
        _speed = (10, 3);
        Assert.Equal(0, Garbage.Of(() => _host.Play(0.2f)));
    }

    /// <summary>No step and no change of speed is larger than a soft movement of a second needs.</summary>
    private void AssertGlides()
    {
        var last = View;
        // The first step has none before it to be compared with.
        Vector3? lastStep = null;
        for (var frame = 0; frame < 70; frame++)
        {
            _host.Frame();
            var step = View - last;
            Assert.True(step.Length < 1.2f, $"jumps by {step} in frame {frame}");
            Assert.True(lastStep is not { } before || Vector3.Distance(before, step) < 0.1f,
                $"jerks by {step - lastStep} in frame {frame}");
            (last, lastStep) = (View, step);
        }
        // Holds only with the default offset and without damping, which would leave a lag behind a
        // moving target.
        Assert.Equal(0, Vector3.Distance(_following.Target!.Position + new Vector3(0, 0, -10), View), 0.001f);
    }

    private sealed class Mover(FollowingCameraTests test) : Component
    {
        protected internal override void OnFrame() => Transform.Position += (Vector3)test._speed * Clock.FrameTime;
    }
}
