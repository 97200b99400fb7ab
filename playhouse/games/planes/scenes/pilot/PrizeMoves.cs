/*
 * Describes two shows as animator machines: the glow behind a sticker and the album that receives
 * it. Both start by themselves, and both leave when GetSticker is set, from whatever state they
 * are in. Their last clips stay at the end, which keeps the glow at scale 0 and the album faded
 * out.
 */
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>How the glow behind a free sticker and the album in which it ends come and go.</summary>
internal static class PrizeMoves
{
    /// <summary>
    /// The name stands in Parameters and in FromAny of both machines, and the two uses have to
    /// agree.
    /// </summary>
    private const string GetSticker = "GetSticker";

    /// <summary>
    /// Appears overshoots to 1.15 before it settles at 1, Shines loops, and Fades starts from scale
    /// 1. If the trigger comes during Appears, the glow leaves without having shone.
    /// </summary>
    public static AnimatorMachine Glow { get; } = new()
    {
        Parameters = [Parameter.Trigger(GetSticker)],
        FromAny = [new("Fades", GetSticker)],
        States =
        [
            new("Appears", new Clip("glow-appears", 0.4f, Scale("rays", (0, 0), (0.3f, 1.15f), (0.4f, 1)), Turn("rays", (0, -20), (0.4f, 0))))
            {
                // Appears has no condition for going on. Its last keys, scale 1 and angle 0, equal
                // the first of Shines, so a blend of 0 shows no jump.
                Transitions = [new("Shines") { Blend = 0 }],
            },
            new("Shines", new Clip("glow-shines", 12,
                Turn("rays", new Key(0, 0, 0, Glide.Linear), new Key(12, 360, 0, Glide.Linear)),
                Scale("rays", ToAndFro(12, 8, 1, 1.12f))) { Loops = true }),
            new("Fades", new Clip("glow-fades", 0.3f, Scale("rays", (0, 1), (0.3f, 0))) { Stays = true }),
        ],
    };

    /// <summary>
    /// As the cover's width passes through 0 the picture changes sides: at 0.32 while it opens
    /// between 0.2 and 0.45, and at 0.93 while it closes between 0.8 and 1.05, whose middle is
    /// 0.925. After its shake the album rises by 0.5 from 1.3 to 1.7 and is invisible from 1.65,
    /// before the rise ends.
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
                Show("side", (0, "out"), (0.32f, "in"))) { Stays = true }),
            new("Closes", new Clip("album-closes", 1.7f,
                Stretch(Whole, (0, 0.8f), (0.12f, 1.12f), (0.25f, 0.96f), (0.35f, 1)),
                Scale("cover", (0, 1, 1), (0.8f, 1, 1), (1.05f, -1, 1)),
                Show("side", (0, "in"), (0.93f, "out")),
                Turn(Whole, (1, 0), (1.1f, -7), (1.2f, 6), (1.3f, 0)),
                Fade(Whole, (1.45f, 1), (1.65f, 0)),
                Lift(Whole, (1.3f, 0), (1.7f, 0.5f))) { Stays = true }),
        ],
    };
}
