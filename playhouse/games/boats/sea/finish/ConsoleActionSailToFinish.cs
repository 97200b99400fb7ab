namespace Playhouse.Games.Boats;

/// <summary>Brings developers to the end of the way without the two minutes that it takes.</summary>
public sealed class ConsoleActionSailToFinish : Component
{
    /// <summary>So far before the finish port, in units.</summary>
    private const float Before = 40;

    protected override void OnEnable() => DeveloperOverlay.AddAction(nameof(SailToFinish), SailToFinish);

    protected override void OnDisable() => DeveloperOverlay.RemoveAction(nameof(SailToFinish));

    public void SailToFinish()
    {
        if (BoatsManager.instance is not { } sea || BoatDrag.instance is not { } boat)
            return;
        boat.Transform.SetPositionXY(sea._finishPortDistance - Before, boat.yPosition);
        DayNightController.instance?.ApplyDayCondition(DayConditions.Night);
    }
}
