namespace Playhouse.Games.Planes;

/// <summary>What the plane makes of stars.</summary>
public interface IStarPicture
{
    /// <summary>One that is to be caught next; null once the picture is whole.</summary>
    Transform? MissingStar { get; }

    /// <summary>Of its stars that are caught.</summary>
    float Share { get; }
}
