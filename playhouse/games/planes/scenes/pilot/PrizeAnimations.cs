/*
 * Holds three animator machines for what a pilot wins: the glow behind a sticker, a star and the
 * album. Glow and Album come in by themselves through their first states, then wait for the
 * trigger GetSticker, which leads from any state to the one that takes them away. Star rests in a
 * loop and answers a hit with a somersault and a giggle. The machines are made once and shared, so
 * they hold only keys and rules, and the clips find their parts by name.
 */
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>How the stars answer, and how the glow behind a free sticker and the album in which it ends come and go.</summary>
internal static class PrizeAnimations
{
    /// <summary>
    /// Each machine declares this trigger for itself, so whoever ends the show has to set it on the
    /// glow and on the album.
    /// </summary>
    private const string GetSticker = "GetSticker";

    /// <summary>
    /// Rays pop up past their size to 1.15, settle at 1 and turn on until the sticker is taken.
    /// Fades keeps its last key, scale 0, or the rays could show again after it.
    /// </summary>
    public static AnimatorMachine Glow { get; } = new()
    {
        Parameters = [Parameter.Trigger(GetSticker)],
        FromAny = [new("Fades", GetSticker)],
        States =
        [
            new("Appears", new Clip("glow-appears", 0.4f,
                Scale("rays", (0, 0), (0.3f, 1.15f), (0.4f, 1)), Turn("rays", (0, -20), (0.4f, 0))))
            {
                // No blend is needed, since Appears ends at scale 1 and angle 0, just where Shines
                // begins. Shines then turns 360 degrees in 12 seconds, 30 a second; its linear
                // keys keep that speed even across the loop's seam.
                Transitions = [new("Shines") { Blend = 0 }],
            },
            new("Shines", new Clip("glow-shines", 12,
                Turn("rays", new Key(0, 0, 0, Interpolation.Linear), new Key(12, 360, 0, Interpolation.Linear)),
                Scale("rays", ToAndFro(12, 8, 1, 1.12f))) { Loops = true }),
            new("Fades", new Clip("glow-fades", 0.3f, Scale("rays", (0, 1), (0.3f, 0))) { StaysAtEnd = true }),
        ],
    };

    /// <summary>A star that is touched turns a somersault.</summary>
    public static AnimatorMachine Star { get; } = AnimatorMachine.Reactions(
        new("Rest", new Clip("rest", 1) { Loops = true }),
        new MachineState(ConstantsPlanes.triggerHit, new Clip("somersault", 0.7f,
            Turn("star", (0, 0), (0.6f, 360), (0.7f, 360)),
            Scale("star", (0, 0.8f), (0.2f, 1.25f), (0.5f, 0.95f), (0.7f, 1)),
            Call(0, static () => Content.Sound("planes/fruit-giggle").PlayOnce()))));

    /// <summary>
    /// The cover is flipped by its width, from -1 to 1 or back, and the picture "side" is swapped
    /// while it is edge-on. Opening runs from 0.2 to 0.45, so the swap at 0.32 falls near the
    /// middle, 0.325; closing runs from 0.55 to 0.75, with the swap at 0.65. Move these times
    /// together, or the change of sides is seen. The closed album then shakes and shrinks to
    /// nothing by 1.35.
    /// </summary>
    public static AnimatorMachine Album { get; } = new()
    {
        Parameters = [Parameter.Trigger(GetSticker)],
        FromAny = [new("Closes", GetSticker)],
        States =
        [
            new("Opens", new Clip("album-opens", 0.5f,
                Scale(Whole, (0, 0), (0.2f, 1.1f), (0.3f, 1)),
                Scale("cover", (0, -1, 1), (0.2f, -1, 1), (0.45f, 1, 1)),
                Show("side", (0, "out"), (0.32f, "in"))) { StaysAtEnd = true }),
            new("Closes", new Clip("album-closes", 1.35f,
                Stretch(Whole, (0, 0.8f), (0.12f, 1.12f), (0.25f, 0.96f), (0.35f, 1)),
                Scale("cover", (0, 1, 1), (0.55f, 1, 1), (0.75f, -1, 1)),
                Show("side", (0, "in"), (0.65f, "out")),
                Turn(Whole, (0.75f, 0), (0.85f, -7), (0.95f, 6), (1.05f, 0)),
                Scale(Middle, (1.05f, 1), (1.15f, 1.1f), (1.35f, 0))) { StaysAtEnd = true }),
        ],
    };
}
