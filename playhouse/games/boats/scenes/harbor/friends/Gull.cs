/*
 * Makes a gull with a 5-second resting loop and a 1.3-second cry, for which HarborFriend gets two
 * recordings that are not taken in turn.
 */
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A gull on its post, who flaps and cries.</summary>
internal static class Gull
{
    /// <summary>
    /// Equal neighbouring keys hold the head still between quick turns of 0.2 seconds. The first
    /// two blinks, at 1.1 and 2.5, fall in the middle of such turns.
    /// </summary>
    private static readonly Clip _rests = new("rests", 5,
        Turn("head", (0, 0), (1, 0), (1.2f, 9), (2.4f, 9), (2.6f, -4), (3.4f, -4), (3.6f, 0), (5, 0)),
        Turn("tail", (0, 0), (3.9f, 0), (4, 12), (4.1f, -8), (4.2f, 10), (4.4f, 0)),
        Turn("wing", ToAndFro(5, 2, 0, -4)),
        Show("lids", (1.1f, "closed"), (1.25f, null), (2.5f, "closed"), (2.65f, null), (4.5f, "closed"), (4.65f, null)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Wing, body and tail share four rounds in 1.1 seconds, about 0.28 each, so the body bobs in
    /// time with the wing; change them together. Only "body" is lifted, not Whole, so what lies
    /// outside it stays in place. The beak shuts from 0.45 to 0.55, which makes two cries of one.
    /// </summary>
    private static readonly Clip _cries = new("cries", 1.3f,
        Call<PlayingSingleSoundCategory>(0, static voice => voice.PlaySingleSoundInRange()),
        Turn("wing", ToAndFro(1.1f, 4, 0, -55)),
        Lift("body", ToAndFro(1.1f, 4, 0, 0.09f)),
        Turn("head", (0, 0), (0.15f, 14), (0.9f, 10), (1.2f, 0)),
        Turn("tail", ToAndFro(1.1f, 4, 0, -10)),
        Show("beak", (0.02f, "open"), (0.45f, "closed"), (0.55f, "open"), (0.95f, null)),
        Show("lids", (0, "happy"), (1.1f, null)));

    public static SceneObject Make() =>
        HarborFriend.OnPier("Gull", "gull", HarborFriend.Sounds(inTurn: false, "gull-cry", "gull-cry-b"), _rests, _cries);
}
