/*
 * Encodes a clip as one table with a character for each shape, whose number and first depth follow
 * its place in the back-to-front list. Write asks Frames for each shape's timeline, and Frames
 * asks ClipPoses frame by frame where the shape lies. Sizes and positions are both scaled by
 * Pixels, so they stay in step.
 */
namespace Bookmaker;

/// <summary>Writes a clip as the player reads it. A frame tells only what has changed since the one before.</summary>
internal static class ClipWriter
{
    /// <summary>Pixels of a clip in a unit of 100 pixels of the page.</summary>
    private const float Pixels = Page.Unit * 50;

    /// <summary>
    /// In the same order as the numbers of now in Frames, since both are read by one index.
    /// </summary>
    private static readonly string[] _keys = ["translateX", "translateY", "scaleX", "rotate0", "rotate1", "scaleY"];

    public static byte[] Write(IReadOnlyList<ClipShape> shapes, ClipPoses poses, float framesPerSecond) => BOR.Encode(new Table
    {
        ["frames"] = poses.Count,
        ["frameRate"] = framesPerSecond,
        ["maxDepth"] = shapes.Count,
        ["characters"] = shapes.Select(object? (shape, i) => new Table
        {
            ["id"] = i + 1,
            ["width"] = shape.Picture.Picture.Width / shape.Picture.Picture.Scale * Pixels / 100,
            ["height"] = shape.Picture.Picture.Height / shape.Picture.Picture.Scale * Pixels / 100,
            ["timelines"] = new List<object?> { Frames(shape, i + 1, poses) },
        }).ToList(),
    });

    private static List<object?> Frames(ClipShape shape, int depth, ClipPoses poses)
    {
        var frames = new List<object?>();
        float[]? before = null;
        for (var frame = 0; frame < poses.Count; frame++)
        {
            // A hidden frame is null but leaves before alone, so a shape that returns tells only
            // what differs from when it was last seen.
            if (!shape.Steps.Contains(poses.LookOf(frame)))
            {
                frames.Add(null);
                continue;
            }
            var (right, up, at) = poses.Place(shape, frame);
            float[] now = [at.X * Pixels, at.Y * Pixels, right.X, -right.Y, -up.X, up.Y];
            var record = new Table();
            if (before == null)
                record["depth"] = depth;
            // A shape at rest still gets an empty record, which differs from the null of a hidden
            // one.
            for (var i = 0; i < now.Length; i++)
                if (before == null || before[i] != now[i])
                    record[_keys[i]] = now[i];
            frames.Add(record);
            before = now;
        }
        return frames;
    }
}
