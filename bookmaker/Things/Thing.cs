namespace Bookmaker;

/// <summary>Something that stands on a page. Its named parts are things too: <c>snail["feeler-left"]</c>.</summary>
public class Thing
{
    private readonly List<Thing> _children = [];

    internal Thing(Page page, string name, Thing? parent, Vector3 at)
    {
        Page = page;
        Name = name;
        Parent = parent;
        At = at;
        Depth = at.Z;
        (parent?._children ?? page.Things).Add(this);
    }

    public string Name { get; }

    internal Page Page { get; }
    internal Thing? Parent { get; }
    internal IReadOnlyList<Thing> Children => _children;

    /// <summary>In units of 100 pixels, from what it stands on.</summary>
    internal Vector2 At { get; }

    /// <summary>Away from the reader, on a stand-up page.</summary>
    internal float Depth { get; }
    internal float Scale { get; set; } = 1;
    internal float Degrees { get; set; }

    /// <summary>Back from upright, on a stand-up page, in degrees.</summary>
    internal float Lean { get; init; }
    internal bool IsMirrored { get; private set; }
    internal int Layer { get; private set; }
    internal bool IsHidden { get; set; }
    internal float Opacity { get; private set; } = 1;
    internal Color32 Tint { get; private set; } = Color.White;
    internal bool IsClipped { get; private set; }

    /// <summary>"mouth" for the variant "mouth.open"; null for what is no variant.</summary>
    internal string? Variety => Packer.Part.PlaceOf(Name);

    /// <summary>What it shows; nothing for a mere place.</summary>
    internal Look? Look { get; set; }

    /// <summary>The drawing that it is a part of, and which one; none for what has no drawing.</summary>
    internal (Figure Drawing, int Part)? Figure { get; init; }

    /// <summary>What it has besides its look, by kind.</summary>
    internal Table Extras { get; } = new();

    /// <summary>Further keys of its node.</summary>
    internal Table Keys { get; } = new();

    /// <summary>It is heard, so it is on a page even where all that shows is printed.</summary>
    internal bool HasVoice => Extras.ContainsKey("audio");

    /// <summary>Answers fingers even where it is printed.</summary>
    internal bool IsFeltOnPaper => Look is ButtonLook or TapZoneLook;

    /// <summary>Moves by itself, on a node of its own within the one that cues move.</summary>
    internal bool IsIdling { get; private set; }

    /// <summary>How it answers touches of the whole of it.</summary>
    internal Tap? Tap { get; set; }

    /// <summary>A cue puts it into another thing.</summary>
    internal bool IsPutAway { get; set; }

    /// <summary>Somebody listens to touches of the whole of it.</summary>
    internal bool IsTouched { get => field || Tap != null; set; }

    /// <summary>What a finger does that takes hold of it, by the node that cues move; null for what stays where it is.</summary>
    internal Cue? Hold { get; private set; }

    /// <summary>Where the line ends that it is; null for what is no path.</summary>
    internal Spot? PathEnd { get; init; }

    /// <summary>It turns round to where it goes, so it begins as if it had just gone to the right.</summary>
    internal bool FacesItsWay { get; set; }

    /// <summary>How much wider than high it is made.</summary>
    internal float Stretch { get; init; } = 1;

    /// <summary>Outside of the node that cues move: these shift the thing, from the outermost on.</summary>
    internal List<Joint> Outer { get; } = [];

    /// <summary>Inside of that: these turn and resize it.</summary>
    internal List<Joint> Inner { get; } = [];

    /// <summary>The nodes that cues move, that moves by itself and can be touched, and that shows something; often all the same.</summary>
    internal int PlaceId { get; set; }
    internal int BodyId { get; set; }
    internal int ShownId { get; set; }

    /// <summary>The shape in which it can be touched, one for all parts of a drawing; none where its look will do.</summary>
    internal Shape? Feels => field ??= IsTouched ? FindFelt() : null;

    internal float ScaleOnPage => Scale * (Parent?.ScaleOnPage ?? 1);
    internal float DepthOnPage => Depth + (Parent?.DepthOnPage ?? 0);
    internal Vector2 PlaceOnPage => Parent is null ? At : Parent.ToPage(At);

    /// <summary>A part of its drawing, however deep inside; variants too, as in <c>frog["mouth.open"]</c>.</summary>
    public Thing this[string part] =>
        Parts().FirstOrDefault(thing => thing.Name == part) ?? throw Page.Fault(
            $"\"{Name}\" has no part \"{part}\": it has {string.Join(", ", Parts().Select(thing => $"\"{thing.Name}\""))}");

    /// <summary>Keeps the thing away when the page opens, until it is shown.</summary>
    public Thing Hidden()
    {
        IsHidden = true;
        return this;
    }

    /// <summary>Left and right change sides.</summary>
    public Thing Mirrored()
    {
        IsMirrored = true;
        return this;
    }

    /// <summary>Drawn above things of lower layers, wherever they stand; usually 0.</summary>
    public Thing InLayer(int layer)
    {
        Layer = layer;
        return this;
    }

    /// <summary>Lets through what lies behind; 1 is solid.</summary>
    public Thing SeeThrough(float opacity)
    {
        Opacity = opacity;
        return this;
    }

    /// <summary>Its colors are multiplied with this one.</summary>
    public Thing Tinted(string color)
    {
        Tint = Color.Parse(color);
        return this;
    }

    /// <summary>Shows only where a <see cref="Page.Window"/> that it stands in is.</summary>
    public Thing Clipped()
    {
        IsClipped = true;
        return this;
    }

    /// <summary>Keeps to an edge of the screen when that is wider or narrower than the page.</summary>
    public Thing Anchored(Edge edge, float zoom = 1)
    {
        Extras["anchor"] = new Table { ["side"] = edge.ToString().ToLowerInvariant(), ["zoom"] = zoom };
        return this;
    }

    /// <summary>Swings to both sides, for ever.</summary>
    public Thing Sway(float degrees, float seconds)
    {
        Idle("rotation", (0, 0, degrees), seconds);
        Swing = -degrees / 2;
        return this;
    }

    /// <summary>Goes up and down, for ever.</summary>
    public Thing Float(float height, float seconds) => Idle("position", (0, height * Page.Unit, 0), seconds);

    /// <summary>Drifts to a side and back, for ever.</summary>
    public Thing Drift(float way, float seconds) => Idle("position", (way * Page.Unit, 0, 0), seconds);

    /// <summary>Grows and shrinks a little, for ever: 0.03 is calm breath.</summary>
    public Thing Breathe(float share, float seconds) => Idle("scale", (share, share, 0), seconds);

    /// <summary>Turns round and round to the left; to the right with fewer than 0 seconds.</summary>
    public Thing Spin(float seconds)
    {
        var spin = Page.IdleOf(this, "rotation", (0, 0, seconds < 0 ? -360 : 360), Math.Abs(seconds), Ease.Linear);
        spin.Settings.Remove("ping_pong");
        IsIdling = true;
        return this;
    }

    /// <summary>Answers each touch with a bounce and a sound, and the orders by turns: the first touch gives the first.</summary>
    public Thing Answers(string sound, params ReadOnlySpan<Order> byTurns)
    {
        var tap = Page.Tap(this, sound);
        if (byTurns.Length == 1)
            tap.With(byTurns);
        else if (byTurns.Length > 1)
            tap.With(Page.ByTurns(byTurns).Forever());
        return this;
    }

    /// <summary>Its picture gets a texture of its own, for paint to spread on.</summary>
    internal void TakeOwnTexture()
    {
        if (Look is not PictureLook picture)
            throw Page.Fault($"\"{Name}\" can't be painted, as it is no single picture: paint its parts");
        Look = picture with
        {
            Shape = picture.Shape.Select(shape => shape with { Texture = $"{Page.Name}-paint-{++Page.PaintedPictures}" }),
        };
    }

    /// <summary>A node on which a motion of this kind is alone.</summary>
    internal Joint JointFor(string kind)
    {
        var joints = kind == "position" ? Outer : Inner;
        var joint = joints.Find(joint => !joint.Kinds.Contains(kind));
        if (joint is null)
            joints.Add(joint = new Joint());
        joint.Kinds.Add(kind);
        return joint;
    }

    /// <summary>How far its idle motion begins from its rest, in degrees.</summary>
    internal float Swing { get; private set; }

    /// <summary>How its sides are scaled on the page.</summary>
    internal Vector2 Size => new(Stretch * (IsMirrored ? -Scale : Scale), Scale);

    internal Vector2 ToPage(Vector2 point)
    {
        var own = Turned((point.X * Size.X, point.Y * Size.Y), Degrees) + At;
        return Parent is null ? own : Parent.ToPage(own);
    }

    internal Vector2 FromPage(Vector2 point)
    {
        var own = Turned((Parent is null ? point : Parent.FromPage(point)) - At, -Degrees);
        return (own.X / Size.X, own.Y / Size.Y);
    }

    /// <summary>Makes it something that a finger can take hold of.</summary>
    internal Thing HeldBy(Cue hold)
    {
        (Hold, IsTouched) = (hold, true);
        return this;
    }

    private static Vector2 Turned(Vector2 point, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(point.X * cos - point.Y * sin, point.X * sin + point.Y * cos);
    }

    private Thing Idle(string type, Vector3 way, float seconds)
    {
        IsIdling = true;
        Page.IdleOf(this, type, way, seconds, Ease.InOutSine);
        return this;
    }

    /// <summary>The corners of its drawing on the page; none for what has no drawing.</summary>
    internal IEnumerable<Vector2> CornersOnPage
    {
        get
        {
            if (FindFelt() is not var (picture, pivot, _))
                return [];
            var (left, top) = (picture.Corner.X - pivot.X, pivot.Y - picture.Corner.Y);
            var (right, bottom) = (left + picture.Width / picture.Scale, top - picture.Height / picture.Scale);
            return ((Vector2[])[(left, top), (right, top), (right, bottom), (left, bottom)]).Select(corner => ToPage(corner / 100));
        }
    }

    private Shape? FindFelt()
    {
        if (Figure is var (drawing, part))
            return drawing.Flat(part);
        return Look is FramesLook frames ? frames.Frames[frames.First - 1] : null;
    }

    internal IEnumerable<Thing> Parts() => Children.Concat(Children.SelectMany(child => child.Parts()));
}
