/*
 * Puts the wizard's island together from a drawer, a well and a pedestal, which stand side by side
 * at one height. PlayIsland gets them with the friend and the looping life of the scenery.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A rabbit's island of magic: a drawer that is never empty, a wishing well, and a cushion that changes things.</summary>
internal static class WizardIsland
{
    private const float Ground = 0.87f;
    /// <summary>
    /// Comes to 2.32 above the island's origin, and moves along when Ground changes.
    /// </summary>
    private const float ToyHeight = Ground + 1.45f;

    /// <summary>
    /// Each step's range begins where the one before it ends, 0 to 0.08, 0.08 to -0.02, -0.02 to
    /// 0.07, so the steps do not float up and down as one.
    /// </summary>
    private static readonly Clip _lives = new("lives", 8,
        Turn("star", ToAndFro(8, 4, -10, 10)),
        Scale("star", ToAndFro(8, 6, 1, 1.12f)),
        Lift("islet", ToAndFro(8, 2, -0.08f, 0.12f)),
        Lift("step-a", ToAndFro(8, 3, 0, 0.08f)),
        Lift("step-b", ToAndFro(8, 3, 0.08f, -0.02f)),
        Lift("step-c", ToAndFro(8, 3, -0.02f, 0.07f)),
        Lift("waterfall", ToAndFro(8, 14, 0.04f, -0.05f)))
    { Loops = true };

    public static SceneObject Make() => PlayIsland.Make("island-wizard",
        view: new IslandView { Ground = Ground },
        life: _lives,
        friend: new IslandFriend("friend-wizard", X: 4.46f, Hello: "rabbit-hello", Laugh: "rabbit-laugh"),
        things:
        [
            (MagicDrawer.Make(), (-2.9f, ToyHeight)),
            (WishingWell.Make(), (0, ToyHeight)),
            (StarPedestal.Make(), (2.4f, ToyHeight)),
        ]);
}
