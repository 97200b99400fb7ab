namespace Bookmaker;

/// <summary>
/// How the reader looks at a stand-up page, from the front and a little from above. Places are counted from the middle of the book.
/// </summary>
internal static class ReadersView
{
    private const float FieldOfView = 45;

    /// <summary>In units of a page, whose picture is 29 high.</summary>
    private const float PictureHeight = 29;

    private static readonly Vector3 _middle = (0, 11.2f, 0.5f);

    /// <summary>Where the player lays the book.</summary>
    public static Vector3 BookPlace { get; } = (0, 0, -2.9f);

    /// <summary>Where the eye is.</summary>
    public static Vector3 Eye { get; } = (0, 35.4f, -66.3f);

    /// <summary>The point of the table below what it looks at.</summary>
    public static Vector3 Middle { get; } = _middle.WithY(0);

    public static float Distance { get; } = Vector3.Distance(Eye, _middle);

    public static Vector3 Ahead { get; } = (_middle - Eye).Normalized;

    private static Vector3 Up { get; } = (0, Ahead.Z, -Ahead.Y);

    /// <summary>How far it looks down, in degrees.</summary>
    public static float Pitch { get; } = MathF.Asin(-Ahead.Y) * 180 / MathF.PI;

    /// <summary>How much a page is enlarged, so that in its middle a pixel of a drawing is one of the screen.</summary>
    public static float Scale { get; } = ScaleAt(Distance);

    /// <summary>How much something at this distance is enlarged, for a pixel of its drawing to be one of the screen.</summary>
    public static float ScaleAt(float distance) => 2 * distance * MathF.Tan(FieldOfView / 2 * MathF.PI / 180) / PictureHeight;

    /// <summary>Where a way from the eye leads on the screen: pixels from its upper left corner, all still to be divided by Z.</summary>
    public static Vector3 Project(Vector3 way)
    {
        var (ahead, up) = (Vector3.Dot(way, Ahead), Vector3.Dot(way, Up));
        var pixels = 540 / MathF.Tan(FieldOfView / 2 * MathF.PI / 180);
        return (way.X * pixels + 960 * ahead, 540 * ahead - up * pixels, ahead);
    }

    /// <summary>Where a point of the world is seen, in pixels from the middle of the screen, y up.</summary>
    public static Vector2 SeenAt(Vector3 point)
    {
        var seen = Project(point - Eye);
        return (seen.X / seen.Z - 960, 540 - seen.Y / seen.Z);
    }

    /// <summary>The point of the table that is seen at a height of the picture.</summary>
    /// <param name="y">In units of a page, from the middle of the picture.</param>
    public static Vector3 TableAt(float y)
    {
        var ray = Ahead * Distance + Up * (y * Scale);
        return Eye + ray * (-Eye.Y / ray.Y);
    }
}
