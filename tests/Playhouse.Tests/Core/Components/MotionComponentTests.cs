/*
 * Runs small scenes on a test host to check components that bend, drift, follow or right an
 * object. Each test adds objects under the host's root, lets the host advance by single frames or
 * a stretch of seconds, and then reads transforms, animator parameters or the error log. Where a
 * component reacts to movement, a first frame runs before the test moves anything. The host is
 * made anew for each test and disposed after it, while the animator definition is shared.
 */
namespace Playhouse.Tests.Core;

public sealed class MotionComponentTests : IDisposable
{
    /// <summary>
    /// Bend starts at 0.5, which the tests take as upright: movement to the right lowers it and
    /// movement to the left raises it towards 1.
    /// </summary>
    private static readonly AnimatorMachine _bender = new()
    {
        Parameters = [Parameter.Bool("IsMoved"), Parameter.Float("Bend", 0.5f)],
        States = ["idle"],
    };

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_plant_bends_against_its_movement_once_small_ways_have_added_up_and_swings_back()
    {
        var plant = _host.Root.Add("Plant", new Animator(_bender), new SwipeBend());
        var animator = plant.Get<Animator>()!;
        _host.Frame();
        // Two steps of 0.2 add up to 0.4, which is not yet enough. The third brings 0.6 and sets
        // IsMoved, so distance has to be summed over frames, since no single step differs from the
        // others.
        for (var i = 0; i < 2; i++)
            MoveOn();
        Assert.False(animator.GetBool("IsMoved"));
        MoveOn();
        Assert.True(animator.GetBool("IsMoved"));
        _host.Play(0.35f);
        Assert.InRange(animator.GetFloat("Bend"), 0.2f, 0.3f);
        _host.Play(1.5f);
        Assert.Equal((false, 0.5f), (animator.GetBool("IsMoved"), animator.GetFloat("Bend")));

        void MoveOn()
        {
            plant.Transform.Position += (0.2f, 0, 0);
            _host.Frame();
        }
    }

    /// <summary>
    /// Each case sets one of the two phases to zero seconds, so neither a division by the duration
    /// nor a skipped phase may keep Bend from reaching its peak or from returning to exactly 0.5.
    /// </summary>
    [Theory]
    [InlineData(0, 0.8f)]
    [InlineData(0.4f, 0)]
    public void A_bend_without_duration_is_there_at_once_and_goes_again(float forward, float backward)
    {
        var plant = _host.Root.Add("Plant", new Animator(_bender),
            new SwipeBend { _forwardDuration = forward, _backwardDuration = backward });
        var animator = plant.Get<Animator>()!;
        _host.Frame();
        plant.Transform.Position = (-9, 0);
        // The peak is collected frame by frame because a phase without duration may show it for a
        // moment only. Moving to x = -9 bends towards 1, hence the range from 0.9 to 1.
        var most = 0f;
        for (var i = 0; i < 90; i++)
        {
            _host.Frame();
            most = MathF.Max(most, animator.GetFloat("Bend"));
        }
        Assert.InRange(most, 0.9f, 1);
        Assert.Equal(0.5f, animator.GetFloat("Bend"));
    }

    [Fact]
    public void A_plant_that_was_switched_off_while_it_bent_stands_straight_again()
    {
        // KeepsState stops the animator from resetting its own parameters, so the 0.5 has to come
        // from SwipeBend. No frame runs after the switching, so the reset must happen in the
        // switching itself.
        var plant = _host.Root.Add("Plant", new Animator(_bender) { KeepsState = true }, new SwipeBend());
        _host.Frame();
        plant.Transform.Position = (3, 0);
        _host.Play(0.2f);
        plant.Active = false;
        plant.Active = true;
        Assert.Equal(0.5f, plant.Get<Animator>()!.GetFloat("Bend"));
    }

    [Fact]
    public void Without_an_animator_it_says_so_once()
    {
        _host.Root.Add("Stone", new SwipeBend());
        // Several frames pass, so an error logged per frame would show up as more than one entry.
        _host.Play(0.1f);
        Assert.Equal(["Animator not founded: Stone"], _host.Errors);
    }

    [Fact]
    public void Clouds_drift_to_the_end_come_in_again_and_stand_still_while_switched_off()
    {
        var cloud = new SceneObject("Cloud");
        var end = _host.Root.Add("End", at: (12, 0));
        // The cloud covers 1 unit in 2.5 seconds, which is 0.4 a second. It needs 5 seconds from
        // 10 to the end at 12, and then comes in at the mirrored place, -12.
        var sky = _host.Root.Add("Sky", new BackgroundMove { clouds = [cloud.Transform], endPosition = end.Transform });
        sky.Add(cloud, at: (10, 3, 4));
        _host.Play(2.5f);
        Assert.Equal(11, cloud.Transform.Position.X, 0.05f);

        // Two seconds switched off must not count. The next 2.6 seconds would lead to 12.04, just
        // past the end, so the cloud is found near -12 with its height kept and its depth set to
        // 0.
        sky.Active = false;
        _host.Play(2);
        sky.Active = true;
        Assert.Equal(11, cloud.Transform.Position.X, 0.05f);
        _host.Play(2.6f);
        Assert.Equal(-12, cloud.Transform.Position.X, 0.1f);
        Assert.Equal((3, 0), (cloud.Transform.Position.Y, cloud.Transform.Position.Z));
        _host.Play(62);
        Assert.Equal(-12, cloud.Transform.Position.X, 0.1f);
    }

    [Fact]
    public void A_single_cloud_comes_in_again_at_another_height()
    {
        var cloud = _host.Root.Add("Cloud", at: (-18.9f, 0, 7), new CloudsMovement { speed = 0.2f });
        // The cloud starts left of zero and drifts further left, so the loop ends by the jump to
        // the right side. Drifting to the right would end it near 0 instead of at 19.
        while (cloud.Transform.Position.X < 0)
            _host.Frame();
        Assert.Equal((19, 0), (cloud.Transform.Position.X, cloud.Transform.Position.Z));
        Assert.InRange(cloud.Transform.Position.Y, 5.1f, 5.9f);
    }

    [Fact]
    public void Layers_follow_the_land_by_their_share()
    {
        var (near, far) = (_host.Root.Add("Near", at: (1, 2, 3)), _host.Root.Add("Far"));
        var land = _host.Root.Add("Land", at: (5, 0), new ContentScroller
        {
            contentDatas = [new() { _content = near.Transform, _lerpCoefficient = 1 },
                new() { _content = far.Transform, _lerpCoefficient = 0.2f }],
        });
        _host.Frame();
        land.Transform.Position = (9, 0);
        var scroller = land.Get<ContentScroller>()!;
        scroller.Move();
        Assert.Equal((5, 2, 3), near.Transform.Position);
        for (var i = 0; i < 20; i++)
            scroller.Move();
        Assert.Equal(1, far.Transform.Position.X, 0.001f);

        // Index 1 is the entry of Far with its share of 0.2. The distance counts against the given
        // position: 2 - 0.2 * 1.65 * 3 = 1.01.
        scroller.SetContentPosition(1, xPosition: 2, changedDistance: 3);
        Assert.Equal(2 - 0.2f * 1.65f * 3, scroller.GetPositionXById(1), 0.001f);
    }

    [Fact]
    public void A_follower_takes_over_x_alone()
    {
        var leader = _host.Root.Add("Leader", at: (4, 5, 6));
        var follower = _host.Root.Add("Follower", at: (1, 2, 3), new Follow { go = leader });
        _host.Frame();
        Assert.Equal((4, 2, 3), follower.Transform.Position);
    }

    /// <summary>
    /// Angles run from 0 to 360, so 300 is a lean of 60 to the other side and is set to 330. Leans
    /// of 10 either way are left alone, and so is a body lying upside down at 180.
    /// </summary>
    [Theory]
    [InlineData(10, 10, 0)]
    [InlineData(45, 30, -1)]
    [InlineData(180, 180, 0)]
    [InlineData(300, 330, 1)]
    [InlineData(350, 350, 0)]
    public void A_body_that_leans_too_far_is_set_back_and_pushed_upright(float angle, float then, int push)
    {
        // Without gravity, any turning that is measured comes from FixRotation.
        var duck = _host.Root.Add("Duck", new Body { GravityFactor = 0 }, new CircleCollider(), new FixRotation());
        _host.Frame();
        duck.Transform.Angle = angle;
        _host.Frame();
        Assert.Equal(then, duck.Transform.Angle, 3f);
        _host.Play(0.05f);
        Assert.Equal(push, MathF.Sign(duck.Get<Body>()!.AngularVelocity));
    }
}
