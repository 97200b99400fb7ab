namespace Playhouse.Games.Planes;

/// <summary>A block of land while it is laid out: things are put on it by x, from its middle, and by depth, from the road.</summary>
internal sealed class Plot(SceneObject block, PlaneWorld world, HazeByDepth haze)
{
    /// <summary>Half of what may be covered.</summary>
    public const float HalfWidth = 75;

    /// <summary>Beyond which a neighbour would be seen to come and go.</summary>
    public const float Deepest = 46;

    /// <summary>Between two seeds of a sunflower, which fill a disc evenly and never stand in rows.</summary>
    private const float GoldenAngle = 2.39996f;

    /// <summary>Something with a name of its own in the world's drawings, as in "cow".</summary>
    /// <param name="size">1 is what suits the depth: far things are drawn larger, or they would be lost.</param>
    public SceneObject Put(string thing, float x, float depth, float size = 1)
    {
        var drawing = $"{world.Name}-{thing}";
        var scale = size * SizeAt(depth);
        var figure = Content.Figure($"planes/{drawing}", scale);
        figure.Transform.LocalPosition = (x, 0, depth);
        SceneryLife.Wake(figure, drawing);
        haze.Cover(figure, depth);
        return block.Add(figure);
    }

    /// <summary>A loose group of things, taken in turn.</summary>
    /// <param name="spread">From its middle, across and in depth.</param>
    public void Scatter(ReadOnlySpan<string> things, int count, float x, float depth, Vector2 spread, float size = 1)
    {
        for (var i = 0; i < count; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * GoldenAngle + x);
            var away = MathF.Sqrt((i + 0.5f) / count);
            var thing = Put(things[i % things.Length], x + cosine * away * spread.X, depth + sine * away * spread.Y, size * (0.85f + i * 0.37f % 0.3f));
            if (i % 2 == 1)
                thing.Transform.Scale = Vector3.Scale(thing.Transform.Scale, (-1, 1, 1));
        }
    }

    /// <summary>A lake, a field, a lawn: flat on the ground.</summary>
    public void Paint(Color color, float x, float depth, float width, float length)
    {
        const int corners = 28;
        var outline = new Vector2[corners];
        for (var i = 0; i < corners; i++)
        {
            var angle = i * MathF.Tau / corners;
            var (sine, cosine) = MathF.SinCos(angle);
            var bulge = 1 + 0.07f * MathF.Sin(3 * angle + x) + 0.05f * MathF.Sin(5 * angle + depth);
            outline[i] = (cosine * bulge * width / 2, (sine * bulge - 1) * length / 2);
        }
        // Its origin is its far end, so that all that stands on it is drawn later.
        var patch = block.Add("Patch", at: (x, 0, depth + length / 2), new PolygonRenderer { Points = outline, Color = color });
        patch.Transform.LocalAngles = (90, 0, 0);
        haze.Cover(patch, depth);
    }

    private static float SizeAt(float depth) => 0.5f + 0.018f * MathF.Max(0, depth);
}
