/*
 * Describes a pirate island and leaves the building to PlayIsland.Make. That puts the things in
 * place first and then the friend, which it sets to cheer at drops, changes and opened gifts among
 * them.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A monkey's half of a ship: loot to take, a treasure chest, and a toucan that brings something.</summary>
internal static class PirateIsland
{
    /// <summary>
    /// Goes to the view and is also added to the heights of shelf and chest, so that they rise with
    /// the ground: the shelf is at 0.6 + 1.68 = 2.28. The toucan flies, so its height goes without
    /// it.
    /// </summary>
    private const float Ground = 0.6f;

    private static readonly Clip _blows = new("blows", 8,
        Turn("flag", ToAndFro(8, 6, -3, 4)),
        Scale("flag", ToAndFro(8, 6, (1, 1), (0.93f, 1.03f))),
        Turn("laundry", ToAndFro(8, 3, -2, 2.5f)),
        Lift("smoke", ToAndFro(8, 2, 0, 0.12f)),
        Scale("smoke", ToAndFro(8, 2, (1, 1), (1.1f, 1.12f))),
        Turn("palm-leaves-left", ToAndFro(8, 3, -2.5f, 3)),
        Turn("palm-leaves-right", ToAndFro(8, 4, 3, -2.5f)))
    { Loops = true };

    private static readonly string[] _loot = ["toy-drum", "toy-top", "toy-paper-boat", "food-pineapple", "food-cheese"];

    private static readonly string[] _treasures = ["toy-teddy", "toy-train", "toy-beach-ball"];

    public static SceneObject Make() => PlayIsland.Make("island-pirate",
        view: new IslandView { Ground = Ground },
        life: _blows,
        friend: new IslandFriend("friend-pirate", X: 4.2f, Hello: "monkey-hello", Laugh: "monkey-laugh"),
        things:
        [
            (IslandShelf.Make("loot-shelf", "planks-knock", LooseThings.Named(_loot), -0.62f, 0.62f), (-3.4f, Ground + 1.68f)),
            (Presents.Make("treasure-gift", LooseThings.Named(_treasures)), (0.6f, Ground + 1.16f)),
            (VisitingBird.Make("toucan", "toucan-call", LooseThings.Food), (0, 5.2f)),
        ]);
}
