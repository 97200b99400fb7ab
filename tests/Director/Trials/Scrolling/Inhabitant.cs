using Stage;

namespace Director.Trials.Scrolling;

/// <summary>Who or what stands on an island or a card.</summary>
/// <param name="Foot">From the drawing's origin down to where it stands, in units at its full size.</param>
internal sealed record Inhabitant(string Drawing, float Size, float Foot, Clip Greeting, string Voice)
{
    public static readonly Inhabitant Raccoon = Animal("raccoon", Movements.Wave) with { Hat = "hat-wizard" };
    public static readonly Inhabitant Panda = Animal("panda", Movements.Clap);
    public static readonly Inhabitant Penguin = Animal("penguin", Movements.Hop);
    public static readonly Inhabitant Tiger = Animal("tiger", Movements.Cheer);
    public static readonly Inhabitant Cat = Animal("cat", Movements.Wave);
    public static readonly Inhabitant Bird = new("meadow/bird", 0.75f, 1.85f, Movements.Hop, "chirp") { Rest = Movements.Idle };
    public static readonly Inhabitant Car = new("car", 0.8f, 1.9f, Movements.Hop, "horn") { Paint = "#8fd8f0" };
    public static readonly Inhabitant Plane = new("plane", 0.75f, 2.1f, Movements.Wobble, "whoosh") { Paint = "#fff0a8" };
    public static readonly Inhabitant House = new("house", 0.95f, 2.15f, Movements.Squash, "knock");
    public static readonly Inhabitant Tree = new("tree", 0.95f, 2.15f, Movements.Wobble, "rustle");
    public static readonly Inhabitant Boat = new("transition/boat", 0.65f, 2.85f, Movements.Wobble, "bell") { Paint = "#ff9d92" };
    public static readonly Inhabitant Duck = new("duck", 1.3f, 0.05f, Movements.Hop, "boing");

    private Clip Rest { get; init; } = Movements.Still;

    private string? Hat { get; init; }

    private string? Paint { get; init; }

    public string Name => Drawing[(Drawing.IndexOf('/') + 1)..];

    /// <summary>Stands it on the spot of an island or a card, and makes the view that looks after it.</summary>
    public Exhibit MoveInto(SceneObject home, float scale)
    {
        var thing = Content.Figure(Drawing, Size * scale);
        var figure = thing.Get<Figure>()!;
        if (Hat != null)
            figure.Put("hat", Content.Figure(Hat, 1.3f));
        if (Paint != null)
            figure.Part("paint").GetBelow<SpriteRenderer>()!.Color = Color.Parse(Paint);
        var spot = home.Get<Figure>()!.Part("spot").Transform.LocalPosition;
        home.Add(thing, at: spot + (0, Foot * Size * scale, 0));
        var animator = thing.Add(new Animator(AnimatorMachine.Reactions(new("rest", Rest), new MachineState("hello", Greeting))));
        return new Exhibit { _inhabitant = animator, _voice = Content.Sound(Voice) };
    }

    private static Inhabitant Animal(string drawing, Clip greeting) =>
        new(drawing, 0.6f, 3.2f, greeting, "meadow/giggle") { Rest = Movements.Idle };
}
