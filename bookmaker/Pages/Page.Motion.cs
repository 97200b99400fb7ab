namespace Bookmaker;

// What moves. A motion stands alone on its line to begin with the page, or in the orders of another cue to wait for that.
public abstract partial class Page
{
    /// <summary>Moves all of these things to the same point.</summary>
    protected internal Motion Move(Things things, Spot to, float seconds, Ease ease = Ease.InOutSine) =>
        Motion("position", things, GoalOf(things.First, to) * Unit, seconds, ease, isOffset: false);

    /// <summary>Moves things from wherever they are when it starts.</summary>
    protected internal Motion MoveBy(Things things, float x, float y, float seconds, Ease ease = Ease.InOutSine) =>
        Motion("position", things, new Vector2(x, y) * Unit, seconds, ease, isOffset: true).By(things);

    /// <summary>Turns things to the left, from however they stand when it starts; to the right with fewer than 0 degrees.</summary>
    protected internal Motion Turn(Things things, float degrees, float seconds, Ease ease = Ease.InOutSine) =>
        Motion("rotation", things, (0, 0, degrees), seconds, ease, isOffset: true).By(things);

    /// <summary>Turns things until they stand at this angle, where 0 is upright.</summary>
    protected internal Motion TurnTo(Things things, float degrees, float seconds, Ease ease = Ease.InOutSine) =>
        Motion("rotation", things, (0, 0, degrees), seconds, ease, isOffset: false);

    /// <summary>Stands a thing at an angle to the page, as one turns a card: at 90 degrees it can't be seen.</summary>
    protected internal Motion FlipTo(Things things, float degrees, float seconds, Ease ease = Ease.InOutSine) =>
        Motion("rotation", things, (0, degrees, 0), seconds, ease, isOffset: false);

    /// <summary>Folds a thing upwards or down, as one folds a letter: at 90 degrees it can't be seen.</summary>
    protected internal Motion FoldTo(Things things, float degrees, float seconds, Ease ease = Ease.InOutSine) =>
        Motion("rotation", things, (degrees, 0, 0), seconds, ease, isOffset: false);

    /// <summary>Resizes things, where 1 is the size of the drawing.</summary>
    protected internal Motion Resize(Things things, float scale, float seconds, Ease ease = Ease.InOutSine) =>
        Motion("scale", things, (scale, scale, 1), seconds, ease, isOffset: false).By(things);

    /// <summary>Goes along paths, one after the other, wherever it stood before.</summary>
    /// <param name="seconds">For each path.</param>
    protected internal Travel Travel(Thing thing, Things along, float seconds) => new(this, thing, along, seconds);

    protected internal Fade Show(Things things, float seconds = 0.2f) => Faded("show", things, seconds);

    protected internal Fade Hide(Things things, float seconds = 0.2f) => Faded("hide", things, seconds);

    /// <summary>Plays frames of a thing from <see cref="PutFrames"/>; all of them without numbers.</summary>
    protected internal Frames PlayFrames(Thing frames, int from = 1, int to = 1, float secondsEach = 0.15f) =>
        FramesOf(frames, from, to).Set("time", secondsEach);

    /// <summary>One frame further with each start; after the last it stays there, or begins again with <c>Forever</c>.</summary>
    protected internal Frames NextFrame(Thing frames, int from = 1, int to = 1) => FramesOf(frames, from, to).Set("sequence", true);

    /// <summary>Lets a thing from <see cref="PutGlow"/> light up.</summary>
    protected internal Glow Glow(Thing thing, float seconds, float strength = 1, Ease ease = Ease.InOutSine) =>
        Eased(new Glow(this), ease).Set("object", Reference.ToShown(thing)).Set("time", seconds)
            .Set("opacity", new Vector2(0, strength)).Set("power", new Vector2(1, 1))
            .Set("size", new Vector2(0, 0)).Set("center", new Vector2(0, 0));

    /// <summary>Shows a variant in place of the others: <c>Change(frog["mouth.open"])</c>.</summary>
    protected internal Plain Change(Thing variant)
    {
        if (variant.Variety is null)
            throw Fault($"\"{variant.Name}\" is no variant, whose name would have a dot: \"mouth.open\"");
        var others = variant.Parent!.Children.Where(child => child != variant && child.Variety == variant.Variety).ToArray();
        return Together(Show(variant, 0), Hide(others, 0));
    }

    /// <summary>Changes to a variant now and then, for the blink of an eye: <c>Blink(snail["lids.closed"], every: 4)</c>.</summary>
    protected internal Wait Blink(Thing variant, float every)
    {
        var open = variant.Parent!.Children.First(child => !child.IsHidden && child.Variety == variant.Variety);
        return Every(every, Change(variant), Wait(0.12f).Then(Change(open)));
    }

    internal Motion IdleOf(Thing thing, string type, Vector3 way, float seconds, Ease ease) =>
        Motion(type, thing, way, seconds, ease, isOffset: true).Set("objects", Reference.ToBodies(thing))
            .Set("loop", true).Set("ping_pong", true);

    private Motion Motion(string type, Things things, Vector3 target, float seconds, Ease ease, bool isOffset)
    {
        // Turns are stored in radians, though the book keeps its nodes in degrees.
        var vector = type == "rotation" ? target * (MathF.PI / 180) : target;
        return Eased(new Motion(this, type), ease).Set("objects", Reference.ToPlaces(things)).Set("time", seconds)
            .Set("target_vector", vector).Set("is_offset", isOffset).Set("is_local", true);
    }

    private Fade Faded(string type, Things things, float seconds) =>
        new Fade(this, type).Set("objects", Reference.ToPlaces(things)).Set("time", seconds);

    private Frames FramesOf(Thing thing, int from, int to)
    {
        if (thing.Look is not FramesLook { Frames.Count: var count })
            throw Fault($"\"{thing.Name}\" has no frames: put it onto the page with PutFrames");
        if (from < 1 || to < 1 || from > count || to > count)
            throw Fault($"\"{thing.Name}\" has the frames 1 to {count}, so it can't play {from} to {to}");
        return new Frames(this).Set("object", Reference.ToShown(thing)).Set("from", from).Set("to", to);
    }

    /// <summary>The name of an ease in finished books, such as "Power1.easeInOut".</summary>
    internal static string NameOf(Ease ease)
    {
        if (ease == Ease.Linear)
            return "Power0.easeNone";
        var name = ease.ToString();
        var type = ((string[])["InOut", "In", "Out"]).First(type => name.StartsWith(type, StringComparison.Ordinal));
        return name[type.Length..] switch
        {
            "Quad" => "Power1",
            "Cubic" => "Power2",
            "Quart" => "Power3",
            "Quint" => "Power4",
            var function => function,
        } + ".ease" + type;
    }

    private static T Eased<T>(T cue, Ease ease) where T : Cue
    {
        var (function, type) = NameOf(ease).Split('.') is [var first, var last] ? (first, last) : default;
        return cue.Set("ease_type", type).Set("ease_function", function);
    }
}
