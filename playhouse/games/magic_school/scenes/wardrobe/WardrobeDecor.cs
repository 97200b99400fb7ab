/*
 * Places three figures in the wardrobe and gives each a lively clip with a sound and a calmer
 * second clip. The clips are shared static data that move the drawing's parts by name, as lists of
 * a time in seconds and a value, so the names have to match the parts of the figure. AddTo returns
 * the three reactions, which WardrobeRoom passes on to its celebration.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>A mirror, a mouse that sews the clothes, and a star. They answer a touch, and admire the raccoon.</summary>
internal static class WardrobeDecor
{
    /// <summary>
    /// The swings die down from 4 degrees to 0 at 1.2 seconds, and lids and mouth are given back by
    /// 1.35, so the mirror is at rest before the clip ends at 1.5.
    /// </summary>
    private static readonly Clip _beam = new("beam", 1.5f,
        Clip.Turn("glass", (0, 0), (0.16f, 4), (0.4f, -4), (0.66f, 3), (0.9f, -2), (1.2f, 0)),
        Clip.Stretch("glass", (0, 1), (0.1f, 0.96f), (0.28f, 1.03f), (0.5f, 1)),
        Clip.Turn("bow", (0, 0), (0.2f, -14), (0.5f, 12), (0.8f, -7), (1.1f, 0)),
        Clip.Show("lids", (0.04f, "shut"), (1.3f, null)),
        Clip.Show("mouth", (0.02f, "open"), (1.35f, null)));

    /// <summary>
    /// Two blinks, the first 0.16 seconds long and the second 0.13.
    /// </summary>
    private static readonly Clip _wink = new("wink", 1.8f,
        Clip.Turn("glass", (0, 0), (0.6f, -1.5f), (1.3f, 1), (1.8f, 0)),
        Clip.Show("lids", (0.5f, "shut"), (0.66f, null), (0.95f, "shut"), (1.08f, null)));

    /// <summary>
    /// The mouse is squashed to 0.9 before it leaves the ground, is longest at 0.18 seconds, near
    /// the top of the hop, and is squashed again at 0.34 as it lands. The second hop is about half
    /// as high. The ears swing by opposite angles, and so mirror each other.
    /// </summary>
    private static readonly Clip _cheer = new("cheer", 1.4f,
        Clip.Lift("mouse", (0, 0), (0.16f, 0.3f), (0.32f, 0), (0.46f, 0.16f), (0.6f, 0)),
        Clip.Stretch("mouse", (0, 1), (0.07f, 0.9f), (0.18f, 1.07f), (0.34f, 0.92f), (0.5f, 1)),
        Clip.Turn("arm-right", (0, 0), (0.2f, 24), (0.45f, -10), (0.7f, 22), (0.95f, -6), (1.2f, 0)),
        Clip.Turn("thread", (0, 0), (0.2f, -20), (0.45f, 22), (0.7f, -18), (0.95f, 12), (1.2f, 0)),
        Clip.Turn("ear-left", Clip.ToAndFro(1, 3, 0, 12)),
        Clip.Turn("ear-right", Clip.ToAndFro(1, 3, 0, -12)),
        Clip.Turn("tail", Clip.ToAndFro(1.2f, 3, 0, 16)),
        Clip.Show("lids", (0.02f, "shut"), (1.15f, null)));

    /// <summary>Three stitches in the air.</summary>
    private static readonly Clip _sews = new("sews", 2.4f,
        Clip.Turn("arm-right", (0, 0), (0.3f, -26), (0.6f, 8), (0.9f, -26), (1.2f, 8), (1.5f, -26), (1.8f, 8), (2.2f, 0)),
        Clip.Turn("thread", (0, 0), (0.4f, 20), (0.7f, -16), (1, 20), (1.3f, -16), (1.6f, 20), (1.9f, -10), (2.3f, 0)),
        Clip.Turn("head", (0, 0), (0.3f, -7), (1.7f, -7), (2.2f, 0)),
        Clip.Show("lids", (0.8f, "shut"), (0.94f, null)));

    /// <summary>
    /// The star leans back 14 degrees, makes a whole turn, goes 12 degrees too far and settles at
    /// -360, which looks the same as 0, so nothing jumps when the clip is over.
    /// </summary>
    private static readonly Clip _twirls = new("twirls", 1.1f,
        Clip.Turn("star", (0, 0), (0.12f, 14), (0.6f, -360), (0.75f, -372), (0.95f, -360)),
        Clip.Stretch("star", (0, 1), (0.1f, 0.86f), (0.3f, 1.25f), (0.62f, 1.1f), (0.78f, 0.94f), (1, 1)),
        Clip.Show("lids", (0.02f, "shut"), (1, null)));

    private static readonly Clip _twinkles = new("twinkles", 1.2f,
        Clip.Turn("star", (0, 0), (0.3f, 7), (0.7f, -7), (1.1f, 0)),
        Clip.Show("lids", (0.4f, "shut"), (0.54f, null)));

    /// <summary>
    /// The star's sound comes from the shared folder, while the other two come from the wardrobe's
    /// own pack.
    /// </summary>
    public static TouchReaction[] AddTo(SceneObject room)
    {
        return
        [
            Add("wardrobe-mirror", at: (-9.36f, -3.95f)).WithTouchReaction(_beam, $"{WardrobeRoom.Pack}/mirror-laughs", _wink)
                .Get<TouchReaction>()!,
            Add("wardrobe-tailor", at: (-1.95f, -5.55f)).WithTouchReaction(_cheer, $"{WardrobeRoom.Pack}/tailor-squeaks", _sews)
                .Get<TouchReaction>()!,
            Add("wardrobe-star", at: (4.95f, 4.92f)).WithTouchReaction(_twirls, "shared/star", _twinkles).Get<TouchReaction>()!,
        ];

        SceneObject Add(string drawing, Vector2 at) => room.Add(Content.Figure($"{WardrobeRoom.Pack}/{drawing}"), at: at);
    }
}
