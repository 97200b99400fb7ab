using static Stage.Clip;

namespace Stage;

/// <summary>What everything can do that has no arms and no face; figures can do it as well.</summary>
public static partial class Movements
{
    /// <summary>Gives way under a finger and springs back.</summary>
    public static Clip Squash { get; } = Figure("squash", 0.6f,
        Stretch(Whole, (0, 1), (0.1f, 0.78f), (0.24f, 1.12f), (0.36f, 0.94f), (0.48f, 1.03f), (0.6f, 1)),
        Arms((0, 0), (0.12f, 30), (0.28f, -8), (0.5f, 0)),
        Blink(0.06f));

    /// <summary>Falls from side to side like a skittle that stays up.</summary>
    public static Clip Wobble { get; } = Figure("wobble", 1.1f,
        Turn(Whole, (0, 0), (0.12f, 10), (0.32f, -8), (0.52f, 5.5f), (0.72f, -3.5f), (0.9f, 1.5f), (1.1f, 0)),
        Turn("head", (0, 0), (0.18f, -7), (0.38f, 6), (0.58f, -4), (0.78f, 2), (1, 0)),
        Turn("leaf*", (0, 0), (0.18f, -16), (0.38f, 14), (0.58f, -9), (0.78f, 5), (1, 0)));

    /// <summary>Jumps like a rubber ball, each time less high.</summary>
    public static Clip Bounce { get; } = Figure("bounce", 1.25f,
        Lift(Whole, Key.Corner(0.08f, 0), (0.3f, 0.22f), Key.Corner(0.52f, 0), (0.67f, 0.1f), Key.Corner(0.82f, 0), (0.92f, 0.035f),
            Key.Corner(1.02f, 0), (1.2f, 0)),
        Stretch(Whole, (0, 1), (0.06f, 0.8f), (0.14f, 1.12f), (0.3f, 1), (0.5f, 1.08f), (0.55f, 0.82f), (0.66f, 1.02f), (0.8f, 1.04f),
            (0.85f, 0.9f), (0.95f, 1), (1.04f, 0.96f), (1.2f, 1)));

    /// <summary>Pops up out of nothing.</summary>
    public static Clip Appear { get; } = new("appear", 0.55f,
        Scale(Whole, (0, 0, 0), (0.2f, 0.92f, 1.18f), (0.32f, 1.08f, 0.93f), (0.44f, 0.98f, 1.03f), (0.55f, 1, 1)))
    { ForFigures = true, SkipsBlend = true };

    /// <summary>Shrinks away and stays gone.</summary>
    public static Clip Vanish { get; } = new("vanish", 0.35f,
        Scale(Whole, (0, 1, 1), (0.1f, 1.1f, 1.1f), (0.35f, 0, 0)))
    { ForFigures = true, StaysAtEnd = true };

    /// <summary>Once around itself, with a swing before and after.</summary>
    public static Clip Spin { get; } = Figure("spin", 1,
        Turn(Middle, (0, 0), (0.16f, 16), (0.72f, -374), (0.86f, -356), (1, -360)),
        Scale(Middle, (0, 1), (0.16f, 0.95f), (0.45f, 1.1f), (0.8f, 1), (1, 1)));

    /// <summary>Beats like a heart: "touch me".</summary>
    public static Clip Pulse { get; } = Loop("pulse", 1.2f,
        Scale(Middle, (0, 1), (0.18f, 1.08f), (0.34f, 1), (0.5f, 1.05f), (0.7f, 1), (1.2f, 1)));

    /// <summary>Drifts up and down on air or water.</summary>
    public static Clip Float { get; } = Loop("float", 3,
        Move(Middle, (0, 0, -0.025f), (1.5f, 0.01f, 0.025f), (3, 0, -0.025f)),
        Rock(Middle, 3, 1, -2, 2),
        Rock("string", 3, 2, -7, 7),
        Rock("flag", 3, 4, -3, 4));

    /// <summary>Hangs and swings, like a lamp or a leaf.</summary>
    public static Clip Swing { get; } = Loop("swing", 2, Rock(Middle, 2, 1, -7, 7));

    public static Clip Shiver { get; } = Figure("shiver", 0.7f,
        Move(Whole, (0, 0, 0), (0.05f, -0.012f, 0), (0.12f, 0.014f, 0), (0.19f, -0.014f, 0), (0.26f, 0.013f, 0), (0.33f, -0.012f, 0),
            (0.4f, 0.01f, 0), (0.47f, -0.007f, 0), (0.55f, 0.004f, 0), (0.7f, 0, 0)),
        Lids((0.04f, "closed"), (0.5f, null)));

    /// <summary>Drives over a bumpy road.</summary>
    public static Clip Ride { get; } = Loop("ride", 0.6f,
        Turn("wheel*", Key.Linear(0, 0), (0.6f, -360)),
        Scale("propeller", (0, 1, 1), (0.1f, 0.9f, 0.86f), (0.2f, 1, 1.04f), (0.3f, 0.9f, 0.84f), (0.4f, 1, 1.04f), (0.5f, 0.9f, 0.86f),
            (0.6f, 1, 1)),
        Lift("body", ToAndFro(0.6f, 2, 0, 0.018f)),
        Rock("body", 0.6f, 1, -0.8f, 0.8f),
        Rock("head", 0.6f, 1, 2, -2),
        Rock("flag", 0.6f, 2, -4, 5),
        Show("blades", (0, "fast")));

    /// <summary>Falls over and gets up again.</summary>
    public static Clip Fall { get; } = Figure("fall", 1.9f,
        Turn(Whole, (0, 0), (0.16f, 6), (0.48f, -78), (0.58f, -70), (0.68f, -76), (1.2f, -76), (1.5f, 6), (1.66f, -3), (1.9f, 0)),
        Lift(Whole, (0.16f, 0), (0.48f, 0.17f), (1.2f, 0.17f), (1.5f, 0)),
        Stretch(Whole, (0.4f, 1), (0.52f, 0.9f), (0.66f, 1.03f), (0.8f, 1), (1.5f, 1.06f), (1.66f, 0.97f), (1.9f, 1)),
        Arms((0, 0), (0.2f, 80), (0.5f, 110), (0.7f, 40), (1.2f, 30), (1.6f, 0)),
        Lids((0.45f, "closed"), (1, null), (1.14f, "closed"), (1.28f, null)),
        Mouth((0.1f, "o"), (1.35f, null)));
}
