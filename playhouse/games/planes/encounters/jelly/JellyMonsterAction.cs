namespace Playhouse.Games.Planes;

/// <summary>What the parts of a jelly monster tell each other.</summary>
public enum JellyMonsterAction
{
    /// <summary>The plane is near.</summary>
    In_Sight = 0,

    /// <summary>It is at the mouth.</summary>
    Eat = 1,

    /// <summary>The stalk is down, and taps count.</summary>
    Touch_On = 2,

    /// <summary>The plane is inside.</summary>
    Timer_On = 3,
    Wiggle = 4,
    Touch_Counter_Completed = 5,

    /// <summary>The plane is spat out.</summary>
    Release = 6,
}
