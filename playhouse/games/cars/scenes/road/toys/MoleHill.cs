/*
 * Builds a hill with a mole that starts out hidden, comes up, waves and sinks again. `Make` lowers
 * the mole by `Depth`, and `_waves` lifts him by the same amount. The car's zone and the touch
 * reaction share one animator.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A mole who jumps out of his hill and waves. It stands behind the road at its origin.</summary>
internal static class MoleHill
{
    private const float Notices = 34;

    // How deep he sits in it.
    private const float Depth = 0.8f;

    /// <summary>
    /// He is up from 0.2 to 1.9. The arms wave from 0.2 to 1.8, so they are at rest before he
    /// sinks.
    /// </summary>
    private static readonly Clip _waves = new("waves", 2.4f,
        Lift("mole", (0, 0), (0.2f, Depth), (1.9f, Depth), (2.2f, 0)),
        Stretch("mole", (0, 0.9f), (0.18f, 1.08f), (0.32f, 0.97f), (0.45f, 1)),
        Turn("arm-left", ToAndFro(1.6f, 6, -6, 22, at: 0.2f)),
        Turn("arm-right", ToAndFro(1.6f, 6, 6, -22, at: 0.2f)));

    private static readonly AnimatorMachine _machine = new()
    {
        States = [new("MoleInHole", Movements.Still), new("Mole", _waves) { Transitions = [new("MoleInHole")] }],
    };

    public static SceneObject Make()
    {
        var (animator, peep) = (new Animator(_machine), Content.Sound("cars/mole-peep"));
        var hill = RoadFigure.Make("cars/mole-hill", RoadSortingOrders.Scenery, size: 1.2f);
        // Lowered by exactly what the clip lifts, so that he comes up to his drawn height.
        hill.Get<Figure>()!.Part("mole").Transform.LocalPosition -= new Vector3(0, Depth);
        hill.Add(new TouchReaction
        {
            _sound = peep,
            _reaction = () =>
            {
                // The animator has to be on for the clip to run. Starting from 0 lets a new tap
                // begin the wave again.
                animator.Enabled = true;
                animator.PlayFrom("Mole", 0);
            },
        });
        return RoadFigure.Behind("Mole hill", hill,
            CarTriggerZone.Between(-Notices, 0), animator, new SoundSource { Clip = peep }, new Mole());
    }
}
