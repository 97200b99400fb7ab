/*
 * Makes a seal that sways in a 5-second loop and answers a touch with a 1.4-second bark and wave;
 * it is placed through HarborFriend.InWater, as the bell buoy is.
 */
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A seal who looks out of the water, barks and waves.</summary>
internal static class Seal
{
    private static readonly Clip _swims = new("swims", 5,
        Turn("head", ToAndFro(5, 1, -5, 5)),
        Turn("flipper", ToAndFro(5, 2, -6, 8)),
        Show("lids", (0.8f, "closed"), (0.95f, null), (2.9f, "closed"), (3.05f, null)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// One sound call at the start has to serve two barks: the head peaks at 0.12 and 0.48 seconds,
    /// and the mouth opens for each, with a smile between. The flipper waves from 0.1 to 1.2 and
    /// then has until 1.35 to return to 0.
    /// </summary>
    private static readonly Clip _barks = new("barks", 1.4f,
        Call<SingleSound>(0, static voice => voice.PlaySingleSoundInRange()),
        Turn("head", (0, 0), (0.12f, 12), (0.34f, 2), (0.48f, 13), (0.75f, 4), (1.3f, 0)),
        Lift("head", (0, 0), (0.12f, 0.14f), (0.34f, 0), (0.48f, 0.14f), (0.75f, 0)),
        Turn("flipper", [(0, 0), .. ToAndFro(1.1f, 4, 24, -12, at: 0.1f), (1.35f, 0)]),
        Show("mouth", (0, "open"), (0.3f, "smile"), (0.42f, "open"), (0.75f, null)),
        Show("lids", (0.1f, "happy"), (1.2f, null)));

    public static SceneObject Make() => HarborFriend.InWater("Seal", "seal", HarborFriend.Sound("seal-bark"), _swims, _barks);
}
