namespace Playhouse.Games.Shapes;

/// <summary>Each of the menu's pictures plays a few moves of its game.</summary>
internal static class GamePictureAnimations
{
    /// <summary>The red ball finds the red hole; the others look on.</summary>
    public static Clip Colors { get; } = new("colors", 7,
    [
        .. Fit("red", way: 1.46f, at: 1.5f, back: 4.8f, blinks: [0.6f, 6.2f]),
        .. Rejoice("yellow", at: 2.6f, blinks: [1.2f, 5.4f]),
        .. Rejoice("blue", at: 2.8f, blinks: [0.3f, 4.9f]),
    ])
    { Loops = true };

    /// <summary>One star after the other, from the biggest to the smallest.</summary>
    public static Clip Sizes { get; } = new("sizes", 8,
    [
        .. Fit("big", way: 1.36f, at: 1, back: 5.6f, blinks: [0.4f, 7]),
        .. Fit("medium", way: 1.36f, at: 2, back: 5.9f, blinks: [0.9f, 7.2f]),
        .. Fit("small", way: 1.36f, at: 3, back: 6.2f, blinks: [1.5f, 7.6f]),
    ])
    { Loops = true };

    /// <summary>The triangle fits; heart and square are glad.</summary>
    public static Clip Names { get; } = new("names", 7.4f,
    [
        .. Fit("triangle", way: 1.54f, at: 1.9f, back: 5.2f, blinks: [0.8f, 6.7f]),
        .. Rejoice("square", at: 3, blinks: [1.7f, 6.2f]),
        .. Rejoice("heart", at: 3.2f, blinks: [0.5f, 5.6f]),
    ])
    { Loops = true };

    /// <summary>One falls where it belongs, while others hover and the hearts beat.</summary>
    public static Clip Extra { get; } = new("extra", 6.2f,
    [
        .. Fit("yellow", way: 1.34f, at: 1.2f, back: 4, blinks: [0.6f, 5.2f]),
        .. Hover("green", from: 0, to: 0.2f, blinks: [1.9f, 4.9f]),
        .. Hover("blue", from: 0.1f, to: -0.1f, blinks: [0.9f, 3.6f]),
        Beat("heart-1", 2),
        Beat("heart-2", 2.2f),
        Beat("heart-3", 2.4f),
    ])
    { Loops = true };

    /// <summary>A shape leaps down into its hole, is glad there, and leaps out again.</summary>
    private static ClipItem[] Fit(string shape, float way, float at, float back, float[] blinks) =>
    [
        Clip.Lift(shape, (at, 0), (at + 0.2f, 0.12f), (at + 0.55f, -way), (back, -way), (back + 0.4f, 0.12f), (back + 0.55f, 0)),
        Clip.Stretch(shape, (at - 0.25f, 1), (at, 0.88f), (at + 0.25f, 1.08f), (at + 0.55f, 0.86f), (at + 0.75f, 1.05f), (at + 0.9f, 1),
            (back - 0.2f, 1), (back, 0.9f), (back + 0.25f, 1.06f), (back + 0.55f, 0.94f), (back + 0.7f, 1)),
        Eyes(shape, blinks, gladAt: at + 0.5f, gladUntil: at + 2),
    ];

    private static ClipItem[] Rejoice(string shape, float at, float[] blinks) =>
    [
        Clip.Lift(shape, (at, 0), (at + 0.15f, 0.12f), (at + 0.32f, 0), (at + 0.47f, 0.08f), (at + 0.62f, 0)),
        Eyes(shape, blinks, gladAt: at, gladUntil: at + 1.1f),
    ];

    private static ClipItem[] Hover(string shape, float from, float to, float[] blinks) =>
        [Clip.Lift(shape, Clip.ToAndFro(6.2f, 2, from, to)), Eyes(shape, blinks, gladAt: 2, gladUntil: 3)];

    private static ClipItem Beat(string heart, float at) => Clip.Scale(heart, (at, 1), (at + 0.15f, 1.25f), (at + 0.35f, 1));

    private static ClipItem Eyes(string shape, float[] blinks, float gladAt, float gladUntil)
    {
        (float Time, string? Look)[] looks =
        [
            (0, "open"), (gladAt, "happy"), (gladUntil, "open"),
            .. blinks.SelectMany(at => new[] { (at, "closed"), (at + 0.13f, "open") }),
        ];
        return Clip.Show($"{shape}-eyes", [.. looks.OrderBy(look => look.Time)]);
    }
}
