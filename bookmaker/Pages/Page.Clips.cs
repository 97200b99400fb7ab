namespace Bookmaker;

// What has a time of its own: drawings that dance, and skies that change.
public abstract partial class Page
{
    /// <summary>
    /// A drawing that moves through key poses, each from its second on: <c>(0.5f, ["mouth.open", ("arm-left", 60)])</c>. The last one
    /// ends it; make it the first again for a clip that plays <c>Forever</c>. Head, arms and tail go where the part "body" goes.
    /// </summary>
    protected internal Clip PutClip(
        string drawing, Spot at, (float Second, Bend[] Pose)[] poses, float scale = 1, float framesPerSecond = 30, Thing? inside = null)
    {
        var figure = Load(drawing, scale);
        KeyPose[] keys = [.. poses.Select(pose => new KeyPose(pose.Second, pose.Pose))];
        Check(drawing, figure, keys);
        var clip = new Clip(this, drawing, inside, at.In(inside))
        {
            Figure = (figure, 0),
            Scale = scale,
            FramesPerSecond = framesPerSecond,
        };
        var shapes = ClipShapes.Of(figure, keys);
        foreach (var (i, shape) in shapes.Index())
            _ = new Thing(this, $"{i + 1}", clip, shape.At) { Look = new PictureLook(shape.Picture) };

        var body = figure.Nodes.FirstOrDefault(node => node.Name == Clip.Body && node.Parent == 0);
        var motion = new ClipPoses(
            keys, framesPerSecond, body is null ? default : new Vector2(body.X, body.Y) / 100, shapes.Min(shape => LowestOf(shape)));
        var file = $"{Name}-{drawing}-clip-{Files.Count + 1}";
        Files.Add((file + ".bor", () => ClipWriter.Write(shapes, motion, framesPerSecond)));
        clip.Extras["timeline"] = new Table { ["swf"] = file };
        return clip;
    }

    /// <summary>
    /// Things that change together in the course of time: <c>Tracks("dawn").Fade(sky, (0, 0), (3, 1)).Up(sun, (1, -2), (4, 2))</c>.
    /// </summary>
    protected internal Tracks Tracks(string name, Ease ease = Ease.InOutSine) => new(this, name, ease);

    /// <summary>Plays all of a clip, or what lies between two seconds; backward when the second comes first.</summary>
    protected internal Playback PlayClip(Clip clip, float from = 0, float to = 0, float speed = 1) =>
        new Playback(this).Set("object", Reference.ToShown(clip)).Set("speed", speed)
            .Set("from", FrameOf(clip, from)).Set("to", FrameOf(clip, to));

    /// <summary>
    /// Buttons and a bar with which the child plays a clip, stops it, and looks for a place in it. Returns the button that plays it.
    /// </summary>
    protected internal Thing ClipControls(Clip clip, Spot at, float width = 5)
    {
        var controls = Place($"{clip.Name}-controls", at);
        controls.Keys["timeline_controls"] = true;
        var left = -width / 2 - 1.25f;
        var play = Control("PlayButton", "clip-play", (left, 0), controls);
        Control("PauseButton", "clip-pause", (left, 0), controls).Hidden();
        Control("StopButton", "clip-stop", (width / 2 + 1.25f, 0), controls);
        var ends = new Vector3(width / 2 * Unit, 0, 0);
        Place("ProgressBar", inside: controls).Keys["points"] = new[] { -ends, ends };
        var bar = Place("ProgressStateMask", inside: controls);
        Control("ProgressHandler", "clip-bar", (0, 0), bar, stretch: width / 5);
        Control("ProgressButton", "clip-handle", (-width / 2, 0), bar);
        _ = new Plain(this, "TimeLinePlayer", "Start", "Stop").Set("object", Reference.ToShown(clip));
        return play;
    }

    /// <summary>A place for what the app puts into the page. <see cref="CallApp"/> reaches it there.</summary>
    protected internal Thing PutHost(string name = "Host", Spot at = default)
    {
        var host = Place(name, at);
        host.Extras["object_host"] = new Table { ["path"] = name };
        return host;
    }

    private Thing Control(string name, string drawing, Spot at, Thing inside, float stretch = 1)
    {
        var figure = Load(drawing, 1);
        return new(this, name, inside, at.In(inside))
        {
            Look = new PictureLook(figure.Flat()),
            Figure = (figure, 0),
            IsTouched = true,
            Stretch = stretch,
        };
    }

    private int FrameOf(Clip clip, float second)
    {
        var frame = second * clip.FramesPerSecond;
        return clip is not Bookmaker.Tracks || frame == MathF.Round(frame) ? (int)MathF.Round(frame)
            : throw Fault($"\"{clip.Name}\" plays whole seconds, and {second} isn't one");
    }

    /// <summary>The lower edge of a shape, in units of 100 pixels above the drawing's own point.</summary>
    private static float LowestOf(ClipShape shape)
    {
        var (picture, pivot, _) = shape.Picture;
        return shape.At.Y + (pivot.Y - picture.Corner.Y - picture.Height / picture.Scale) / 100;
    }

    private void Check(string drawing, Figure figure, KeyPose[] poses)
    {
        if (poses is not [{ Seconds: 0 }, _, ..] || poses.Zip(poses.Skip(1)).Any(pair => pair.First.Seconds >= pair.Second.Seconds))
            throw Fault($"the clip of \"{drawing}\" needs a pose at second 0, and others of which each comes after the one before");
        string[] parts = [Clip.Whole, .. figure.Nodes.Where(node => node.Parent == 0).Select(node => node.Name)];
        foreach (var bend in poses.SelectMany(pose => pose.Bends))
            if (!(bend.IsVariant ? figure.Nodes.Any(node => node.Name == bend.Part) : parts.Contains(bend.Part)))
                throw Fault(
                    $"a clip can't bend \"{bend.Part}\" of \"{drawing}\": it has {string.Join(", ", parts.Select(p => $"\"{p}\""))}");
    }
}
