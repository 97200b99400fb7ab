namespace Playhouse.Games.Shapes;

/// <summary>Each of the menu's pictures plays a few moves of its game.</summary>
internal static class GameStories
{
    /// <summary>The red ball finds the red hole; the others look on.</summary>
    public static Clip Colors { get; } = new("colors", 7,
    [
        .. Fit("red", way: (0, -1.18f), at: 1.5f, back: 4.8f),
        .. Nod("yellow", 2.6f, 5.8f),
        .. Nod("blue", 2.8f, 6),
        .. Blink("red", 0.6f, 6.2f),
        .. Blink("yellow", 1.2f, 4.4f),
        .. Blink("blue", 0.3f, 3.9f),
    ])
    { Loops = true };

    /// <summary>One star after the other, from the biggest to the smallest.</summary>
    public static Clip Sizes { get; } = new("sizes", 8,
    [
        .. Fit("big", way: (0, -1.12f), at: 1, back: 5.6f),
        .. Fit("medium", way: (0, -1.06f), at: 2, back: 5.9f),
        .. Fit("small", way: (0, -1), at: 3, back: 6.2f),
        .. Blink("big", 0.4f, 4.4f),
        .. Blink("medium", 0.9f, 7.2f),
        .. Blink("small", 1.5f, 4.9f),
    ])
    { Loops = true };

    /// <summary>The triangle fits; heart and square are glad.</summary>
    public static Clip Names { get; } = new("names", 7.4f,
    [
        .. Fit("triangle", way: (0, -1.1f), at: 1.9f, back: 5.2f),
        .. Nod("square", 3, 6.4f),
        .. Nod("heart", 3.2f, 6.6f),
        .. Blink("triangle", 0.8f, 6.7f),
        .. Blink("square", 1.7f, 5.2f),
        .. Blink("heart", 0.5f, 4.6f),
    ])
    { Loops = true };

    /// <summary>They fall, and are up again.</summary>
    public static Clip Extra { get; } = new("extra", 6.2f,
    [
        .. Fit("yellow", way: (0, -1.14f), at: 1.2f, back: 4),
        Clip.Lift("green", (0, 0), (1.5f, -0.25f), (3.1f, 0), (4.6f, -0.25f), (6.2f, 0)),
        Clip.Lift("blue", (0, -0.2f), (1.5f, 0), (3.1f, -0.2f), (4.6f, 0), (6.2f, -0.2f)),
        .. Beat("heart-1", 2),
        .. Beat("heart-2", 2.2f),
        .. Beat("heart-3", 2.4f),
        .. Blink("yellow", 0.6f, 5.2f),
        .. Blink("green", 1.9f, 4.9f),
        .. Blink("blue", 0.9f, 3.6f),
    ])
    { Loops = true };

    /// <summary>A shape leaps into its hole, is glad there, and leaps out again.</summary>
    private static ClipItem[] Fit(string shape, Vector2 way, float at, float back) =>
    [
        Clip.Move(shape, (at, 0, 0), (at + 0.2f, 0, 0.12f), (at + 0.55f, way.X, way.Y), (back, way.X, way.Y), (back + 0.4f, 0, 0.12f), (back + 0.55f, 0, 0)),
        Clip.Stretch(shape, (at - 0.25f, 1), (at, 0.88f), (at + 0.25f, 1.08f), (at + 0.55f, 0.86f), (at + 0.75f, 1.05f), (at + 0.9f, 1),
            (back - 0.2f, 1), (back, 0.9f), (back + 0.25f, 1.06f), (back + 0.55f, 0.94f), (back + 0.7f, 1)),
    ];

    private static IEnumerable<ClipItem> Nod(string shape, params float[] times) =>
        [Clip.Lift(shape, [(0, 0), .. times.SelectMany(time => new Key[] { (time, 0), (time + 0.15f, 0.12f), (time + 0.32f, 0) })])];

    private static IEnumerable<ClipItem> Beat(string heart, float at) =>
        [Clip.Scale(heart, (at, 1), (at + 0.15f, 1.25f), (at + 0.35f, 1))];

    private static IEnumerable<ClipItem> Blink(string shape, params float[] times) =>
        [Clip.Show($"{shape}-eyes", [(0, "open"), .. times.SelectMany(time => new (float, string?)[] { (time, "closed"), (time + 0.13f, "open") })])];
}
