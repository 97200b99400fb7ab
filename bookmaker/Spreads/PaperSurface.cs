namespace Bookmaker;

/// <summary>How the open book lies on the table, so that what stands on it touches the paper: it rises steeply beside the spine.</summary>
internal static class PaperSurface
{
    /// <summary>Units of the world for one of the player's model of the book, which has a page 3 wide and 4.5 high.</summary>
    private const float ModelScale = 11;

    /// <summary>Width of one page, in units of the world.</summary>
    public const float PageWidth = 3 * ModelScale;

    /// <summary>How thick the book is, in units of the model.</summary>
    private const float SpineWidth = 0.5f;

    private const int Steps = 20;
    private const float Step = 0.15f;
    private const float Stiffness = 0.4f;

    /// <summary>Where the paper begins to bend, and what it bends to: away from the spine, and up.</summary>
    private static readonly Vector2 _spine = (0, 0.03f);
    private static readonly Vector2 _edge = (3.25f, 0.155f);
    private const float FirstAngle = 36;

    private static readonly Vector2[] _points = Bend();

    /// <summary>How high the paper lies there, in units of the world.</summary>
    /// <param name="x">Distance from the spine, to either side.</param>
    public static float HeightAt(float x)
    {
        x = MathF.Min(MathF.Abs(x) / ModelScale, _points[^1].X);
        var next = Math.Max(1, Array.FindIndex(_points, point => point.X >= x));
        var (from, to) = (_points[next - 1], _points[next]);
        return (from.Y + (to.Y - from.Y) * (x - from.X) / (to.X - from.X)) * ModelScale;
    }

    /// <summary>Where the pages meet, from the middle of the book: the more of them lie on the left, the farther right.</summary>
    /// <param name="read">The share of them that lies there.</param>
    public static float SpineAt(float read) => (read - 0.5f) * SpineWidth * ModelScale;

    private static Vector2[] Bend()
    {
        var points = new Vector2[Steps + 1];
        points[0] = _spine;
        var angle = FirstAngle * MathF.PI / 180;
        for (var i = 1; i <= Steps; i++)
        {
            points[i] = points[i - 1] + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * Step;
            var way = _edge - points[i];
            angle -= Stiffness * (angle - MathF.Atan2(way.Y, way.X));
        }
        return points;
    }
}
