/*
 * Lists the big decorations of the seabed, each a drawing with a sound and the clip items that
 * move its named parts. SandBanks draws an index into the list, makes that reef and sets it on a
 * dune.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The large things on the ground of the sea.</summary>
internal static class Reefs
{
    /// <summary>Seconds from one pipe of the organ to the next.</summary>
    private const float NoteSeconds = 0.22f;

    /// <summary>
    /// The corals of the garden start a quarter of a second apart and lean to alternate sides, so
    /// the sway runs through them.
    /// </summary>
    public static Reef[] All { get; } =
    [
        new("decor-wreck", hiding: 0.7f, "wreck-bell",
            Turn("lantern", ToAndFro(1.8f, 4, -22, 22)), Fade("lights", ToAndFro(1.8f, 5, 1, 0.3f)),
            Turn("flag", ToAndFro(1.8f, 5, -9, 9))),
        new("decor-castle", hiding: 0.78f, "castle-gate",
            Scale("gate", (0, 1, 1), (0.3f, 1, 0.35f), (1.4f, 1, 0.35f), (1.8f, 1, 1)), Turn("pennant*", ToAndFro(1.8f, 5, -9, 9))),
        new("decor-garden", hiding: 0.72f, "coral-chimes",
            Turn("coral-one", ToAndFro(0.9f, 2, 0, 9)), Turn("coral-three", ToAndFro(0.9f, 2, 0, -9, at: 0.25f)),
            Turn("coral-four", ToAndFro(0.9f, 2, 0, 9, at: 0.5f)), Turn("coral-two", ToAndFro(0.9f, 2, 0, -9, at: 0.75f))),
        new("decor-car", hiding: 0.7f, "snail-horn",
            Turn("wheel", ToAndFro(1.8f, 3, 0, 40)), Turn("stalks", ToAndFro(1.8f, 4, -12, 12)), Turn("plant", ToAndFro(1.8f, 4, -9, 9))),
        new("decor-temple", hiding: 0.96f, "statue-blub",
            Turn("statue", ToAndFro(1.8f, 4, -7, 7)), Move("pupil", (0, 0, 0), (0.2f, -0.05f, 0.03f), (1.5f, -0.05f, 0.03f), (1.8f, 0, 0)),
            Turn("vine*", ToAndFro(1.8f, 3, -9, 9))),
        new("decor-organ", hiding: 0.96f, "coral-organ", Pipe("a", 0), Pipe("c", 1), Pipe("b", 2), Pipe("d", 3), Pipe("e", 4))
        {
            Extras = OrganPipes.AddBubbles,
        },
    ];

    /// <summary>
    /// The note is the pipe's turn, not its letter. Note 2 starts at 0.45, is tallest at 0.54 and
    /// rests at 0.89, while note 3 has begun at 0.67. The extra 0.01 keeps note 0 off the key at 0.
    /// </summary>
    private static ClipItem Pipe(string name, int note) => Scale($"pipe-{name}",
        (0, 1, 1), (note * NoteSeconds + 0.01f, 1, 1), (note * NoteSeconds + 0.1f, 0.94f, 1.13f), (note * NoteSeconds + 0.45f, 1, 1));
}
