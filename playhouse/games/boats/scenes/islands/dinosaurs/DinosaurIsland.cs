/*
 * Puts the dinosaurs' island together in a single call to PlayIsland.Make, which gets the view,
 * the looping background clip, the friend and the things with their places. Each height is counted
 * from Ground, so a new Ground moves the view and the things together.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The dinosaurs' island below its volcano: a flower full of fruit, a nest for eggs, and an egg full of toys.</summary>
internal static class DinosaurIsland
{
    private const float Ground = 0.75f;

    /// <summary>
    /// Steam rises and fades with the same count, 4, so it is faintest (0.4) at its highest (0.14).
    /// </summary>
    private static readonly Clip _lives = new("lives", 8,
        Move("smoke", ToAndFro(8, 2, (0, 0), (0.08f, 0.16f))),
        Scale("smoke", ToAndFro(8, 2, 1, 1.12f)),
        Turn("palm-left", ToAndFro(8, 3, -3, 3)),
        Turn("palm-right", ToAndFro(8, 4, 3, -3)),
        Lift("steam", ToAndFro(8, 4, 0, 0.14f)),
        Fade("steam", ToAndFro(8, 4, 0.9f, 0.4f)),
        Lift("bubbles", ToAndFro(8, 7, 0, 0.05f)),
        Lift("spill", ToAndFro(8, 14, 0.04f, -0.05f)))
    { Loops = true };

    /// <summary>
    /// The sleeping eggs are picked by index, so DinosaurEggs.All needs at least two entries.
    /// </summary>
    public static SceneObject Make() => PlayIsland.Make("island-dino",
        view: new IslandView { Ground = Ground },
        life: _lives,
        friend: new IslandFriend("friend-dino", X: 3.3f, Hello: "dino-hello", Laugh: "dino-laugh"),
        things:
        [
            (FruitPlant.Make(), (-3.6f, Ground + 2.26f)),
            (EggNest.Make(), (-1.1f, Ground + 0.94f)),
            (BigEgg.Make(), (1.3f, Ground + 0.96f)),
            (DinosaurEggs.MakeHidden(), (-5.3f, Ground)),
            (DinosaurEggs.All[0].MakeAsleep(), (-2.9f, Ground + 0.55f)),
            (DinosaurEggs.All[1].MakeAsleep(), (2.4f, Ground + 0.55f)),
        ]);
}
