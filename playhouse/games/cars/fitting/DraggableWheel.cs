namespace Playhouse.Games.Cars;

/// <summary>A wheel to be carried to the car.</summary>
public sealed class DraggableWheel : Component
{
    internal string wheelKey = "";
    internal bool isSkiing;

    /// <summary>How much larger than usual the car's wheel becomes.</summary>
    internal float percentOfScale = 0.3f;
}
