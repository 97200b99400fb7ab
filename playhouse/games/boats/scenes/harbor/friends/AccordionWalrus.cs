/*
 * Gives the walrus a quiet 5-second loop and a 2.1-second performance, and hands both to
 * HarborFriend.OnPier with three recordings that are taken in turn.
 */
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A walrus with an accordion. Each touch plays the next part of his tune.</summary>
internal static class AccordionWalrus
{
    /// <summary>
    /// Whole numbers of rounds bring each part back to its first value at 5 seconds, so the loop
    /// closes without a jump.
    /// </summary>
    private static readonly Clip _rests = new("rests", 5,
        Turn("squeeze-left", ToAndFro(5, 2, 0, -3)),
        Turn("squeeze-right", ToAndFro(5, 2, 0, 3)),
        Scale("bellows", ToAndFro(5, 2, (1, 1), (1.05f, 1))),
        Turn("head", ToAndFro(5, 1, -2, 2)),
        Show("lids", (1.4f, "closed"), (1.55f, null), (4, "closed"), (4.15f, null)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Both sides and the bellows share three rounds in 2 seconds, so they open and close together,
    /// while the body dips twice to each squeeze. The voice called here has to fit the one made by
    /// Sounds in Make.
    /// </summary>
    private static readonly Clip _plays = new("plays", 2.1f,
        Call<PlayingSingleSoundCategory>(0, static voice => voice.PlaySingleSoundInRange()),
        Turn("squeeze-left", ToAndFro(2, 3, 0, -18)),
        Turn("squeeze-right", ToAndFro(2, 3, 0, 18)),
        Scale("bellows", ToAndFro(2, 3, (1, 1), (1.45f, 1))),
        Turn("head", ToAndFro(2, 3, -7, 7)),
        Stretch(Whole, ToAndFro(2, 6, 1, 0.97f)),
        Show("lids", (0, "happy"), (2, null)),
        Show("mouth", (0, "open"), (2, null)));

    public static SceneObject Make() => HarborFriend.OnPier("Walrus", "accordion-walrus",
        HarborFriend.Sounds(inTurn: true, "accordion-a", "accordion-b", "accordion-c"), _rests, _plays);
}
