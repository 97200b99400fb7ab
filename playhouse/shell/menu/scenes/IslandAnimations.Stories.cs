namespace Playhouse.Shell;

// The islands of the magic school, the picture books and the lullabies.
internal static partial class IslandAnimations
{
    /// <summary>The raccoon waves its wand and stars twinkle from it, one after the other; bubbles rise from the cauldron.</summary>
    public static Clip Magic { get; } = new("magic", 4,
    [
        Clip.Turn("arm", (0, 0), (0.5f, -24), (1, 3), (1.5f, -24), (2.1f, 3), (3, -8), (4, 0)),
        Clip.Turn("head", (0, 0), (1.1f, 3.5f), (2.9f, -1.5f), (4, 0)),
        LidsShutAt(3.1f),
        .. MagicTwinkle("twinkle-1", 0.6f, from: (-0.7f, -0.4f)),
        .. MagicTwinkle("twinkle-2", 0.9f, from: (-0.35f, -1)),
        .. MagicTwinkle("twinkle-3", 1.3f, from: (-1.1f, -0.1f)),
        .. MagicTwinkle("twinkle-4", 1.7f, from: (0.15f, -1.4f)),
        .. MagicTwinkle("twinkle-5", 2, from: (-1.3f, -0.5f)),
        MagicBubble("bubble-1", 0.8f),
        MagicBubble("bubble-2", 2),
        MagicBubble("bubble-3", 3.2f),
    ])
    { Loops = true };

    /// <summary>The castle ducks and pops up from the book, its flag waves; the owl tilts its head and blinks.</summary>
    public static Clip Tales { get; } = new("tales", 5,
        Clip.Scale("castle", (0, 1, 1), (0.4f, 1, 1), (1.2f, 1, 0.8f), (1.7f, 1, 1.07f), (2.1f, 1, 0.98f), (2.5f, 1, 1), (5, 1, 1)),
        Clip.Scale("flag", (0, 1, 1), (0.6f, 0.76f, 1.05f), (1.25f, 1, 1), (1.9f, 0.76f, 1.05f), (2.5f, 1, 1),
            (3.1f, 0.76f, 1.05f), (3.75f, 1, 1), (4.4f, 0.76f, 1.05f), (5, 1, 1)),
        Clip.Turn("flag", (0, 0), (0.9f, -7), (1.7f, 5), (2.6f, -6), (3.4f, 4), (4.2f, -6), (5, 0)),
        Clip.Turn("owl-head", (0, 0), (1.6f, 0), (2.1f, 14), (3, 14), (3.6f, -10), (4.4f, -10), (5, 0)),
        Clip.Show("owl-eyes", (0, "open"), (0.8f, "closed"), (0.96f, "open"), (2.6f, "closed"), (2.76f, "open")))
    { Loops = true };

    /// <summary>
    /// Pip waves, his grandmother nods from the igloo, and the polar lights dance out of its chimney, one behind the other.
    /// </summary>
    public static Clip Pip { get; } = new("pip", 6,
        Clip.Turn("arm-right", (0, 0), (0.5f, 38), (0.8f, 12), (1.1f, 38), (1.4f, 12), (1.7f, 38), (2.2f, 0), (6, 0)),
        Clip.Turn("arm-left", (0, 0), (0.5f, -10), (2.2f, 0), (3.9f, 0), (4.1f, -24), (4.45f, 0), (6, 0)),
        Clip.Turn("pip", (0, 0), (0.9f, -2.5f), (2.2f, 0), (4, 2), (6, 0)),
        Clip.Lift("pip", (0, 0), (3.9f, 0), (4.1f, 0.24f), (4.3f, 0), (6, 0)),
        Clip.Turn("head", (0, 0), (0.9f, 5), (2.2f, -1), (3.8f, -4), (6, 0)),
        Clip.Turn("bobble", (0, 0), (0.6f, -9), (1.2f, 8), (1.8f, -6), (2.4f, 3), (4, 0), (4.2f, -12), (4.6f, 9), (5.1f, -4), (6, 0)),
        Clip.Turn("scarf", Clip.ToAndFro(6, 3, -3, 6)),
        Clip.Turn("grandma", (0, 0), (2.4f, 0), (2.9f, 4), (3.6f, -3), (4.4f, 0), (6, 0)),
        Clip.Lift("grandma", (0, 0), (2.4f, 0), (2.9f, 0.08f), (4.4f, 0), (6, 0)),
        LidsShutAt(3.1f),
        Clip.Show("grandma-lids", (0, "open"), (1.2f, "closed"), (1.4f, "open"), (4.8f, "closed"), (4.95f, "open")),
        Clip.Turn("light-1", (0, -1), (3, 3), (6, -1)),
        Clip.Turn("light-2", (0, 2), (1, 3), (4, -1), (6, 2)),
        Clip.Turn("light-3", (0, 1), (2, -1), (5, 3), (6, 1)),
        Clip.Stretch("light-1", (0, 1), (3, 0.9f), (6, 1)),
        Clip.Stretch("light-2", (0, 0.94f), (1, 0.9f), (4, 1.02f), (6, 0.94f)),
        Clip.Stretch("light-3", (0, 0.98f), (2, 1.04f), (5, 0.9f), (6, 0.98f)),
        Clip.Fade("light-1", (0, 0.8f), (2, 1), (4.5f, 0.65f), (6, 0.8f)),
        Clip.Fade("light-2", (0, 1), (2.5f, 0.7f), (5, 1), (6, 1)),
        Clip.Fade("light-3", (0, 0.7f), (1.5f, 0.7f), (4, 1), (6, 0.7f)))
    { Loops = true };

    /// <summary>The moon rocks the sleeping cub, whose blanket rises with its breath; the stars and the lamp shimmer.</summary>
    public static Clip Lullaby { get; } = new("lullaby", 5,
        Clip.Turn("cradle", (0, 5), (2.5f, -5), (5, 5)),
        // As far as its rim rolls, so that it doesn't slide on the ground.
        Clip.Move("cradle", (0, -0.21f, 0), (2.5f, 0.21f, 0), (5, -0.21f, 0)),
        Clip.Scale("blanket", (0, 1, 1), (2, 1.01f, 1.04f), (5, 1, 1)),
        Clip.Fade("glow", (0, 1), (2.5f, 0.55f), (5, 1)),
        Clip.Scale("star-1", (0, 1), (1, 1.18f), (3.2f, 0.8f), (5, 1)),
        Clip.Scale("star-2", (0, 0.8f), (2.5f, 1.18f), (5, 0.8f)),
        Clip.Scale("star-3", (0, 1), (1.6f, 0.8f), (3.8f, 1.18f), (5, 1)))
    { Loops = true };

    /// <summary>The star goes out, and at its time it flies from the wand to its place again.</summary>
    private static ClipItem[] MagicTwinkle(string star, float time, Vector2 from) =>
    [
        Clip.Scale(star, (0, 1), (time - 0.5f, 1), (time - 0.1f, 0), (time, 0), (time + 0.6f, 1.2f), (time + 1.1f, 0.85f),
            (time + 1.6f, 1.1f), (4, 1)),
        Clip.Move(star, (time - 0.1f, 0, 0), (time, from.X, from.Y), (time + 0.8f, 0, 0)),
    ];

    /// <summary>Its pivot lies in the brew, so it rises as it grows; then it pops and begins anew.</summary>
    private static ClipItem MagicBubble(string bubble, float pops)
    {
        const float Largest = 1.3f;
        var atStart = Largest * (1 - pops / 4);
        return Clip.Scale(bubble, Key.Linear(0, atStart), Key.Stepped(pops, Largest), Key.Linear(pops + 0.01f, 0), Key.Linear(4, atStart));
    }
}
