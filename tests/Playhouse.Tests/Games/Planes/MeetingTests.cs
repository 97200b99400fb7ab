using Playhouse.Games.Planes;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Planes;

/// <summary>Whomever a plane meets on a real flight, the child has it back soon, and whole.</summary>
public sealed class MeetingTests : GameTests
{
    /// <summary>Seconds for which anybody may keep the plane.</summary>
    private const float Longest = 7;

    /// <summary>Units before the plane at which a friend comes.</summary>
    private const float Ahead = 9;

    private static PlaneBehaviour Plane => PlaneData.instance!.currentPlaneBehaviour!;

    private static bool Obeys => Plane.IsFree && Plane.SceneObject.ActiveInTree
        && PlaneData.instance!.currentPlaneManualModeController is { Enabled: true, CanControl: true };

    public static TheoryData<string, int> Flights => new(
        from plane in PlaneTemplates.All
        from seed in Enumerable.Range(1, 2)
        select (plane.Name, seed));

    [Theory]
    [MemberData(nameof(Flights))]
    public void Flown_at_random_the_plane_always_obeys_again_and_can_land(string plane, int seed)
    {
        TakeOff(plane, seed);
        var chance = new Random(seed);
        var friends = Friends();
        var taken = 0f;
        for (var (i, due) = (0, 0f); i < friends.Length * 3; due -= HostClock.SteadyFrame)
        {
            if (due <= 0)
            {
                Bring(friends[i++ % friends.Length]);
                due = chance.Next(1, 6);
            }
            MoveFingers(chance);
            Running.Frame();
            StayInTheSky();
            taken = Obeys ? 0 : taken + HostClock.SteadyFrame;
            Assert.True(taken <= Longest, $"Somebody keeps the plane: {string.Join(", ", friends.Where(IsNear))}");
            AssertWhole(friends);
        }
        Running.ReleaseAll();
        Land();
        AssertNothingFailed();
    }

    private static void AssertWhole(SpawnedObjectBase[] friends)
    {
        if (Obeys && Plane.Transform.Scale != Vector3.One)
            Assert.Fail($"A free plane has a scale of {Plane.Transform.Scale}: {string.Join(", ", friends.Where(IsNear))}");
    }

    private static bool IsNear(SpawnedObjectBase friend) =>
        friend.SceneObject.Active && (friend.Transform.Position - Plane.Transform.Position).Length < 40;

    /// <summary>Those of this world, whom the test alone brings.</summary>
    private static SpawnedObjectBase[] Friends()
    {
        Spawner.IsSpawningAllowed = false;
        return [.. Scenes.FindAll<SpawnedObjectBase>(Search.All).Where(static thing => thing.SpawnItem.isEncounter)];
    }

    /// <summary>Unless it is still busy.</summary>
    private static void Bring(SpawnedObjectBase friend)
    {
        if (friend.PauseAway)
            return;
        friend.SceneObject.Active = false;
        friend.Reset();
        var place = Plane.Transform.Position + (Vector3)(Plane.Direction * Ahead);
        friend.Spawn(place with { Y = Calc.Clamp(place.Y, 0, 100) }, Quaternion.Identity, Plane.Direction);
    }

    /// <summary>It would land in the middle of the test.</summary>
    private static void StayInTheSky()
    {
        if (Obeys && Plane.Transform.Position.Y < 2)
            Plane.Transform.Position = Plane.Transform.Position with { Y = 12 };
    }

    private void MoveFingers(Random chance)
    {
        if (chance.Next(12) > 0)
            return;
        var finger = chance.Next(2);
        Vector2 place = (chance.Next(300, 1900), chance.Next(20, 1060));
        switch (chance.Next(5))
        {
            case 0:
                Running.Release(finger);
                break;
            case 1:
                Running.Tap(place, finger);
                break;
            case 2:
                Running.Tap(Camera.Main!.ToScreen(Plane.Transform.Position), finger);
                break;
            default:
                Running.Press(place, finger);
                break;
        }
    }

    private void TakeOff(string plane, int seed)
    {
        Running.Seed = seed;
        Open(GlobalSceneManager.Menu);
        ReadyPlane.Choose(plane);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsPlanes.KeyOf(ConstantsPlanes.planesScene));
        PlayUntil(() => PlaneData.instance is { currentPlaneTakeoffController.Enabled: true } && Plane.Mode == PlaneMode.None);
        PlayUntil(() =>
        {
            Running.Tap((960, 640));
            return Plane.Mode == PlaneMode.Autopilot;
        });
    }

    private void Land()
    {
        foreach (var friend in Friends().Where(static friend => !friend.PauseAway))
            friend.SceneObject.Active = false;
        PlayUntil(() => Obeys);
        Running.Press((1300, 60));
        PlayUntil(() => Plane.ChassisState && Plane.Transform.Position.Y < Plane.MinY + 1, seconds: 40);
        Running.Release();
        PlayUntil(() => !Plane.Enabled, seconds: 20);
    }
}
