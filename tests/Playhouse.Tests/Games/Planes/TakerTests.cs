using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>What those who take the plane do with it.</summary>
public sealed class TakerTests : EncounterTests
{
    [Theory]
    [InlineData(false, 3.5f, 5)]
    [InlineData(true, 1, 2.2f)]
    public void A_jelly_spits_the_plane_out_after_a_while_or_as_soon_as_it_is_tickled_enough(bool isTickled, float earliest, float latest)
    {
        TakeOff("Banana", seed: 1);
        Bring("meet-jelly");
        PlayUntil(() => !Obeys);
        var eaten = Clock.Time;
        while (!Obeys)
        {
            if (isTickled)
                Running.Tap(Camera.Main!.ToScreen(Plane.Transform.Position));
            Running.Play(0.3f);
        }
        Assert.InRange(Clock.Time - eaten, earliest, latest);
        Assert.Equal(PlaneMode.Turbo, Plane.Mode);
    }

    [Fact]
    public void Fingers_that_go_on_tapping_a_jelly_neither_stop_the_plane_that_it_spits_out_nor_bring_it_back()
    {
        TakeOff("Banana", seed: 1);
        Bring("meet-jelly");
        PlayUntil(() => !Obeys);
        var belly = Plane.Transform.Position;
        PlayUntil(() => Obeys);
        for (var tap = 0; tap < 6; tap++)
        {
            Running.Tap(Camera.Main!.ToScreen(belly));
            Running.Play(0.3f);
            Assert.True(Obeys);
            Assert.True(tap != 2 || Vector3.Distance(belly, Plane.Transform.Position) > 12);
        }
    }

    [Fact]
    public void A_plane_that_is_taken_home_out_of_a_jelly_s_mouth_has_its_whole_ribbon()
    {
        TakeOff("Banana", seed: 1);
        var ribbon = Plane.SceneObject.GetAllBelow<TrailRenderer>(Search.All)[^1];
        var life = ribbon.Life;
        Bring("meet-jelly");
        PlayUntil(() => ribbon.Life < life / 2);
        GoTo(ConstantsPlanes.outdoorScene);
        Assert.Equal(life, ribbon.Life);
    }

    [Fact]
    public void A_portal_leads_far_up_and_down_again_and_out_to_the_right()
    {
        TakeOff("Propeller", seed: 1);
        Running.Tap((300, 640));
        PlayUntil(() => Plane.Orientation == PlaneOrientation.Left);
        var gates = Bring("meet-portal").SceneObject.GetBelow<Portal>()!;
        foreach (var (entry, exit, way) in ((Collider, Collider, float)[])
            [(gates.portalA, gates.portalB, 31.2f), (gates.portalB, gates.portalA, -31.2f)])
        {
            Plane.Transform.Position = entry.Transform.Position - (Vector3)(Plane.Direction * 5);
            PlayUntil(() => !Obeys);
            PlayUntil(() => Obeys);
            Assert.Equal(PlaneOrientation.Right, Plane.Orientation);
            Assert.Equal(entry.Transform.Position.Y + way, Plane.Transform.Position.Y, 0.5f);
            PlayUntil(() => exit.IsTrigger);
        }
    }

    [Theory]
    [InlineData(0, 7.5f)]
    [InlineData(4, 7)]
    public void A_whale_lifts_the_plane_above_its_fountain_and_lets_one_that_comes_in_high_up_jump(float entry, float height)
    {
        TakeOff("Propeller", seed: 1);
        var whale = Bring("meet-whale");
        Plane.Transform.Position = whale.Transform.Position + (-4, entry, 0);
        PlayUntil(() => !Obeys);
        PlayUntil(() => Obeys);
        Assert.Equal(height, Plane.Transform.Position.Y - whale.Transform.Position.Y, 0.3f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_bubble_machine_lets_the_plane_out_at_its_other_end_in_a_bubble_that_carries_it_on(int side)
    {
        TakeOff("Jet", seed: 1);
        if (side < 0)
            Running.Tap((300, 640));
        PlayUntil(() => Plane.GetPlaneDirection() == side);
        var machine = Bring("meet-bubbles").SceneObject.GetBelow<BubbleMachine>()!;
        Plane.Transform.Position = machine.Transform.Position - (5 * side, 0, 0);
        PlayUntil(() => !Obeys);
        PlayUntil(() => Obeys);
        var way = Plane.Transform.Position - machine.Transform.Position;
        Assert.InRange(way.X * side, 7, 10);
        Assert.Equal(3, way.Y, 0.3f);
        Plane.Transform.Position = machine.Transform.Position - (5 * side, 0, 0);
        PlayUntil(() => !Obeys);
    }

    [Fact]
    public void Lightning_strikes_once_each_time_that_its_cloud_comes()
    {
        TakeOff("Propeller", seed: 1);
        foreach (var _ in (int[])[1, 2])
        {
            var cloud = Bring("meet-thunder");
            PlayUntil(() => !Obeys);
            PlayUntil(() => Obeys);
            Assert.Equal(Plane._normalVelocity, Plane.VelocityTarget);
            Plane.Transform.Position = cloud.Transform.Position - (3, 0, 0);
            Assert.False(Running.TryPlayUntil(() => !Obeys, seconds: 2));
        }
    }

    /// <summary>However suddenly the plane stops and is flung away.</summary>
    [Theory]
    [InlineData("Banana", "meet-jelly")]
    [InlineData("Propeller", "meet-portal")]
    public void The_camera_never_jumps(string plane, string friend)
    {
        const float mostPerFrame = 6;
        TakeOff(plane, seed: 1);
        Running.Press((1700, 640));
        Running.Play(3);
        Bring(friend);
        var (place, speed) = (Camera.Main!.Transform.Position, Vector3.Zero);
        for (var frame = 0; frame < 480; frame++)
        {
            Running.Frame();
            var now = (Camera.Main!.Transform.Position - place) / HostClock.SteadyFrame;
            if (frame > 0)
                Assert.True((now - speed).Length <= mostPerFrame,
                    $"{frame / 60f:0.00} s: from {speed} to {now} a second while {Plane.Mode} {Plane.Velocity}");
            (place, speed) = (Camera.Main!.Transform.Position, now);
        }
    }
}
