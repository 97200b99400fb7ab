namespace Playhouse.Games.Boats;

/// <summary>A border between two times of the day. A boat that turns back before it changes nothing.</summary>
public sealed class SkyFadeBoatDetection : BoatDetection
{
    // The time of the day that begins for a boat from the left, and for one from the right.
    internal DayConditions leftEnterCondition;
    internal DayConditions rightEnterCondition;

    private bool _isOnBorder;

    /// <summary>The side on which the boat was last. None before the trip.</summary>
    private bool? _wasLeft;

    protected override void OnBoatEnter(BoatDrag boat) => _isOnBorder = true;

    protected override void OnBoatExit(BoatDrag boat) => _isOnBorder = false;

    /// <summary>A boat that visits an island may come out behind the border without having touched it.</summary>
    protected override void OnFrame()
    {
        if (_isOnBorder || Island.IsNear || BoatDrag.instance is not { } boat)
            return;
        var isLeft = boat.Transform.Position.X < Transform.Position.X;
        if (_wasLeft is { } wasLeft && wasLeft != isLeft)
            DayNightController.instance?.ApplyDayCondition(wasLeft ? leftEnterCondition : rightEnterCondition);
        _wasLeft = isLeft;
    }
}
