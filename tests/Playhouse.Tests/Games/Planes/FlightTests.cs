/*
 * Plays whole flights with fingers alone, as far as it can, and checks that each ends at the photo
 * and leaves the next one unspoilt. TakeOff, Land and FlyAndLand build on each other: the first
 * ends with the autopilot, the second when the plane is in Slave mode, the third when the buttons
 * are there. They wait for states of the plane rather than for fixed times, and tests that need a
 * moment in between stop at the matching helper. Screen points are counted from the bottom, so a
 * small second number means down.
 */
using Director;
using Playhouse.Games.Planes;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Planes;

/// <summary>Whole flights, from the hangar to the photo.</summary>
public sealed class FlightTests : GameTests
{
    private const string Flight = "planes/Planes";

    private static readonly Vector2 _ahead = (1500, 750);
    private static readonly Vector2 _down = (1300, 60);

    private static PlaneBehaviour Plane => PlaneData.instance!.currentPlaneBehaviour!;

    [Fact]
    public void A_child_flies_from_the_wheel_to_the_photo_and_once_more()
    {
        Enter(GamesType.PlanesGame);
        Running.Play(1);
        Running.Tap((960, 400));
        Running.Play(2);
        Running.Tap((960, 450));
        PlayUntil(() => Running.IsIn("planes/PaintingGarageIndoorPlanes"));
        Running.Play(1);
        Running.Tap("Next");
        Running.Play(2.5f);
        Running.Tap("Race");
        PlayUntil(() => Running.IsIn(Flight));

        FlyAndLand();
        Running.Tap("button-fly-again");
        // The old flight is over only when the plane has no mode and can be started again; a tap
        // before that would not be a take-off.
        PlayUntil(() => Plane.Mode == PlaneMode.None && PlaneData.instance!.currentPlaneTakeoffController!.Enabled);
        Running.Play(1);
        FlyAndLand();
        Running.Tap("button-other-plane");
        PlayUntil(() => Running.IsIn("planes/OutDoor"));
        Running.Play(1);
        GoHome();
        Assert.Null(PlaneData.instance);
        AssertNothingFailed();
    }

    /// <summary>
    /// Four resting places of a finger are tried, given in screen units from the plane.
    /// </summary>
    [Fact]
    public void Around_a_finger_that_rests_the_nose_neither_trembles_nor_goes_round()
    {
        Open(Flight);
        TakeOff();
        foreach (var beside in (Vector2[])[(0, 60), (0, 160), (60, -100), (-180, 100)])
        {
            // Back at the same height each time, so that the turns of the round before do not
            // bring it near the ground.
            Plane.Transform.Position = Plane.Transform.Position with { Y = 40 };
            Running.Play(1);
            Running.Press(Camera.Main!.ToScreen(Plane.Transform.Position) + beside);
            var turned = 0f;
            // 240 steps of a sixtieth are four seconds, looked at frame by frame.
            for (var i = 0; i < 240; i++)
            {
                var before = Plane.Direction;
                Running.Play(1 / 60f);
                // Amounts are added without their sign, so trembling cannot cancel itself out: one
                // degree to and fro in each frame makes 240 and fails, while a single turn towards
                // the finger stays within 180.
                turned += MathF.Abs(Calc.SignedAngle(before, Plane.Direction));
            }
            Running.Release();
            Assert.InRange(turned, 0, 180);
        }
    }

    [Fact]
    public void The_third_flight_is_as_the_first()
    {
        Open(Flight);
        var first = Count();
        for (var i = 0; i < 2; i++)
        {
            FlyAndLand();
            Running.Tap("button-fly-again");
            // The position near the start shows that the plane was really put back, not just
            // stopped where it landed.
            PlayUntil(() => !Plane.FlightStatus && Plane.Mode == PlaneMode.None && Plane.Transform.Position.X < 5);
            Running.Play(0.5f);
        }
        Assert.Equal(first, Count());

        // Anything made anew for each flight and not removed raises one of these numbers. MinY is
        // among them because a shifted ground would change the next landing.
        static (int Pilots, int Colliders, int Sounds, float Ground, int Kept) Count() => (
            Scenes.FindAll<HeroPlanes>(Search.All).Count, Scenes.FindAll<PlaneHitTrigger>(Search.All).Count,
            Scenes.FindAll<AirVehicleSound>(Search.All).Count, Plane.MinY, Scenes.Permanent.Root.GetAllBelow<Transform>(Search.All).Count);
    }

    [Fact]
    public void After_a_flight_the_plane_stands_on_its_wheels_to_be_painted()
    {
        Open(Flight);
        FlyAndLand();
        Running.Tap("button-paint-plane");
        PlayUntil(() => Running.IsIn("planes/PaintingGarageIndoorPlanes"));
        Running.Play(1);
        Assert.True(PlaneData.instance!.animator!.GetBool("Chassis"));
        AssertNothingFailed();
    }

    [Fact]
    public void A_finger_that_rests_on_the_picture_from_the_hangar_on_steers_in_the_end()
    {
        Open(Flight);
        Running.Press((960, 1000));
        PlayUntil(() => PlaneData.instance!.currentPlaneTakeoffController!.Enabled);
        // A second finger starts the plane, so the first is never lifted. It has to take over
        // without being pressed again.
        Running.Tap(_ahead, finger: 1);
        PlayUntil(() => Plane.Mode == PlaneMode.Manual);
    }

    [Fact]
    public void After_the_window_was_minimised_in_a_dive_the_next_finger_steers()
    {
        Open(Flight);
        TakeOff();
        Running.Press(_down);
        Running.Play(0.5f);
        Running.Host.Host.Pause(true);
        Running.Host.Host.Pause(false);
        Running.ReleaseAll();
        Running.Play(0.5f);
        // The finger from before the pause must no longer count, or the plane would still be in
        // Manual.
        Assert.Equal(PlaneMode.Autopilot, Plane.Mode);
        Running.Press((960, 1000));
        Running.Play(1);
        Assert.True(Plane.Direction.Y > 0.9f, $"{Plane.Direction}");
    }

    /// <summary>
    /// The moments go from the hangar over steering, landing and the wait before the photo to the
    /// finished photo with its buttons.
    /// </summary>
    [Fact]
    public void Left_at_any_moment_nothing_stays() => AssertLeavesNothing(Flight,
        () => Running.Play(2),
        () =>
        {
            TakeOff();
            Running.Press(_ahead);
            Running.Play(6);
        },
        () =>
        {
            Land();
            Running.Play(0.5f);
        },
        () =>
        {
            Land();
            PlayUntil(() => !Plane.Enabled, seconds: 30);
            Running.Play(5.9f);
        },
        FlyAndLand);

    /// <summary>Even if everything that there is hangs about the plane as it comes down, and the plane flies into it.</summary>
    [Fact]
    public void On_the_photo_are_only_plane_and_pilot()
    {
        Open(Flight);
        TakeOff();
        Running.Press(_ahead);
        Running.Play(8);
        Running.Move(_down);
        // The finger is still down here, so the plane is low with its wheels out but has not begun
        // to land by itself.
        PlayUntil(() => Plane.ChassisState && Plane.Transform.Position.Y < Plane.MinY + 1, seconds: 30);
        // Things are set out in a grid eight wide and three high, two units apart: number 10
        // stands 4 ahead and 2 up.
        foreach (var (i, thing) in Scenes.FindAll<SpawnedObjectBase>(Search.All).Index())
        {
            // Friends keep behind it: some would take the plane away again.
            var place = thing.SpawnItem.isEncounter ? new Vector3(-12, 3) : new Vector3(i % 8 * 2, i % 3 * 2);
            thing.Spawn(Plane.Transform.Position + place, Quaternion.Identity, Vector2.Right);
        }
        // Where the plane will stand.
        foreach (var site in Scenes.FindAll<RecurringPlace>())
            site._first = Plane.Transform.Position.X + 94;
        Running.Play(0.2f);
        // Letting go starts the landing, now with everything already in its way.
        Running.Release();
        PlayUntil(() => !Plane.Enabled, seconds: 30);
        // Long enough for the plane to be at rest and the picture to be about to be taken, so what
        // is in view now would be on it.
        Running.Play(5.9f);

        Assert.DoesNotContain(Scenes.FindAll<SpriteRenderer>(),
            static picture => IsGuest(picture.SceneObject) && IsSeen(picture.Transform.Position));
        // A building site is no guest by the test below, so its distance is checked on its own.
        Assert.DoesNotContain(Scenes.FindAll<RecurringPlace>(), site => site.WayFrom(Plane.Transform.Position.X) < 24);

        // Looks upwards from each picture, because the sprite may sit on a child of the thing that
        // was spawned.
        static bool IsGuest(SceneObject thing) => thing.GetAbove<SpawnedObjectBase>() != null || thing.GetAbove<SideSpawnedObject>() != null
            || thing.GetAbove<StarOnRoad>() != null || thing.GetAbove<Bird>() != null;

        // Goes by the middle of a picture alone; one that only reaches in with its edge is not
        // counted.
        static bool IsSeen(Vector3 place) => Camera.Main!.ToViewport(place) is { X: > 0 and < 1, Y: > 0 and < 1 };
    }

    /// <summary>Up to the buttons beside the photo.</summary>
    private void FlyAndLand()
    {
        Land();
        PlayUntil(() => Scenes.Find("button-fly-again") != null, seconds: 60);
        Running.Play(1);
    }

    private void Land()
    {
        TakeOff();
        Running.Press(_ahead);
        Running.Play(2);
        Running.Move(_down);
        // Both are asked for because letting go higher up, or with the wheels still in, need not
        // lead to a landing.
        PlayUntil(() => Plane.ChassisState && Plane.Transform.Position.Y < Plane.MinY + 1, seconds: 30);
        Running.Release();
        PlayUntil(() => Plane.Mode == PlaneMode.Slave);
    }

    private void TakeOff()
    {
        PlayUntil(() => Plane.Mode == PlaneMode.None && PlaneData.instance!.currentPlaneTakeoffController!.Enabled);
        Running.Tap((960, 640));
        PlayUntil(() => Plane.Mode == PlaneMode.Autopilot);
    }
}
