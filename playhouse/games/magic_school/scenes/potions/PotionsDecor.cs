/*
 * Puts a mouse, a shelf of bottles and two candles into the potions' room, each with a sound and a
 * clip to play when touched. The mouse and the candles get a second clip as well. AddTo gathers
 * the reactions it has attached and returns them, so that PotionsRoom can set them all off at the
 * final magic.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>What stands around in the potions' room, and answers a touch.</summary>
internal static class PotionsDecor
{
    /// <summary>
    /// The hat flies on after the body: it is highest, at 0.6, at 0.28 seconds, just when the first
    /// hop of the body has landed. The ears turn by opposite angles and so mirror each other.
    /// </summary>
    private static readonly Clip _squeak = new("squeak", 1.5f,
        Clip.Lift(Clip.Whole, (0, 0), (0.14f, 0.28f), (0.28f, 0), (0.4f, 0.12f), (0.5f, 0)),
        Clip.Stretch(Clip.Whole, (0, 1), (0.06f, 0.9f), (0.16f, 1.08f), (0.3f, 0.93f), (0.45f, 1)),
        Clip.Lift("hat", (0.05f, 0), (0.28f, 0.6f), (0.55f, 0), (0.62f, 0.05f), (0.7f, 0)),
        Clip.Turn("hat", (0.05f, 0), (0.3f, -22), (0.55f, 0)),
        Clip.Turn("ear-left", Clip.ToAndFro(1, 3, 0, 12)),
        Clip.Turn("ear-right", Clip.ToAndFro(1, 3, 0, -12)),
        Clip.Turn("tail", Clip.ToAndFro(1.3f, 3, 0, 20)),
        Clip.Show("lids", (0.02f, "shut"), (1.1f, null)));

    private static readonly Clip _look = new("look", 2,
        Clip.Turn("head", (0, 0), (0.3f, 7), (1, 7), (1.3f, -4), (1.7f, 0)),
        Clip.Turn("tail", (0, 0), (0.5f, 12), (1, 0), (1.5f, 12), (2, 0)),
        Clip.Show("lids", (0.2f, "shut"), (0.34f, null), (1.15f, "shut"), (1.29f, null)));

    /// <summary>
    /// The outer bottles swing against each other from the start, and the middle one follows 0.06
    /// seconds later, as if it were knocked.
    /// </summary>
    private static readonly Clip _clink = new("clink", 0.9f,
        Clip.Turn("bottle-left", (0, 0), (0.12f, -9), (0.3f, 5), (0.5f, -2), (0.7f, 0)),
        Clip.Turn("bottle-middle", (0.06f, 0), (0.2f, 7), (0.38f, -5), (0.58f, 2), (0.76f, 0)),
        Clip.Turn("bottle-right", (0, 0), (0.12f, 9), (0.3f, -5), (0.5f, 2), (0.7f, 0)),
        Clip.Lift("bottle-middle", (0.06f, 0), (0.2f, 0.12f), (0.34f, 0)));

    private static readonly Clip _flare = new("flare", 1.1f,
        Clip.Scale("flame", (0, 1), (0.08f, 1.4f, 1.7f), (0.25f, 0.85f, 0.9f), (0.45f, 1.15f, 1.25f), (0.8f, 1)),
        Clip.Scale("glow", (0, 1), (0.1f, 1.7f), (0.9f, 1)));

    /// <summary>
    /// Begins and ends at scale 1, so the flame doesn't jump when the clip starts or stops.
    /// </summary>
    private static readonly Clip _flicker = new("flicker", 0.9f,
        Clip.Scale("flame", (0, 1), (0.15f, 0.92f, 1.12f), (0.35f, 1.05f, 0.92f), (0.6f, 0.96f, 1.06f), (0.9f, 1)));

    /// <returns>All of it.</returns>
    public static IReadOnlyList<TouchReaction> AddTo(SceneObject room)
    {
        var decor = room.Add("Decor");
        decor.Add(PotionsArt.Figure("mouse"), at: (8.9f, 1.2f)).WithTouchReaction(_squeak, $"{PotionsRoom.Pack}/mouse-squeak", _look);
        decor.Add(PotionsArt.Figure("shelf-bottles"), at: (6.2f, 1.2f)).WithTouchReaction(_clink, $"{PotionsRoom.Pack}/bottles-clink");
        foreach (var x in (float[])[-2.85f, 2.85f])
            decor.Add(PotionsArt.Figure("candle"), at: (x, 0.2f)).WithTouchReaction(_flare, $"{PotionsRoom.Pack}/candle-flare", _flicker);
        // Searches everything below Decor, so a thing that is added there with a reaction joins
        // the final magic without further wiring.
        return decor.GetAllBelow<TouchReaction>();
    }
}
