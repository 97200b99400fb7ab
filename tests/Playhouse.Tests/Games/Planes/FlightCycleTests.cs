/*
 * Flies the same plane several times in one scene and compares what each flight did, then looks at
 * what is left after painting, leaving or minimising. FlyAndLand writes a flight down as text, and
 * Go presses a button beside the photo and waits out the change of scene. TakeOff needs the
 * take-off controller to be enabled, so it waits for that before it taps. LetGoOverRoad saves the
 * way down by setting the plane just above the road.
 */
using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;
using Photograph = Playhouse.Games.Vehicles.Photograph;

namespace Playhouse.Tests.Games.Planes;

/// <summary>From one flight to the next, without another choice of a plane.</summary>
public sealed class FlightCycleTests : GameTests
{
    private const string Sky = "planes/Planes";

    /// <summary>
    /// Read anew at each use, so it follows the current instance after a change of scene.
    /// </summary>
    private static PlaneData Holder => PlaneData.instance!;

    [Fact]
    public void The_third_flight_is_as_the_first()
    {
        Open(Sky);
        var first = FlyAndLand();
        Go("button-fly-again");
        FlyAndLand();
        Go("button-fly-again");
        // The texts hold the states in their order as well as places and wheels, so a signal sent
        // twice or a plane that starts elsewhere makes them differ.
        Assert.Equal(first, FlyAndLand());
        AssertNothingFailed();
    }

    [Fact]
    public void After_a_flight_the_plane_stands_on_its_wheels_to_be_painted()
    {
        Open(Sky);
        FlyAndLand();
        Go("button-paint-plane");
        Running.Play(1);
        Assert.True(Holder.animator!.GetBool("Chassis"));
        Assert.Equal(Holder.currentPlaneController!.heroPosition, HeroPlanes.instance!.Transform.Parent);
        AssertNothingFailed();
    }

    /// <summary>
    /// Each action plays up to one moment for leaving: in the hangar, just after the tap, in a dive
    /// with the finger still down, and one second after FlightStatus went off.
    /// </summary>
    [Fact]
    public void Left_at_any_moment_of_a_flight_nothing_of_it_reaches_the_menu() => AssertLeavesNothing(Sky,
        () => Running.Play(2.5f),
        () => TakeOff(0.5f),
        () =>
        {
            TakeOff(3);
            Running.Press((1500, 60));
            Running.Play(0.6f);
        },
        () =>
        {
            TakeOff(3);
            LetGoOverRoad();
            PlayUntil(() => !Holder.currentPlaneBehaviour!.FlightStatus);
            Running.Play(1);
        });

    [Fact]
    public void A_window_that_was_minimised_in_a_dive_leaves_the_plane_to_the_next_finger()
    {
        Open(Sky);
        TakeOff(3);
        var plane = Holder.currentPlaneBehaviour!;
        Running.Press((1500, 60));
        Running.Play(0.5f);
        Running.Host.Host.Pause(true);
        Running.Host.Host.Pause(false);
        // The finger is lifted only after the window is back, so the pause comes while it still
        // steers.
        Running.ReleaseAll();
        Running.Play(0.5f);
        Assert.Equal(PlaneMode.Autopilot, plane.Mode);
        Running.Press((960, 1000));
        Running.Play(1);
        // Screen heights grow upwards: 60 was the dive, and 1000 has to turn the nose almost
        // straight up.
        Assert.True(plane.Direction.Y > 0.9f, $"{plane.Direction}");
    }

    /// <param name="seconds">Since the tap.</param>
    private void TakeOff(float seconds)
    {
        PlayUntil(() => Holder.currentPlaneTakeoffController!.Enabled);
        Running.Tap((960, 700));
        Running.Play(seconds);
    }

    /// <summary>
    /// Level and half a unit above MinY, with no finger down, the plane goes on to land by itself.
    /// </summary>
    private static void LetGoOverRoad()
    {
        var plane = Holder.currentPlaneBehaviour!;
        plane.Direction = Vector2.Right;
        plane.Transform.Position = plane.Transform.Position with { Y = plane.MinY + 0.5f };
    }

    private void Go(string button)
    {
        PlayUntil(() => Scenes.Find(button) is { ActiveInTree: true });
        Running.Play(1);
        Running.Tap(button);
        // Both waits are needed. Right after the tap the screen is not covered yet, so waiting
        // only for it to be uncovered would end at once.
        PlayUntil(() => Running.IsCovered);
        PlayUntil(() => !Running.IsCovered);
    }

    /// <summary>Until the photo is there. Tells what could be seen and heard.</summary>
    private string FlyAndLand()
    {
        var plane = Holder.currentPlaneBehaviour!;
        var seen = new List<string>();
        void Note(AirVehicleFlyingState state) => seen.Add(state.ToString());
        Signals.Get<AirVehicleFlyingStateSignal>().AddListener(Note);

        Running.Play(1);
        seen.Add($"hangar {HeroPlanes.instance!.Transform.Parent!.SceneObject.Name} {plane.Transform.Position}");
        PlayUntil(() => Holder.currentPlaneTakeoffController!.Enabled);
        seen.Add($"road {plane.Transform.Position} {plane.ChassisState}");
        TakeOff(2.5f);
        seen.Add($"sky {plane.ChassisState}");
        LetGoOverRoad();
        PlayUntil(() => Photograph.instance!._photo.SceneObject.Active, seconds: 40);

        // The signal outlives the flight; without this the listener would go on adding to a list
        // that nobody reads.
        Signals.Get<AirVehicleFlyingStateSignal>().RemoveListener(Note);
        return string.Join(", ", seen);
    }
}
