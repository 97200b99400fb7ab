namespace Playhouse.Games.Boats;

/// <summary>Brings developers to the end of the way without the two minutes that it takes.</summary>
public sealed class ConsoleActionSailToFinish : Component
{
    /// <summary>Units before the finish port at which the boat comes out.</summary>
    private const float Before = 40;

    private const float CameraDelay = 0.1f;

    protected override void OnEnable() => DeveloperOverlay.AddAction(nameof(SailToFinish), SailToFinish);

    protected override void OnDisable() => DeveloperOverlay.RemoveAction(nameof(SailToFinish));

    public void SailToFinish()
    {
        if (BoatsManager.instance is not { } sea || BoatDrag.instance is not { } boat)
            return;
        // The moon rises where the camera is as night falls.
        boat.Transform.SetPositionXY(SkyZones.NightBegins, boat.yPosition);
        Delay(() =>
        {
            DayNightController.instance?.ApplyDayCondition(DayConditions.Night);
            boat.Transform.SetPositionXY(sea._finishPortDistance - Before, boat.yPosition);
            BoatFloat.instance?.SetOff();
        }, CameraDelay);
    }
}
