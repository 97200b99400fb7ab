/*
 * Holds the looping clips that CardPictures gives to its cards as stories, played by an animator
 * on the card's whole view. Tracks address an actor by its drawing's name, such as
 * "pantry-carrot", or a part within a figure, such as "lids". An actor's own loop runs on the
 * child figure, so a story can move the outer object without disturbing it. Swap and Fit turn a
 * few start times into full sets of keys, which are spread into the clip; those times must leave
 * room for the last key before the clip ends.
 */
namespace Playhouse.Games.AnimalMixing;

/// <summary>Each card plays a few moves of its game.</summary>
internal static class CardStories
{
    /// <summary>Head, body and legs change by turns.</summary>
    public static Clip Mixing { get; } = new("mixing", 9,
    [
        .. Swap("mix-lion-head", "mix-elephant-head", at: 1.2f, back: 5.7f),
        .. Swap("mix-zebra-body", "mix-ladybird-body", at: 2.7f, back: 7.2f),
        .. Swap("mix-frog-legs", "mix-octopus-legs", at: 4.2f, back: 8.5f),
    ])
    { Loops = true };

    /// <summary>A carrot hops in its basket, then a hat in the wardrobe.</summary>
    public static Clip Tidying { get; } = new("tidying", 4,
        Clip.Lift("pantry-carrot", Key.Corner(0.8f, 0), (1.2f, 1.9f), Key.Corner(1.6f, 0), (1.75f, 0.25f), Key.Corner(1.9f, 0)),
        Clip.Turn("pantry-carrot", (0.8f, 0), (1.2f, -18), (1.6f, 0)),
        Clip.Scale("pantry-hat", (2.8f, 1), (3.05f, 1.35f), (3.3f, 0.95f), (3.45f, 1)))
    { Loops = true };

    /// <summary>
    /// All moving tracks turn at 2 s and return to their first value at 4 s, so boat, wave and
    /// plane keep in step and the loop has no seam. The single key for the blades holds for the
    /// whole clip.
    /// </summary>
    public static Clip Sailing { get; } = new("sailing", 4,
        Clip.Show("blades", (0, "fast")),
        Clip.Turn("harbour-sailboat", (0, -2), (2, 2), (4, -2)),
        Clip.Move("harbour-wave", (0, -0.1f, 0), (2, 0.1f, 0), (4, -0.1f, 0)),
        Clip.Move("harbour-plane", (0, -0.3f, 0), (2, 0.5f, 0), (4, -0.3f, 0)))
    { Loops = true };

    /// <summary>An arm and a leg fly from the shelves to their places, the robot lights up, and they fly back.</summary>
    public static Clip Building { get; } = new("building", 8,
    [
        .. Fit("robot-arm-right", shelf: (2.6f, 1.29f), at: 1.4f),
        .. Fit("robot-leg-left", shelf: (-4, -0.16f), at: 2.9f),
        Clip.Show("light", (0, "off"), (3.7f, "on"), (6.8f, "off")),
        Clip.Show("lamp-left", (0, "off"), (3.7f, "on"), (6.8f, "off")),
        Clip.Show("lamp-right", (0, "off"), (3.7f, "on"), (6.8f, "off")),
        Clip.Show("mouth", (0, "smile"), (3.7f, "open"), (6.6f, "o"), (7.6f, "smile")),
        Clip.Show("lids", (0, "open"), (1, "closed"), (1.13f, "open"), (5.2f, "closed"), (5.33f, "open")),
        Clip.Move("pupil*", (0.8f, 0, 0), (1.2f, 0.07f, -0.03f), (2.3f, 0.07f, -0.05f), (2.7f, -0.07f, -0.05f), (3.5f, -0.05f, -0.06f), (3.8f, 0, 0)),
        Clip.Turn("robot-head", (3.7f, 0), (4.2f, 6), (4.8f, -6), (5.4f, 6), (6, 0)),
        Clip.Turn("needle", (3.7f, 0), (4.2f, -70), (5, 70), (5.8f, 0)),
    ])
    { Loops = true };

    /// <summary>The tiger is tucked in and yawns; the lamp goes out, and it sleeps a little.</summary>
    public static Clip Dozing { get; } = new("dozing", 11,
        Clip.Turn("foot-left", (0, 0), (0.4f, 14), (0.8f, 0), (1.2f, 14), (1.6f, 0)),
        Clip.Turn("pompom", (0, 0), (1, 12), (2.4f, -10), (4, 6), (6, 0)),
        Clip.Lift("blanket", (1.8f, 0), (2.8f, 2.5f), (10, 2.5f), (10.8f, 0)),
        Clip.Lift("blanket-lower", (1.8f, 0), (2.8f, 0.9f), (10, 0.9f), (10.8f, 0)),
        Clip.Move("toy", (1.8f, 0, 0), (2.8f, -0.62f, 0.9f), (10, -0.62f, 0.9f), (10.8f, 0, 0)),
        Clip.Show("paws", (0, "none"), (2.8f, "holding"), (10, "none")),
        Clip.Show("mouth", (0, "smile"), (3.2f, "o"), (3.5f, "open"), (4.3f, "o"), (4.6f, "smile")),
        Clip.Show("lids", (0, "open"), (1.1f, "closed"), (1.23f, "open"), (2.8f, "half"), (3.4f, "closed"), (9.6f, "half"), (9.9f, "open")),
        Clip.Turn("head", (3.2f, 0), (3.9f, 8), (4.8f, 5), (6.2f, 7), (7.6f, 5), (9, 7), (9.9f, 0)),
        Clip.Fade("beam*", (4.7f, 1), (4.9f, 0), (9.3f, 0), (9.5f, 1)),
        Clip.Fade("light", (4.7f, 1), (4.9f, 0), (9.3f, 0), (9.5f, 1)),
        Clip.Scale("night-zzz", (5, 0), (5.6f, 0.8f), (6.7f, 1.2f), (7, 0), (7.1f, 0), (7.7f, 0.8f), (8.8f, 1.2f), (9.1f, 0)),
        Clip.Move("night-zzz", (5, 0, 0), (7, 1.2f, 1.4f), (7.1f, 0, 0), (9.1f, 1.2f, 1.4f), (9.2f, 0, 0)))
    { Loops = true };

    /// <summary>
    /// Shrinks one part away while the other pops up in its place, and reverses this at the second
    /// time. With the heads at 1.2 and 5.7, the lion is gone at 1.38, while the elephant grows from
    /// 1.32, overshoots to 1.12 at 1.54 and settles at 1.68. The return takes 0.48 s as well, so
    /// the legs, going back at 8.5, settle at 8.98, just inside the 9 s clip. The return must start
    /// at least 0.48 s after the first change, or the second part's keys fall out of order.
    /// </summary>
    private static ClipItem[] Swap(string first, string second, float at, float back) =>
    [
        Clip.Scale(first, (at, 1), (at + 0.18f, 0), (back + 0.12f, 0), (back + 0.34f, 1.12f), (back + 0.48f, 1)),
        Clip.Scale(second, (at + 0.12f, 0), (at + 0.34f, 1.12f), (at + 0.48f, 1), (back, 1), (back + 0.18f, 0)),
    ];

    /// <param name="shelf">Counted from the piece's place.</param>
    private static ClipItem[] Fit(string piece, Vector2 shelf, float at) =>
    [
        Clip.Move(piece, (at, shelf.X, shelf.Y), (at + 0.7f, 0, 0), (6.8f, 0, 0), (7.5f, shelf.X, shelf.Y)),
        Clip.Scale(piece, (at, 0.76f), (at + 0.6f, 1.15f), (at + 0.85f, 1), (6.8f, 1), (7.5f, 0.76f)),
    ];
}
