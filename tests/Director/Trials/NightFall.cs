/*
 * Offers FallNight as an action of the developer overlay while this component is enabled; running
 * it needs DayNightController.instance to be set by then.
 */
using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>Brings the night to a sea: "run FallNight".</summary>
internal sealed class NightFall : Component
{
    protected internal override void OnEnable() => DeveloperOverlay.AddAction(nameof(FallNight), FallNight);

    protected internal override void OnDisable() => DeveloperOverlay.RemoveAction(nameof(FallNight));

    public static void FallNight() => DayNightController.instance!.ApplyDayCondition(DayConditions.Night);
}
