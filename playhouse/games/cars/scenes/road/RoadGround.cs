namespace Playhouse.Games.Cars;

/// <summary>The ground of the race: a lane between two strips of grass, solid along the line on which the wheels roll.</summary>
internal static class RoadGround
{
    /// <summary>How far the grass behind the lane lies above the wheels' line: there the scenery stands.</summary>
    public const float Verge = 2.1f;

    /// <summary>Where the foot of a thing is that stands behind the lane: the grass hides it.</summary>
    public const float Foot = Verge - 0.4f;

    /// <summary>Where the lane ends on both sides, above and below the wheels' line.</summary>
    public const float LaneTop = 1.1f;

    /// <inheritdoc cref="LaneTop"/>
    public const float LaneBottom = -1.55f;

    /// <summary>How far below the wheels' line the earth begins, if the grass before the lane is a narrow strip.</summary>
    public const float GrassDepth = 3.7f;

    /// <summary>The height of its darker edge.</summary>
    public const float Edge = 0.4f;

    private const float Step = 1;

    // A seam between two pictures could be seen otherwise.
    private const float Overlap = 0.05f;
    private const float DashLength = 3;

    private static readonly Curve _narrow = new((0, GrassDepth - Edge));
    private static readonly Curve _deep = new((0, 1));

    /// <param name="heights">The height of the line on which the wheels roll, at each x from 0 to <paramref name="length"/>.</param>
    /// <param name="grass">How far below that line the grass ends at each x; by default a narrow strip.</param>
    /// <param name="snow">How deep wheels sink into it, from 0 to 1 at each x; by default 1 where the dress is snowy.</param>
    public static SceneObject Make(RoadStyle style, Curve heights, float length, Curve? grass = null, Curve? snow = null)
    {
        var ground = new SceneObject(ConstantsCars.Road,
            new EdgeCollider { Points = Line(heights, 0, length), Friction = 1 },
            new MeshRenderer { Mesh = Paint(style, heights, length, grass ?? _narrow), Order = RoadSortingOrders.Ground })
        {
            Tag = ConstantsCars.Road,
        };
        if (style.IsSnowy)
            ground.Add(SnowBed.Make(heights, length, snow ?? _deep));
        return ground;
    }

    private static Vector2[] Line(Curve heights, float from, float to)
    {
        var sections = (int)MathF.Ceiling((to - from) / Step);
        var line = new Vector2[sections + 1];
        for (var i = 0; i <= sections; i++)
        {
            var x = Calc.Lerp(from, to, (float)i / sections);
            line[i] = (x, heights.At(x));
        }
        return line;
    }

    private static Mesh Paint(RoadStyle style, Curve heights, float length, Curve grass)
    {
        var mesh = new Mesh();
        var line = Line(heights, -Overlap, length + Overlap);
        AddStrip(mesh, line, x => 0, style.Lane);
        AddStrip(mesh, line, x => -grass.At(x), style.Earth);
        for (var x = DashLength / 2; x < length; x += DashLength * 2)
            AddStrip(mesh, Line(heights, x, MathF.Min(x + DashLength, length)), x => 0, [(-0.95f, style.Dashes), (-1.1f, style.Dashes)]);
        return mesh;
    }

    /// <param name="offset">How far all bands are moved up from the line, at each x.</param>
    private static void AddStrip(Mesh mesh, Vector2[] line, Func<float, float> offset, (float Height, Color Color)[] bands)
    {
        foreach (var point in line)
        {
            foreach (var (height, color) in bands)
                mesh.Add(new MeshVertex((point.X, point.Y + offset(point.X) + height)) { Color = color });
            for (var band = 1; band < bands.Length && point != line[0]; band++)
            {
                var at = mesh.VertexCount - bands.Length + band;
                mesh.AddQuad(at - 1, at, at - bands.Length, at - bands.Length - 1);
            }
        }
    }
}
