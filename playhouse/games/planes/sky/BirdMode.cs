namespace Playhouse.Games.Planes;

/// <summary>What a <see cref="FlyingEntity"/> does.</summary>
public enum BirdMode
{
    None = 0,
    Fly = 1,

    /// <summary>It turns, and something else moves it.</summary>
    Slave = 2,
}
