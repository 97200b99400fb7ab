namespace Playhouse.Games.Garage;

/// <summary>Which way the garage moves.</summary>
public enum GarageAnimation
{
    Previous = 0,
    Next = 1,
}
