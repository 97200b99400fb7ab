using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Where a friend waits for the plane.</summary>
internal static class MeetingPlace
{
    /// <summary>Seconds until the pilot has seen what happens.</summary>
    private const float PilotWaits = 0.5f;

    /// <param name="met">What happens when the plane comes, each time.</param>
    public static SceneObject Make(string name, Action met, HeroAnimationType mood = HeroAnimationType.Happy)
    {
        var place = new SceneObject(name, new SortingGroup { Order = SkyThing.Behind });
        place.Add(new PlaneSighting { _pilotsAnswer = new HeroAnimationToObject(mood, PilotWaits) })._came.Add(met);
        return place;
    }
}
