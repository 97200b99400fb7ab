using Playhouse.Games.Planes;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Planes;

/// <summary>Real flights on which the test alone decides who comes before the plane.</summary>
public abstract class EncounterTests : GameTests
{
    /// <summary>Units before the plane at which a friend comes.</summary>
    private const float Ahead = 15;

    private protected static PlaneBehaviour Plane => PlaneData.instance!.currentPlaneBehaviour!;

    private protected static bool Obeys => Plane.IsFree && Plane.SceneObject.ActiveInTree
        && PlaneData.instance!.currentPlaneManualModeController is { Enabled: true, CanControl: true };

    /// <summary>The friends of this world, whom the test alone brings.</summary>
    private protected static SpawnedObjectBase[] Friends()
    {
        Spawner.IsSpawningAllowed = false;
        return [.. Scenes.FindAll<SpawnedObjectBase>(Search.All).Where(static thing => thing.SpawnItem.isEncounter)];
    }

    /// <summary>Unless it is still busy.</summary>
    private protected static void Bring(SpawnedObjectBase friend)
    {
        if (friend.PauseAway)
            return;
        friend.SceneObject.Active = false;
        friend.Reset();
        var place = Plane.Transform.Position + (Vector3)(Plane.Direction * Ahead);
        friend.Spawn(place with { Y = Calc.Clamp(place.Y, 0, 100) }, Quaternion.Identity, Plane.Direction);
    }

    private protected static SpawnedObjectBase Bring(string name)
    {
        var friend = Friends().First(friend => friend.SpawnItem.item.Name == name);
        Bring(friend);
        return friend;
    }

    private protected void GoTo(string scene)
    {
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsPlanes.KeyOf(scene));
        PlayUntil(() => Running.IsIn(ConstantsPlanes.KeyOf(scene)));
        Running.Play(2);
    }

    private protected void TakeOff(string plane, int seed)
    {
        Running.Seed = seed;
        Open(GlobalSceneManager.Menu);
        DefaultPlane.Choose(plane);
        GoTo(ConstantsPlanes.planesScene);
        TakeOff();
    }

    private protected void TakeOff()
    {
        PlayUntil(() => PlaneData.instance is { currentPlaneTakeoffController.Enabled: true } && Plane.Mode == PlaneMode.None);
        PlayUntil(() =>
        {
            Running.Tap((960, 640));
            return Plane.Mode == PlaneMode.Autopilot;
        });
        // A tap on the button of a building site would end the flight.
        foreach (var site in Scenes.FindAll<MiniGameController>(Search.All))
            site.SceneObject.Active = false;
        Running.Play(1.5f);
    }
}
