namespace Playhouse.Games.Planes;

/// <summary>A picture that the plane makes of stars.</summary>
public interface IStarPicture
{
    /// <summary>A star that is to be caught next; null once the picture is whole.</summary>
    Transform? MissingStar { get; }

    /// <summary>The share of its stars that are caught, from 0 to 1.</summary>
    float Share { get; }
}
