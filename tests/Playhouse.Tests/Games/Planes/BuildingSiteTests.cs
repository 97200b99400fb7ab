using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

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
        Visit("bridge");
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
            PlayUntil(() => Scenes.Find<SnailFamily>()!.Transform.LocalPosition.X > 5);
        }
        PlayUntil(() => Crane.MissingParts.Count == 3);

        PlayUntil(IsShownBack, seconds: 20);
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
        () => Visit("bridge"),
        () =>
        {
            Visit("bridge");
            PlayUntil(() => Crane.MissingParts.Any(IsReady));
            Running.Press(At(Crane.MissingParts[0].Transform.Position));
            Running.Move((900, 500));
        },
        () =>
        {
            Visit("rocket");
            Build("engine-a", "hull-a", "wing-a");
            Running.Tap("antenna-a");
        });

    [Fact]
    public void The_corner_leads_back_to_the_flight_and_a_bridge_stays_as_the_child_left_it()
    {
        Visit("bridge");
        var first = Crane._bridges[0].Get<Bridge>()!;
        for (var built = 0; built < 3; built++)
        {
            BridgePart? next = null;
            PlayUntil(() => (next = Crane.MissingParts.FirstOrDefault(IsReady)) != null);
            Running.Drag(At(next!.Transform.Position), At(next.PartTargetPlace.Transform.Position));
            // The last time in the middle of the next bridge's way in.
            Running.Play(built < 2 ? 1 : 4.5f);
            LeaveByCorner();
            Assert.Equal(built + 1, first.BridgeParts.Count(static part => part.SceneObject.ActiveInTree
                && Vector3.Distance(part.Transform.Position, part.PartTargetPlace.Transform.Position) < 1e-3f));
            Enter("bridge");
            Assert.Equal(built < 2 ? 2 - built : 4, Crane.MissingParts.Count);
            Assert.True(((HandTarget)Crane.MissingParts[0].PartTargetPlace.SceneObject).IsInSight);
        }
        AssertNothingFailed();
    }

    [Fact]
    public void A_second_tap_in_the_corner_does_not_lead_out_of_the_flight_too()
    {
        Visit("bridge");
        LeaveByCorner();
        LeaveByCorner();
        Running.Play(2);
        Assert.True(Running.IsIn(Flight));
        Running.Tap(Corner.Button);
        PlayUntil(() => !Running.IsIn(Flight));
    }

    [Fact]
    public void A_plane_that_has_left_the_road_for_a_site_still_lands()
    {
        Visit("bridge");
        LeaveByCorner();
        var site = Scenes.Find("Site of the bridge")!.Get<MiniGameController>()!;
        // While a finger steers it, it doesn't land.
        Running.Press(At(Plane.Transform.Position));
        Running.Play(1);
        SkimRoad();
        site.Init();
        Running.Play(0.5f);
        site.Exit();
        Running.Release();
        Plane.Transform.Position += (0, 20, 0);
        Running.Play(1);

        SkimRoad();
        PlayUntil(() => !Plane.FlightStatus);

        void SkimRoad()
        {
            Plane.Transform.Position = Plane.Transform.Position with { Y = Plane.MinY + 1 };
            PlayUntil(() => Plane.ChassisState);
        }
    }

    [Fact]
    public void A_half_built_rocket_waits_for_the_child()
    {
        Visit("rocket");
        Build("engine-a", "hull-b");
        Running.Tap("wing-c");
        LeaveByCorner();
        Assert.Equal(["engine-a", "hull-b", "wing-left", "wing-right"], OnShow());
        Enter("rocket");
        Build("antenna-a");
        Assert.Equal(["engine-a", "hull-b", "wing-c", "antenna-a"], MainRocket.instance!.Drawings);

        Visit("launch", "Jet");
        Build("stage-low-b");
        Running.Tap("stage-mid-a");
        LeaveByCorner();
        Assert.Equal(["stage-low-b", "stage-mid-a"], OnShow());
        Enter("launch");
        Build("stage-top-c");
        LeaveByCorner();
        Assert.Equal(["stage-low-b", "stage-mid-a", "stage-top-c"], OnShow());
        AssertNothingFailed();
    }

    [Fact]
    public void The_rocket_that_a_child_has_built_stays_on_its_isle()
    {
        Visit("rocket");
        Build("engine-b", "hull-c", "wing-a", "antenna-b");
        Assert.True(MainRocket.instance!.IsComplete);
        Build("antenna-b");
        Assert.True(MainRocket.instance.IsComplete);
        Running.Drag("antenna-b", (1500, 500));
        Running.Play(1);
        Assert.False(MainRocket.instance.IsComplete);

        // Two fingers carry two parts at once.
        Running.Press("antenna-a", finger: 1);
        Running.Press("antenna-c", finger: 2);
        Running.Move((900, 500), finger: 1);
        Running.Move((700, 500), finger: 2);
        Running.Release(finger: 2);
        Running.Release(finger: 1);
        Running.Play(1);
        Assert.Equal(["engine-b", "hull-c", "wing-a", "antenna-a"], MainRocket.instance.Drawings);

        Running.Tap("button-to-plane");
        Running.Play(0.5f);
        Assert.Equal(["engine-b", "hull-c", "wing-left", "wing-right", "antenna-a"], OnShow());
        AssertNothingFailed();
    }

    [Fact]
    public void One_rocket_after_the_other_flies_away()
    {
        Visit("launch", "Jet");
        var height = Camera.Main!.Transform.Position.Y;
        var sounds = LogSounds();
        foreach (var isLeft in (bool[])[false, true, false])
        {
            Build("stage-low-a", "stage-mid-c", "stage-top-b");
            PlayUntil(() => Camera.Main.Transform.Position.Y > height + 4);
            Assert.True(Scenes.Find<RocketLaunch>()!._flame.Active);
            if (isLeft)
            {
                Running.Tap("button-to-plane");
                PlayUntil(() => Scenes.Find("button-launch") is { ActiveInTree: true });
                Running.Play(0.5f);
                Running.Tap("button-launch");
            }
            PlayUntil(() => Camera.Main.Transform.Position.Y < height + 0.1f);
            Running.Play(0.5f);
            Assert.True(Scenes.Find("stage-low-a")!.Get<RocketDrag>()!.IsLoose);
        }
        Assert.Contains("say-lift-off.en", sounds.Heard);
        Running.Tap("button-to-plane");
        PlayUntil(() => Plane is { SceneObject.ActiveInTree: true, IsFree: true });
        AssertNothingFailed();
    }

    private static bool IsShownBack() => ((HandTarget)Scenes.Find("button-to-plane")!).OnScreen is { } button
        && Scenes.FindAll<HintHand>().Exists(hand => hand.Alpha > 0.9f && Vector2.Distance(hand.Position, button) < 60);

    private static IEnumerable<string> OnShow() =>
        Scenes.Find("On show")!.Child("Rocket")!.Transform.Children.Select(static part => part.SceneObject.Name);

    private static bool IsReady(BridgePart part) =>
        part.IsHinged && part.PartTargetPlace.hasSupport && Camera.Main!.ToScreen(part.Transform.Position).Y < 820;

    /// <summary>Each part flies to the rocket, or back from it.</summary>
    private void Build(params string[] parts)
    {
        foreach (var part in parts)
        {
            Running.Tap(part);
            Running.Play(1);
        }
    }

    private void LeaveByCorner()
    {
        Running.Tap((100, Screen.Height - 100));
        Running.Play(0.3f);
        Assert.True(Running.IsIn(Flight) && Plane.SceneObject.ActiveInTree);
    }

    private void Visit(string site, string plane = "Propeller")
    {
        var world = PlaneTemplates.All.Single(model => model.Name == plane).World;
        if (!Running.IsStarted || !Running.IsIn(Flight) || DefaultPlane.World != world)
        {
            Open(GlobalSceneManager.Menu);
            DefaultPlane.Choose(plane);
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(Flight);
            PlayUntil(() => PlaneGarageController.instance != null);
        }
        PlayUntil(() => PlaneData.instance!.currentPlaneTakeoffController!.Enabled);
        Running.Tap((960, 700));
        PlayUntil(() => Plane.Mode == PlaneMode.Autopilot);
        Plane.Transform.Position = Scenes.Find($"Site of the {site}")!.Transform.Position - (12, 0, 0);
        Enter(site);
    }

    private void Enter(string site)
    {
        PlayUntil(() => Scenes.Find($"button-{site}") is { ActiveInTree: true });
        Running.Play(0.5f);
        Running.Tap($"button-{site}");
        PlayUntil(() => !Plane.SceneObject.Active);
        Running.Play(0.5f);
    }
}
