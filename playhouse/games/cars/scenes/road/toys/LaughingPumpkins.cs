/*
 * Sets out three pumpkins that hop for two seconds when their zones are entered. `Make` gives each
 * one an animator that starts switched off, and the laughing clip switches it off again at its end
 * through `PlayAnimation`. One laugh sound serves the patch's own zone and a tap on any pumpkin.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Pumpkins that hop and laugh when the car or a finger comes. The middle one stands behind the road at its origin.</summary>
internal static class LaughingPumpkins
{
    private const float Notices = 34;

    // Each with its distance from the middle.
    private static readonly (string Drawing, float X, float Size)[] _pumpkins =
        [("pumpkin-b", -4.6f, 0.9f), ("pumpkin-a", 0, 1.2f), ("pumpkin-b", 4.8f, 1.05f)];

    /// <summary>
    /// Five hops of 0.4 seconds. Lift and stretch keep the same beat, so a pumpkin is squashed to
    /// 0.9 on the ground and drawn out to 1.06 at the top.
    /// </summary>
    private static readonly Clip _laughs = new("laughs", 2,
        Lift(Whole, ToAndFro(2, 5, 0, 0.6f)),
        Stretch(Whole, ToAndFro(2, 5, 0.9f, 1.06f)),
        Call<PlayAnimation>(2, static pumpkin => pumpkin.DisableAnimator()));

    /// <summary>
    /// Laughing is the only state, so an animator that is enabled from the start would laugh at
    /// once.
    /// </summary>
    private static readonly AnimatorMachine _machine = new() { States = [new("Laughs", _laughs)] };

    public static SceneObject Make()
    {
        var laugh = new SoundSource { Clip = Content.Sound("cars_night/pumpkin-laugh") };
        var patch = new SceneObject("Pumpkins", CarTriggerZone.Between(-Notices, 0), laugh, new SoundOnTrigger());
        foreach (var (drawing, x, size) in _pumpkins)
        {
            var pumpkin = RoadFigure.Make($"cars_night/{drawing}", RoadSortingOrders.Scenery, size);
            pumpkin.Add(new TouchArea());
            var place = RoadFigure.Behind("Pumpkin", pumpkin,
                CarTriggerZone.Between(-Notices, 0), new CarOnlyFilter(), new Animator(_machine) { Enabled = false }, new PlayAnimation());
            patch.Add(place.OnTap(_ => laugh.Play()), at: (x, 0));
        }
        return patch;
    }
}
