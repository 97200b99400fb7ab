/*
 * Assembles the fjord island by handing the shared island builder a drawing, one looping clip for
 * the scenery, a friend and three things to play with. The sheep is part of that drawing, so it
 * can be woken only after the builder has returned the island.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A bear's island between snowy mountains: an igloo full of toys, a snowman who throws some, and puffins.</summary>
internal static class FjordIsland
{
    private const float Ground = 0.75f;

    /// <summary>
    /// The 8 in each part is the clip's own length in seconds; change them together, or the
    /// movements no longer fill the loop.
    /// </summary>
    private static readonly Clip _lives = new("lives", 8,
        Turn("flag", ToAndFro(8, 6, -4, 4)),
        Move("smoke", ToAndFro(8, 2, (0, 0), (0.06f, 0.14f))),
        Scale("smoke", ToAndFro(8, 2, 1, 1.14f)),
        Lift("waterfall", ToAndFro(8, 14, 0.05f, -0.06f)),
        Scale("foam", ToAndFro(8, 10, (1, 1), (1.06f, 0.9f))))
    { Loops = true };

    public static SceneObject Make()
    {
        var island = MakeIsland();
        Sheep.Wake(island);
        return island;
    }

    /// <summary>
    /// Igloo and snowman are placed from Ground, at heights 1.75 and 2.73, and follow when it
    /// changes; the bird's 5.2 stays as it is.
    /// </summary>
    private static SceneObject MakeIsland() => PlayIsland.Make("island-norway",
        view: new IslandView { Ground = Ground },
        life: _lives,
        friend: new IslandFriend("friend-norway", X: 3.4f, Hello: "bear-hello", Laugh: "bear-laugh"),
        things:
        [
            (Igloo.Make(), (-2.4f, Ground + 1)),
            (Snowman.Make(), (0.9f, Ground + 1.98f)),
            (VisitingBird.Make("puffin-flying", "puffin-call", LooseThings.Food), (0, 5.2f)),
        ]);
}
