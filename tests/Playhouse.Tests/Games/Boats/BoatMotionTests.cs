using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>How a boat lies in the water, and what a finger does to it.</summary>
public sealed class BoatMotionTests
{
    public static TheoryData<string> Boats => SeaRig.Boats;

    [Theory]
    [MemberData(nameof(Boats))]
    public void At_rest_it_lies_as_it_is_drawn_and_bobs_without_a_jerk(string boat)
    {
        using var sea = new SeaRig(boat);
        sea.Play(6);
        var (heights, angles) = (new List<float>(), new List<float>());
        for (var i = 0; i < 300; i++)
        {
            sea.Frame();
            heights.Add(sea.Boat.Transform.Position.Y);
            angles.Add(Calc.AngleBetween(0, sea.Boat.Transform.Angle));
        }
        Assert.InRange(heights.Average(), -1.06f, -0.94f);
        Assert.InRange(heights.Max() - heights.Min(), 0.02f, 0.3f);
        Assert.InRange(angles.Average(), -1.5f, 1.5f);
        Assert.InRange(angles.Max() - angles.Min(), 0.2f, 8);
        Assert.InRange(Jerk(heights), 0, 0.0015f);
        Assert.InRange(Jerk(angles), 0, 0.15f);
    }

    [Theory]
    [MemberData(nameof(Boats))]
    public void Pushed_it_is_at_top_speed_within_two_seconds_and_a_tap_slows_it_down(string boat)
    {
        using var sea = new SeaRig(boat);
        sea.Play(2);
        sea.Push();
        sea.Play(2);
        var speed = sea.Body.Velocity.X;
        sea.Play(3);
        Assert.InRange(speed, 7, 8.2f);
        Assert.InRange(sea.Body.Velocity.X, 7, 8.2f);

        sea.Release();
        sea.Tap((1500, 300));
        Assert.InRange(sea.Body.Velocity.X, 0, 1);
    }

    [Theory]
    [MemberData(nameof(Boats))]
    public void Thrown_it_splashes_and_rights_itself_and_from_below_it_comes_up_again(string boat)
    {
        using var sea = new SeaRig(boat);
        var fastest = 0f;
        sea.Press(sea.OnBoat);
        for (var i = 0; i < 60; i++)
        {
            sea.Move((Screen.Width - 100, 900), seconds: 0.02f);
            fastest = MathF.Max(fastest, sea.Body.Velocity.X);
        }
        sea.Release();
        Assert.InRange(fastest, 15, 40);
        sea.PlayUntil(() => sea.Boat.SceneObject.Child("Crown/Drops")!.Get<ParticleEmitter>()!.Count > 10, seconds: 5);
        AssertFloatsUpright();

        sea.Press(sea.OnBoat);
        sea.Move((960, 40), seconds: 0.4f);
        sea.Play(1.5f);
        Assert.True(sea.Boat is { isUnderWater: true, isDraging: true });
        sea.Release();
        AssertFloatsUpright();

        void AssertFloatsUpright()
        {
            sea.PlayUntil(() => MathF.Abs(sea.Height - 0.5f) < 0.15f && MathF.Abs(sea.Body.Velocity.Y) < 0.3f, seconds: 14);
            Assert.InRange(sea.Body.Angle, -12, 12);
            Assert.False(sea.Boat.isUnderWater);
        }
    }

    [Fact]
    public void It_can_be_held_by_its_sail_and_then_the_sea_takes_no_finger()
    {
        using var sea = new SeaRig();
        var sail = Camera.Main!.ToScreen(sea.Boat.Transform.Position + new Vector3(0.3f, 2));
        sea.Press(sail);
        sea.Press((1700, 300), finger: 1);
        sea.Move(sail + (0, 300));
        sea.Play(0.5f);
        Assert.True(sea.Boat.isDraging);
        Assert.False(BoatFloat.instance!.Floating);
        Assert.InRange(sea.Body.Position.Y, 1, 4);
    }

    [Fact]
    public void A_way_that_cuts_off_another_gives_the_boat_back_in_the_end()
    {
        using var sea = new SeaRig();
        var start = sea.Body.Position.X;
        sea.Boat.JointMove(start + 20, -1, duration: 4, enableDelay: 0, byY: true, jointEnabled: false);
        sea.Play(1);
        sea.Boat.JointMove(start + 6, 2, duration: 1, enableDelay: 0.5f, byY: false, jointEnabled: true);
        sea.Play(1.3f);
        Assert.False(sea.Boat.isTouchable);
        sea.Play(1);
        Assert.True(sea.Boat is { isTouchable: true, IsRotationFrozen: false, joint.Enabled: true });
        Assert.Equal(start + 6, sea.Boat.joint.Target.X, 0.11f);
        Assert.InRange(sea.Body.Position.Y, 1.5f, 2.2f);
    }

    [Fact]
    public void Grabbed_as_soon_as_a_way_ends_it_stays_in_the_hand()
    {
        using var sea = new SeaRig();
        sea.Boat.JointMove(sea.Body.Position.X + 2, -1, duration: 0.5f, enableDelay: 0, byY: true, jointEnabled: false);
        sea.PlayUntil(() => sea.Boat.isTouchable);
        sea.Press(sea.OnBoat);
        sea.Play(0.5f);
        Assert.True(sea.Boat is { isDraging: true, joint.Enabled: true });
    }

    [Fact]
    public void A_push_drives_it_over_sand_which_it_feels()
    {
        using var sea = new SeaRig();
        var bank = sea.Body.Position.X + 12;
        Scenes.Active.Root.Add("Sand", at: (bank, -4), new CircleCollider { Radius = 2.15f, Friction = 0.2f }).Tag = ConstantsBoat.sandTag;
        sea.Push();
        sea.PlayUntil(() => sea.Boat.onSand);
        Assert.Equal(0.6f, sea.Boat.joint.Damping);
        sea.Release();
        sea.PlayUntil(() => !sea.Boat.onSand && sea.Body.Position.X > bank + 1);
        Assert.Equal(1, sea.Boat.joint.Damping);
        sea.Play(0.1f);
        Assert.False(sea.Boat.IsRotationFrozen);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Minimised_it_stops_and_is_the_childs_again_afterwards(bool isHeld)
    {
        using var sea = new SeaRig();
        if (isHeld)
            sea.Carry(sea.OnBoat, (1500, 800));
        else
            sea.Push();
        sea.Play(1.5f);
        sea.Minimise(true);
        Assert.Equal((0, false), (sea.Body.Velocity.X, sea.Boat.isTouchable));
        sea.Minimise(false);
        sea.ReleaseAll();
        Assert.True(sea.Boat is { isTouchable: true, isDraging: false, IsRotationFrozen: false, joint.Enabled: false });
        sea.Play(2);
        sea.Push();
        sea.Play(1.5f);
        Assert.InRange(sea.Body.Velocity.X, 6, 8.2f);
    }

    [Fact]
    public void Minimised_on_its_way_out_it_is_not_given_away_too_early()
    {
        using var sea = new SeaRig(isReady: false);
        sea.Play(0.5f);
        sea.Minimise(true);
        sea.Minimise(false);
        sea.Play(0.5f);
        Assert.False(sea.Boat.isTouchable);
        sea.Play(1.5f);
        Assert.True(sea.Boat.isTouchable);
    }

    [Fact]
    public void Steady_frames_make_no_garbage()
    {
        using var sea = new SeaRig("Tug");
        sea.Play(3);
        Assert.Equal(0, Garbage.Of(() => sea.Play(0.3f)));
        sea.Push();
        // The pool grows until its first bubbles have faded.
        sea.Play(5);
        Assert.Equal(0, Garbage.Of(() => sea.Play(0.3f)));
        sea.Release();
        sea.Carry(sea.OnBoat, (1200, 900));
        sea.Play(4);
        Assert.Equal(0, Garbage.Of(() => sea.Play(0.3f)));
    }

    /// <summary>The greatest change of speed from one frame to the next.</summary>
    private static float Jerk(List<float> way)
    {
        var greatest = 0f;
        for (var i = 2; i < way.Count; i++)
            greatest = MathF.Max(greatest, MathF.Abs(way[i] - 2 * way[i - 1] + way[i - 2]));
        return greatest;
    }
}
