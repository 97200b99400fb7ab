namespace Playhouse.Games.Boats;

/// <summary>
/// Where camera, boat, sky and ground are while an island is open. All places are seen from the middle of its water line, at its full size.
/// </summary>
internal sealed record IslandView
{
    /// <summary>The picture's width, in heights.</summary>
    private const float Aspect = Screen.Width / (float)Screen.Height;

    /// <summary>The middle of the picture.</summary>
    public Vector2 Camera { get; init; } = (2.5f, 3.2f);

    /// <summary>Half of the picture's height.</summary>
    public float Size { get; init; } = 5.2f;

    /// <summary>The boat's. There is room for the longest between the ground and the picture's edge.</summary>
    public Vector2 Berth { get; init; } = (8.7f, 0.5f);

    /// <summary>Where the sun and the moon are: by default over the boat, beside the button that leads on.</summary>
    public Vector2 Sky { get; init; } = (7.3f, 6.7f);

    /// <summary>Where the post stands to which the boat is tied, from the ground. Null where it isn't tied.</summary>
    public Vector2? Post { get; init; } = (5.55f, 0.5f);

    /// <summary>How high the ground is above the water line.</summary>
    public float Ground { get; init; } = 0.85f;

    // The ends of the ground.
    public float GroundLeft { get; init; } = -6;
    public float GroundRight { get; init; } = 5.9f;

    /// <summary>Its game is played before the sky: no clouds, constellations and lighthouses are behind it.</summary>
    public bool NeedsClearSky { get; init; }

    /// <summary>It has neither ceiling nor walls: its game leads out of the picture, and brings walls of its own.</summary>
    public bool HasNoWalls { get; init; }

    public float Left => Camera.X - Size * Aspect;

    public float Right => Camera.X + Size * Aspect;

    public float Bottom => Camera.Y - Size;

    public float Top => Camera.Y + Size;
}
