/*
 * Makes a crab out of three movements that run apart from each other: a looping clip for its legs
 * and claws, a short clip for the clacking, and a scene animation that carries the whole crab
 * sideways.
 */
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A crab who walks to and fro on the pier, and clacks its claws.</summary>
internal static class Crab
{
    /// <summary>
    /// Seconds for one round of the legs. In the 4-second loop this gives 10 rounds, and 20 small
    /// lifts of the body, two to a round. The casts cut off fractions: 0.45 would give 8 and 17,
    /// and the lifts would no longer fit the legs.
    /// </summary>
    private const float Step = 0.4f;

    private static readonly Clip _walks = new("walks", 4,
        Turn("legs-left", ToAndFro(4, (int)(4 / Step), -7, 7)),
        Turn("legs-right", ToAndFro(4, (int)(4 / Step), -7, 7)),
        Lift(Middle, ToAndFro(4, (int)(8 / Step), 0, 0.02f)),
        Turn("claw-left", ToAndFro(4, 4, -4, 6)),
        Turn("claw-right", ToAndFro(4, 4, 4, -6)),
        Turn("eyes", ToAndFro(4, 1, -3, 3)),
        Show("lids", (1.3f, "closed"), (1.45f, null), (3.1f, "closed"), (3.25f, null)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The claws open to 24 by 0.1 seconds, and ToAndFro takes over from that same angle at 0.12,
    /// so there is no jerk. Its three clacks end at 0.87, which leaves until 1.1 to come to rest.
    /// The right claw mirrors the left.
    /// </summary>
    private static readonly Clip _clacks = new("clacks", 1.2f,
        Call<SingleSound>(0, static voice => voice.PlaySingleSoundInRange()),
        Turn("claw-left", [(0, 0), (0.1f, 24), .. ToAndFro(0.75f, 3, 24, -16, at: 0.12f), (1.1f, 0)]),
        Turn("claw-right", [(0, 0), (0.1f, -24), .. ToAndFro(0.75f, 3, -24, 16, at: 0.12f), (1.1f, 0)]),
        Lift("eyes", (0, 0), (0.12f, 0.14f), (0.9f, 0.1f), (1.1f, 0)),
        Stretch(Whole, (0, 1), (0.08f, 0.86f), (0.24f, 1.08f), (0.4f, 0.96f), (0.6f, 1)),
        Show("lids", (0.1f, "happy"), (1, null)),
        Show("mouth", (0, "open"), (1, null)));

    public static SceneObject Make()
    {
        var crab = HarborFriend.OnPier("Crab", "crab", HarborFriend.Sound("crab-clack"), _walks, _clacks);
        // Neither clip moves the crab along the pier; this does. Its 3.2 seconds are eight rounds
        // of the legs at the present Step.
        crab.Add(new OnSelectionSceneAnimation { _moveOffset = (0.8f, 0), _moveTime = 3.2f, _moveEaseType = Ease.InOutSine });
        return crab;
    }
}
