namespace Playhouse.Games.Cars;

/// <summary>How many upgrades of a platform the car can carry.</summary>
public enum UpgradesAttachingBehavior
{
    /// <summary>One: the next comes only when the taken one is lost.</summary>
    Disposable = 0,

    /// <summary>All, but of balloons only two.</summary>
    Balloon = 1,

    /// <summary>All: when one is taken, the next comes at once.</summary>
    Default = 2,
}
