namespace Playhouse.Games.AnimalMixing;

/// <summary>Each card plays a few moves of its game. Nothing cuts them off, so the parts keep inside the card's frame.</summary>
internal static class CardAnimations
{
    private static readonly Color _dusk = Color.Parse("#7478cc");

    /// <summary>Two creatures trade their heads, then their legs.</summary>
    public static Clip Creatures { get; } = new("creatures", 10,
    [
        .. Trade("lion-head", "elephant-head", at: 2, back: 7),
        .. Trade("frog-legs", "octopus-legs", at: 4.2f, back: 9.1f),
        Sway("lion-head", degrees: 3, every: 5, until: 10),
        Sway("elephant-head", degrees: -3, every: 5, until: 10),
        Blink("lion-lids", 3.4f, 8.4f),
        Blink("elephant-lids", 1.3f, 5.8f),
    ])
    { Loops = true };

    /// <summary>The bird flies and the fish swims; the fox and the hedgehog find their shadows.</summary>
    public static Clip Homes { get; } = new("homes", 9,
    [
        Clip.Move("bird", (0, 0, 0), (2.25f, 0.3f, 0.04f), (4.5f, 0.55f, -0.04f), (6.75f, 0.25f, 0.03f), (9, 0, 0)),
        Sway("wing-near", degrees: 42, every: 0.6f, until: 9, about: -26),
        Sway("wing-far", degrees: 34, every: 0.6f, until: 9, about: -22),
        Clip.Move("fish", (0, 0.3f, 0), (4.5f, -0.3f, 0), (9, 0.3f, 0)),
        Sway("fish-tail", degrees: 14, every: 1, until: 9),
        Sway("fox-tail", degrees: 6, every: 1.8f, until: 9),
        .. Arrive("fox", from: (0.2f, 0.55f), at: 3),
        .. Arrive("hedgehog", from: (-0.62f, 0.25f), at: 6.4f),
        Blink("fox-lids", 1, 5.8f),
        Blink("hedgehog-lids", 3.2f, 8.6f),
    ])
    { Loops = true };

    /// <summary>The bears get their hats, from the smallest to the biggest.</summary>
    public static Clip Party { get; } = new("party", 9.5f,
    [
        .. GetHat("small", from: (0.1f, 1), at: 3.2f),
        .. GetHat("middle", from: (-0.6f, 0.7f), at: 4.8f),
        .. GetHat("big", from: (-1, -0.05f), at: 6.4f),
        Blink("small-lids", 1.7f, 7.4f),
        Blink("middle-lids", 0.7f, 3.9f),
        Blink("big-lids", 2.5f, 5.6f),
    ])
    { Loops = true };

    /// <summary>A carrot goes into the basket, a dress into the wardrobe.</summary>
    public static Clip Pantry { get; } = new("pantry", 8.5f,
    [
        .. Arrive("carrot", from: (0.6f, 1.4f), at: 1.2f),
        .. Arrive("dress", from: (-1.5f, -0.2f), at: 5.4f),
        Clip.Turn("rabbit-head", (1.4f, 0), (1.9f, -6), (2.8f, -5), (3.3f, 4), (3.8f, -3), (4.3f, 0), (5.7f, 0), (6.2f, -4), (7.5f, 0)),
        Clip.Show("mouth", (0, "smile"), (3, "lick"), (4.2f, "smile")),
        Blink("rabbit-lids", 4.9f, 8),
    ])
    { Loops = true };

    /// <summary>The plane flies, the boat rocks, and its sailor waves.</summary>
    public static Clip Harbor { get; } = new("harbor", 6,
        Clip.Move("plane", (0, -0.12f, 0), (1.5f, 0.1f, 0.05f), (3, 0.32f, -0.02f), (4.5f, 0.1f, -0.1f), (6, -0.12f, 0)),
        Sway("plane", degrees: 3, every: 6, until: 6),
        Sway("scarf", degrees: 8, every: 0.5f, until: 6),
        Clip.Scale("propeller", [.. Beats(every: 0.1f, until: 6).Select(beat => new Key(beat.Time, 1, 0.8f + 0.2f * beat.Side))]),
        Sway("boat", degrees: 3.5f, every: 3, until: 6),
        Clip.Move("wave", (0, -0.06f, 0), (1.5f, 0.06f, 0), (3, -0.06f, 0), (4.5f, 0.06f, 0), (6, -0.06f, 0)),
        Clip.Turn("sailor-arm", (2, 0), (2.3f, 30), (2.6f, -5), (2.9f, 30), (3.2f, -5), (3.5f, 30), (3.9f, 0)),
        Blink("pilot-lids", 1.2f),
        Blink("sailor-lids", 4.6f))
    { Loops = true };

    /// <summary>An arm and a leg fly from the shelves to their places, the robot lights up and waves, and they fly back.</summary>
    public static Clip Robot { get; } = new("robot", 8,
    [
        .. Fit("arm", shelf: (1.76f, 0.5f), at: 1.4f),
        .. Fit("leg", shelf: (-2.7f, 0.06f), at: 2.9f),
        Clip.Show("light", (0, "off"), (3.7f, "on"), (6.8f, "off")),
        Clip.Show("mouth", (0, "smile"), (3.7f, "open"), (6.4f, "smile")),
        Blink("lids", 1, 5.2f),
        Clip.Turn("head", (0.8f, 0), (1.4f, -4), (2.2f, -4), (2.9f, 4), (3.7f, 0), (4.2f, 6), (4.8f, -6), (5.4f, 6), (6, 0)),
        // It is up whenever the leg passes below it.
        Clip.Turn("waving-arm", (2.3f, 0), (2.9f, -60), (3.7f, -55), (4.2f, -75), (4.6f, -50), (5, -75), (5.4f, -50), (5.8f, -75),
            (6.4f, -55), (7.4f, -60), (8, 0)),
    ])
    { Loops = true };

    /// <summary>The tiger is tucked in and yawns; the lamp goes out, and it sleeps a little.</summary>
    public static Clip Bedtime { get; } = new("bedtime", 11,
    [
        Clip.Turn("foot-left", (0, 0), (0.4f, 14), (0.8f, 0), (1.2f, 14), (1.6f, 0)),
        Clip.Turn("pompom", (0, 0), (1, 12), (2.4f, -10), (4, 6), (6, 0)),
        Clip.Lift("blanket", (1.8f, 0), (2.8f, 1.55f), (10, 1.55f), (10.8f, 0)),
        Clip.Lift("blanket-lower", (1.8f, 0), (2.8f, 0.56f), (10, 0.56f), (10.8f, 0)),
        Clip.Move("toy", (1.8f, 0, 0), (2.8f, -0.38f, 0.56f), (10, -0.38f, 0.56f), (10.8f, 0, 0)),
        Clip.Show("paws", (0, "none"), (2.8f, "holding"), (10, "none")),
        Clip.Show("mouth", (0, "smile"), (3.2f, "o"), (3.5f, "open"), (4.3f, "o"), (4.6f, "smile")),
        Clip.Show("lids", (0, "open"), (1.1f, "closed"), (1.23f, "open"), (2.8f, "half"), (3.4f, "closed"), (9.6f, "half"), (9.9f, "open")),
        Clip.Turn("head", (3.2f, 0), (3.9f, 8), (4.8f, 5), (6.2f, 7), (7.6f, 5), (9, 7), (9.9f, 0)),
        Clip.Fade("light", (4.7f, 1), (4.9f, 0), (9.3f, 0), (9.5f, 1)),
        Dim("room", _dusk),
        Dim("lamp", Color.Lerp(_dusk, Color.White, 0.5f)),
        Dim("bed", Color.Lerp(_dusk, Color.White, 0.85f)),
        Clip.Scale("zzz", (5, 0), (5.6f, 0.8f), (6.7f, 1.2f), (7, 0), (7.1f, 0), (7.7f, 0.8f), (8.8f, 1.2f), (9.1f, 0)),
        Clip.Move("zzz", (5, 0, 0), (7, 0.8f, 0.7f), (7.1f, 0, 0), (9.1f, 0.8f, 0.7f), (9.2f, 0, 0)),
    ])
    { Loops = true };

    /// <summary>Swaps two parts. The right one passes in front of the left one.</summary>
    private static ClipItem[] Trade(string left, string right, float at, float back)
    {
        const float Apart = 2.24f;
        const float Way = 0.8f;
        return [.. Cross(left, Apart, scale: 0.7f), .. Cross(right, -Apart, scale: 1.06f)];

        ClipItem[] Cross(string part, float x, float scale) =>
        [
            Clip.Move(part, (at, 0, 0), (at + Way, x, 0), (back, x, 0), (back + Way, 0, 0)),
            Clip.Scale(part, (at, 1), (at + Way / 2, scale), (at + Way, 1), (back, 1), (back + Way / 2, scale), (back + Way, 1)),
        ];
    }

    /// <summary>A thing leaves its shadow bare, pops up beside it, and lands on it 1.7 seconds after it left.</summary>
    /// <param name="from">Counted from its place.</param>
    private static ClipItem[] Arrive(string thing, Vector2 from, float at) =>
    [
        Clip.Move(thing, (at + 0.25f, 0, 0), (at + 0.4f, from.X, from.Y), (at + 1.2f, from.X, from.Y), (at + 1.7f, 0, 0)),
        Clip.Scale(thing, (at, 1), (at + 0.25f, 0), (at + 0.45f, 0), (at + 0.7f, 1.15f), (at + 0.85f, 1.05f), (at + 1.6f, 1.05f),
            (at + 1.75f, 1.1f, 0.9f), (at + 1.95f, 1)),
    ];

    private static ClipItem[] GetHat(string size, Vector2 from, float at) =>
    [
        .. Arrive($"{size}-hat", from, at),
        Clip.Stretch($"{size}-bear", (at + 1.7f, 1), (at + 1.85f, 0.93f), (at + 2.1f, 1.03f), (at + 2.3f, 1)),
        Clip.Show($"{size}-mouth", (0, "smile"), (at + 1.7f, "open"), (at + 2.9f, "smile")),
    ];

    /// <param name="shelf">Counted from the piece's place.</param>
    private static ClipItem[] Fit(string piece, Vector2 shelf, float at) =>
    [
        Clip.Move(piece, (at, shelf.X, shelf.Y), (at + 0.7f, 0, 0), (6.8f, 0, 0), (7.5f, shelf.X, shelf.Y)),
        Clip.Scale(piece, (at, 0.6f), (at + 0.6f, 1.15f), (at + 0.85f, 1), (6.8f, 1), (7.5f, 0.6f)),
    ];

    private static ClipItem Dim(string part, Color dark) =>
        Clip.Tint(part, (4.7f, Color.White), (5.1f, dark), (9.3f, dark), (9.6f, Color.White));

    private static ClipItem Blink(string lids, params float[] times) =>
        Clip.Show(lids, [(0, "open"), .. times.SelectMany(time => new (float, string?)[] { (time, "closed"), (time + 0.13f, "open") })]);

    private static ClipItem Sway(string part, float degrees, float every, float until, float about = 0) =>
        Clip.Turn(part, [.. Beats(every, until).Select(beat => (Key)(beat.Time, about + degrees * beat.Side))]);

    /// <summary>The turning points of a motion to and fro, with 1 and -1 for its sides.</summary>
    private static IEnumerable<(float Time, int Side)> Beats(float every, float until) =>
        Enumerable.Range(0, (int)MathF.Round(2 * until / every) + 1).Select(i => (i * every / 2, i % 2 == 0 ? 1 : -1));
}
