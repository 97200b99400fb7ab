/*
 * Holds two animations of the hat box as keyframes and adds the figure that plays them. Each track
 * names a part of the drawing and lists times in seconds with values, so the names must match the
 * figure's parts. The first clip answers a touch, together with the giggle; the other is the small
 * peep.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>A moth lives in it, peeps out, and giggles when it is found.</summary>
internal static class HatBox
{
    /// <summary>
    /// Each track is back at its resting value before the clip ends at 1.9, so nothing jumps
    /// afterwards.
    /// </summary>
    private static readonly Clip _comesOut = new("comes-out", 1.9f,
        Clip.Lift("lid", (0, 0), (0.2f, 1.15f), (1.45f, 1.05f), (1.62f, 0), (1.7f, 0.08f), (1.78f, 0)),
        Clip.Turn("lid", (0, 0), (0.2f, -62), (0.5f, -54), (1.4f, -56), (1.62f, 0)),
        Clip.Lift("moth", (0.04f, 0), (0.28f, 1.2f), (0.42f, 1.05f), (1.35f, 1.05f), (1.55f, 0)),
        Clip.Stretch("moth", (0.1f, 1.1f), (0.32f, 0.96f), (0.45f, 1)),
        Clip.Scale("wing-left", [(0.25f, 1), .. Clip.ToAndFro(1, 7, (0.55f, 1), (1, 1), at: 0.3f), (1.4f, 1)]),
        Clip.Scale("wing-right", [(0.25f, 1), .. Clip.ToAndFro(1, 7, (0.55f, 1), (1, 1), at: 0.3f), (1.4f, 1)]),
        Clip.Turn("feeler-left", [(0.3f, 0), .. Clip.ToAndFro(0.9f, 4, 0, 14, at: 0.35f), (1.4f, 0)]),
        Clip.Turn("feeler-right", [(0.3f, 0), .. Clip.ToAndFro(0.9f, 4, 0, -14, at: 0.35f), (1.4f, 0)]),
        Clip.Show("eyes", (0.36f, "shut"), (1.3f, null)),
        Clip.Stretch("box", (0, 1), (0.08f, 0.94f), (0.2f, 1.03f), (0.34f, 1), (1.6f, 1), (1.68f, 0.95f), (1.8f, 1)));

    /// <summary>
    /// The moth starts 0.1 after the lid and is down at 2.05, just before the lid closes at 2.1.
    /// Move both tracks together, or it would poke through.
    /// </summary>
    private static readonly Clip _peeps = new("peeps", 2.4f,
        Clip.Lift("lid", (0, 0), (0.4f, 0.42f), (1.8f, 0.42f), (2.1f, 0)),
        Clip.Turn("lid", (0, 0), (0.4f, -6), (1.8f, -6), (2.1f, 0)),
        Clip.Lift("moth", (0.1f, 0), (0.5f, 0.5f), (1.75f, 0.5f), (2.05f, 0)),
        Clip.Turn("moth", (0.6f, 0), (0.8f, 5), (1.1f, 5), (1.3f, -5), (1.6f, -5), (1.8f, 0)),
        Clip.Show("eyes", (0.95f, "shut"), (1.08f, null)));

    public static void AddTo(SceneObject room) =>
        room.Add(Content.Figure("dressing-hat-box", scale: 0.8f), at: (-9.55f, -5.55f))
            .WithTouchReaction(_comesOut, "moth-giggles", _peeps);
}
