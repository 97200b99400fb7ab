using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Planes;

/// <summary>From the flight into the game of a building site, and back, by pointer alone.</summary>
public sealed class BuildingSiteTests : GameTests
{
    private const string Flight = "planes/Planes";

    private static PlaneBehaviour Plane => PlaneData.instance!.currentPlaneBehaviour!;

    private static CraneController Crane => CraneController.instance!;

    [Fact]
    public void A_child_builds_all_bridges_and_flies_on()
    {
        VisitBridges();
        for (var bridge = 0; bridge < 3; bridge++)
        {
            PlayUntil(() => Crane.MissingParts.Count == 3 + bridge + bridge / 2);
            PlayUntil(() =>
            {
                if (Crane.MissingParts.FirstOrDefault(IsReady) is not { } part)
                    return Crane.MissingParts.Count == 0;
                Running.Drag(At(part.Transform.Position), At(part.PartTargetPlace.Transform.Position + (0.5f, 0.4f, 0)));
                Running.Play(1);
                return false;
            }, seconds: 40);
        }
        PlayUntil(() => Crane.MissingParts.Count == 3);

        Running.Tap("button-to-plane");
        PlayUntil(() => Plane is { SceneObject.ActiveInTree: true, IsFree: true, Mode: PlaneMode.Autopilot, FlightStatus: true });
        Running.Press((1500, 600));
        Running.Play(1.5f);
        Assert.Equal(PlaneMode.Manual, Plane.Mode);
        Assert.InRange(Camera.Main!.ToScreen(Plane.Transform.Position).X, 300, Screen.Width - 300);
        AssertNothingFailed();
    }

    [Fact]
    public void Left_for_home_in_the_middle_of_the_game_nothing_stays() => AssertLeavesNothing(Flight,
        VisitBridges,
        () =>
        {
            VisitBridges();
            PlayUntil(() => Crane.MissingParts.Any(IsReady));
            Running.Press(At(Crane.MissingParts[0].Transform.Position));
            Running.Move((900, 500));
        });

    private static bool IsReady(BridgePart part) =>
        part.IsHinged && part.PartTargetPlace.hasSupport && Camera.Main!.ToScreen(part.Transform.Position).Y < 820;

    private void VisitBridges()
    {
        if (!Running.IsStarted || !Running.IsIn(Flight))
            Open(Flight);
        PlayUntil(() => PlaneData.instance!.currentPlaneTakeoffController!.Enabled);
        Running.Tap((960, 700));
        PlayUntil(() => Plane.Mode == PlaneMode.Autopilot);
        Plane.Transform.Position = Scenes.Find("Site of the bridge")!.Transform.Position - (12, 0, 0);
        PlayUntil(() => Scenes.Find("button-bridge") is { ActiveInTree: true });
        Running.Play(0.5f);
        Running.Tap("button-bridge");
        PlayUntil(() => !Plane.SceneObject.Active);
        Running.Play(0.5f);
    }
}
