using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>Keeps the time of the day at sea as it is, wherever the boat goes, until "run FallNight" brings the night.</summary>
internal sealed class NightFall : Component
{
    protected internal override void OnEnable() => DeveloperOverlay.AddAction(nameof(FallNight), FallNight);

    protected internal override void OnStart() => Remove<SkyFadeBoatDetection>();

    protected internal override void OnDisable() => DeveloperOverlay.RemoveAction(nameof(FallNight));

    public static void FallNight()
    {
        // Skies of another color belong to the day.
        Remove<ChangeSkyFade>();
        DayNightController.instance!.ApplyDayCondition(DayConditions.Night);
    }

    private static void Remove<T>() where T : BoatDetection
    {
        foreach (var zone in Scenes.FindAll<T>(Search.All))
            zone.SceneObject.Destroy();
    }
}
