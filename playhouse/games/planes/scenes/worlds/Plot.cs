namespace Playhouse.Games.Planes;

/// <summary>A block of land while it is laid out: things are put on it by x, from its middle, and by depth, from the road.</summary>
/// <param name="side">-1 turns the whole layout round, and leaves the things themselves as they are.</param>
internal sealed class Plot(SceneObject block, PlaneWorld world, DistanceFog haze, int side)
{
    /// <summary>Half of the width that may be covered, in units.</summary>
    public const float HalfWidth = 75;

    /// <summary>The greatest depth. Beyond it, a neighboring block would be seen to come and go.</summary>
    public const float Deepest = 47;

    /// <summary>A depth so near that a path from there comes out from behind the road, wherever the camera is.</summary>
    public const float Roadside = -7;

    /// <summary>The golden angle in radians. Turned by it each time, points fill a disc evenly and never stand in rows.</summary>
    private const float GoldenAngle = 2.39996f;

    /// <summary>Puts a thing on the land by its name in the world's drawings, such as "cow".</summary>
    /// <param name="size">1 is what suits the depth: far things are drawn larger, or they would be lost.</param>
    public SceneObject Put(string thing, float x, float depth, float size = 1)
    {
        var drawing = $"{world.Name}-{thing}";
        var figure = Content.Figure($"planes/{drawing}", size * SizeAt(depth));
        figure.Transform.LocalPosition = (side * x, HeightAt(depth), depth);
        SceneryAnimations.Wake(figure, drawing);
        haze.Cover(figure, depth);
        return block.Add(figure);
    }

    /// <summary>Puts a thing on the land, looking to the other side.</summary>
    public SceneObject PutTurned(string thing, float x, float depth, float size = 1)
    {
        var turned = Put(thing, x, depth, size);
        turned.Transform.Scale = Vector3.Scale(turned.Transform.Scale, (-1, 1, 1));
        return turned;
    }

    /// <summary>Puts a loose group of things on the land, taken in turn.</summary>
    /// <param name="spread">From its middle, across and in depth.</param>
    public void Scatter(ReadOnlySpan<string> things, int count, float x, float depth, Vector2 spread, float size = 1)
    {
        for (var i = 0; i < count; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * GoldenAngle + x);
            var away = MathF.Sqrt((i + 0.5f) / count);
            var place = (X: x + cosine * away * spread.X, Depth: depth + sine * away * spread.Y);
            var ownSize = size * (0.85f + i * 0.37f % 0.3f);
            if (i % 2 == 0)
                Put(things[i % things.Length], place.X, place.Depth, ownSize);
            else
                PutTurned(things[i % things.Length], place.X, place.Depth, ownSize);
        }
    }

    /// <summary>Shows one of these groups, another one on each flight.</summary>
    public void OneOf(params Action<Plot>[] groups)
    {
        var versions = new SceneObject[groups.Length];
        for (var i = 0; i < groups.Length; i++)
        {
            versions[i] = block.Add($"Version {i + 1}");
            groups[i](new Plot(versions[i], world, haze, side));
        }
        block.Add("Surprise", new RandomEnvironment { versions = versions });
    }

    /// <summary>Paints a round patch of ground: a lake, a meadow, a clearing.</summary>
    public void Paint(Color color, float x, float depth, float width, float length) =>
        Lay([GroundShapes.Round(width, length, seed: x)], color, x, depth, length);

    public void Field(Color ground, Color rows, float x, float depth, float width, float length)
    {
        Lay(GroundShapes.Rows(width, length, 1), ground, x, depth, length);
        Lay(GroundShapes.Rows(width, length, (int)(width / 2.4f)), rows, x, depth, length);
    }

    /// <summary>Paints a path or a river, from the road or from farther away.</summary>
    public void Wind(Color color, (float X, float Depth) from, (float X, float Depth) to, float width)
    {
        var length = to.Depth - from.Depth;
        Lay([GroundShapes.Way(width, length, to.X - from.X, seed: from.X)], color, to.X, (from.Depth + to.Depth) / 2, length);
    }

    /// <summary>The ground slopes down to the road, which lies lower after the take-off.</summary>
    private static float HeightAt(float depth) => MathF.Min(0, depth - 1);

    private static float SizeAt(float depth) => 0.62f + 0.017f * MathF.Max(0, depth);

    private void Lay(Vector2[][] outlines, Color color, float x, float depth, float length)
    {
        // It lies at its far end, so that all that stands on it is drawn later.
        var patch = block.Add("Patch", at: (side * x, 0, depth + length / 2), new PolygonRenderer { Paths = outlines, Color = color });
        patch.Transform.LocalAngles = (90, 0, 0);
        patch.Transform.Scale = (side, 1, 1);
        haze.Cover(patch, depth);
    }
}
