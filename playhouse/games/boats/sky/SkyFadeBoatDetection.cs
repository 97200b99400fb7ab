namespace Playhouse.Games.Boats;

/// <summary>A border between two times of the day. A boat that turns back before it changes nothing.</summary>
public sealed class SkyFadeBoatDetection : BoatDetection
{
    // The time of the day that begins for a boat from the left, and for one from the right.
    internal DayConditions leftEnterCondition;
    internal DayConditions rightEnterCondition;

    private DayConditions selectedCondition;
    private bool isBoatMovingToRight = true;

    protected override void OnBoatEnter(BoatDrag boat)
    {
        isBoatMovingToRight = IsLeft(boat);
        selectedCondition = isBoatMovingToRight ? leftEnterCondition : rightEnterCondition;
    }

    protected override void OnBoatExit(BoatDrag boat)
    {
        if (IsLeft(boat) != isBoatMovingToRight)
            DayNightController.instance?.ApplyDayCondition(selectedCondition);
    }

    private bool IsLeft(BoatDrag boat) => boat.Transform.Position.X < Transform.Position.X;
}
