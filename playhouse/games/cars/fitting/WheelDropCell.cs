namespace Playhouse.Games.Cars;

/// <summary>A wheel of the car, in whose place another one can be put.</summary>
public sealed class WheelDropCell : Component
{
    internal WheelPosition wheelPosition;

    /// <summary>Its size on this car.</summary>
    internal float defaultWheelScale = 1;
}
