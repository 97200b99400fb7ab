namespace Playhouse.Games.Planes;

/// <summary>What a <see cref="FlyingEntityLinear"/> does.</summary>
public enum FlyMode
{
    None = 0,

    /// <summary>It faces where it flies.</summary>
    FlyAway = 1,

    /// <summary>It turns upright again.</summary>
    FlyHome = 2,

    /// <summary>Something else moves it.</summary>
    Slave = 3,
}
