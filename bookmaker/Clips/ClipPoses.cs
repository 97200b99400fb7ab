namespace Bookmaker;

/// <summary>Where the shapes of a clip are in each frame: slowly out of one key pose, and slowly into the next.</summary>
/// <param name="ground">How high the feet are above the drawing's own point, in units of 100 pixels.</param>
internal sealed class ClipPoses(KeyPose[] poses, float framesPerSecond, Vector2 body, float ground)
{
    /// <summary>What stays on the ground when the body leans; everything else hangs on it.</summary>
    private static readonly string[] _grounded = ["leg", "wheel", "shadow"];

    /// <summary>The last pose is where it may begin again, so no frame is left to it alone.</summary>
    public int Count => Math.Max(1, (int)MathF.Round(poses[^1].Seconds * framesPerSecond));

    /// <summary>The key pose whose variants a frame shows. The last one shows those with which the clip ends.</summary>
    public int LookOf(int frame) => frame == Count - 1 ? poses.Length - 1 : StepOf(frame);

    /// <summary>The key pose after which a frame comes.</summary>
    private int StepOf(int frame) => Math.Max(0, Array.FindLastIndex(poses, pose => pose.Seconds <= frame / framesPerSecond + 0.001f));

    public Placement Place(ClipShape shape, int frame)
    {
        var own = Between(shape.Part, frame);
        var placed = Placement.Of(own.Turn, own.Size, shape.At + own.At);
        if (shape.Part == Clip.Whole)
            placed = new Placement(Vector2.Right, Vector2.Up, shape.At);
        else if (shape.Part != Clip.Body && !_grounded.Any(name => shape.Part.StartsWith(name, StringComparison.Ordinal)))
            placed = placed with { At = About(Between(Clip.Body, frame), body, placed.At) };
        var whole = Between(Clip.Whole, frame);
        var outer = Placement.Of(whole.Turn, whole.Size, default);
        return new(outer.Turned(placed.Right), outer.Turned(placed.Up), About(whole, (0, ground), placed.At));
    }

    private static Vector2 About(Bend bend, Vector2 pivot, Vector2 point) =>
        Placement.Of(bend.Turn, bend.Size, pivot + bend.At).Turned(point - pivot) + pivot + bend.At;

    private Bend Between(string part, int frame)
    {
        var step = StepOf(frame);
        var from = poses[step];
        if (step + 1 == poses.Length)
            return from.Of(part);
        var to = poses[step + 1];
        var share = Math.Clamp((frame / framesPerSecond - from.Seconds) / (to.Seconds - from.Seconds), 0, 1);
        return from.Of(part).Towards(to.Of(part), (1 - MathF.Cos(share * MathF.PI)) / 2);
    }
}
