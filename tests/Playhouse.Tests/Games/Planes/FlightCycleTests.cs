using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;
using Photograph = Playhouse.Games.Vehicles.Photograph;

namespace Playhouse.Tests.Games.Planes;

/// <summary>From one flight to the next, without another choice of a plane.</summary>
public sealed class FlightCycleTests : GameTests
{
    private static PlaneData Holder => PlaneData.instance!;

    [Fact]
    public void The_third_flight_is_as_the_first()
    {
        Open("planes/Planes");
        var first = FlyAndLand();
        Go("button-fly-again");
        FlyAndLand();
        Go("button-fly-again");
        Assert.Equal(first, FlyAndLand());
        AssertNothingFailed();
    }

    [Fact]
    public void After_a_flight_the_plane_stands_on_its_wheels_to_be_painted()
    {
        Open("planes/Planes");
        FlyAndLand();
        Go("button-paint-plane");
        Running.Play(1);
        Assert.True(Holder.animator!.GetBool("Chassis"));
        Assert.Equal(Holder.currentPlaneController!.heroPosition, HeroPlanes.instance!.Transform.Parent);
        AssertNothingFailed();
    }

    private void Go(string button)
    {
        PlayUntil(() => Scenes.Find(button) is { ActiveInTree: true });
        Running.Play(1);
        Running.Tap(button);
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
        Running.Tap((960, 700));
        PlayUntil(() => plane.Mode == PlaneMode.Autopilot);
        seen.Add($"sky {plane.ChassisState}");
        plane.Direction = Vector2.Right;
        plane.Transform.Position = plane.Transform.Position with { Y = plane.MinY + 0.5f };
        PlayUntil(() => Photograph.instance!._photo.SceneObject.Active, seconds: 40);

        Signals.Get<AirVehicleFlyingStateSignal>().RemoveListener(Note);
        return string.Join(", ", seen);
    }
}
