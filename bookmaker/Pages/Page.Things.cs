namespace Bookmaker;

// Who stands where. What is put later lies above; points are in units of 100 pixels from the middle of the page, y up.
public abstract partial class Page
{
    /// <summary>The picture behind everything; by itself <c>spring-backdrop.svg</c> of the page <c>Spring</c>.</summary>
    protected internal Thing Backdrop(string drawing = "backdrop") =>
        Stand("Backdrop", Whole(drawing), (0, 0), null);

    /// <summary>
    /// A drawing with all of its parts. It is looked for among the page's own, then elsewhere in the book, then in <c>shared</c>.
    /// </summary>
    /// <param name="inside">What it stands in and moves with; <paramref name="at"/> then counts from there.</param>
    /// <param name="turn">In degrees, to the left.</param>
    protected internal Thing Put(string drawing, Spot at = default, float scale = 1, float turn = 0, Thing? inside = null) =>
        Build(drawing, at, scale, turn, inside);

    /// <summary>Another drawing in each language of the book.</summary>
    protected internal Thing PutByLanguage(string name, Spot at, (string Language, string Drawing)[] drawings, Thing? inside = null) =>
        Stand(name, new PictureLook(InLanguages(drawings, scale: 1)), at, inside);

    /// <summary>
    /// A thing that shows one of several pictures, for <see cref="PlayFrames"/> and its kin: drawings of their own, or the variants of a
    /// single one, in the order of its file. The first name becomes its own.
    /// </summary>
    /// <param name="first">The picture that shows at first, counted from 1.</param>
    protected internal Thing PutFrames(
        string[] drawings, Spot at = default, float scale = 1, float turn = 0, int first = 1, Thing? inside = null)
    {
        var thing = Stand(drawings[0], new FramesLook(FramesOf(drawings, scale), first), at, inside);
        (thing.Scale, thing.Degrees) = (scale, turn);
        return thing;
    }

    /// <summary>A drawing that shows nothing but its glow, once a <see cref="Glow"/> lights it.</summary>
    protected internal Thing PutGlow(string drawing, Spot at = default, float scale = 1, Thing? inside = null)
    {
        var thing = Stand(drawing, new GlowLook(Load(drawing, scale).Flat() with { Texture = drawing }), at, inside);
        thing.Scale = scale;
        return thing;
    }

    /// <param name="active">The drawing that it shows while it is pressed, or what it switches is off.</param>
    /// <param name="anchored">Keeps to its corner when the screen is wider or narrower than the page.</param>
    protected internal Thing Button(
        string drawing, Does does, Spot at, string? active = null, float scale = 1, bool anchored = false, Thing? inside = null)
    {
        var look = new ButtonLook(Flat(drawing, scale), active is null ? null : Flat(active, scale), does, anchored);
        var thing = Stand(drawing, look, at, inside);
        thing.Scale = scale;
        return thing;
    }

    /// <summary>A button with another drawing in each language of the book.</summary>
    protected internal Thing ButtonByLanguage(
        string name, Does does, Spot at, (string Language, string Drawing)[] drawings, float scale = 1, Thing? inside = null)
    {
        var thing = Stand(name, new ButtonLook(InLanguages(drawings, scale), Active: null, does, IsAnchored: false), at, inside);
        thing.Scale = scale;
        return thing;
    }

    /// <summary>A line of the story that nobody reads aloud: a word that somebody in the picture says.</summary>
    /// <param name="size">Of the letters, in pixels.</param>
    protected internal Thing PutWords(string line, Spot at, float width, float size, string color = "#5b4048", Thing? inside = null)
    {
        var box = new TextBox(at.In(inside), width, size, Color.Parse(color), Lines: 1);
        return new(this, line + "-text", inside, box.Middle) { Look = new TextLook(Book.Set(this, line, box)) };
    }

    /// <summary>A box of one color.</summary>
    protected internal Thing Box(string name, Spot at, float width, float height, string color, Thing? inside = null) =>
        Stand(name, new BoxLook(width, height), at, inside).Tinted(color);

    /// <summary>A place that can be touched, and shows nothing.</summary>
    protected internal Thing TapZone(string name, Spot at, float size, Thing? inside = null)
    {
        var thing = Stand(name, new TapZoneLook(), at, inside);
        // It is always 10 units of the finished book wide.
        thing.Scale = size * Unit / 10;
        return thing;
    }

    /// <summary>A rectangle that can be touched, and shows nothing: for <see cref="Pan"/> and <see cref="Lead"/>.</summary>
    protected internal Thing TapZone(string name, Spot at, float width, float height, Thing? inside = null) =>
        new(this, name, inside, at.In(inside)) { Look = new TapZoneLook(), Scale = height * Unit / 10, Stretch = width / height };

    /// <summary>A place for other things to stand in, to be moved together.</summary>
    protected internal Thing Place(string name, Spot at = default, Thing? inside = null) => Stand(name, null, at, inside);

    /// <summary>A place that cuts off what is <see cref="Thing.Clipped"/> in it.</summary>
    protected internal Thing Window(string name, Spot at, float width, float height, Thing? inside = null)
    {
        var thing = Stand(name, null, at, inside);
        thing.Extras["mask"] = new Table { ["size"] = new Vector2(width, height) * Unit };
        return thing;
    }

    /// <summary>A smooth line that things can follow. Those that turn with it are drawn as they look to the right.</summary>
    protected internal Thing Path(string name, (float X, float Y)[] points, bool closed = false)
    {
        var thing = new Thing(this, name, null, default) { PathEnd = points[closed ? 0 : ^1] };
        // The book measures turns from straight up.
        thing.Degrees = -90;
        thing.Extras["spline"] = new Table
        {
            ["points"] = Array.ConvertAll(points, point => new Vector3(-point.Y, point.X, 0) * Unit),
            ["smooth"] = 8,
            ["closed"] = closed,
        };
        return thing;
    }

    private Thing Stand(string name, Look? look, Spot at, Thing? inside) =>
        new(this, name, inside, at.In(inside)) { Look = look };
}
