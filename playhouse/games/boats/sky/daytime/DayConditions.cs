namespace Playhouse.Games.Boats;

/// <summary>The times of a day at sea.</summary>
public enum DayConditions
{
    Morning = 0,
    Day = 1,
    Night = 2,
}
