/*
 * Describes a seaport island and leaves the building to PlayIsland.Make, which also makes the
 * otter cheer when something is dropped on the sand castle.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>An otter's beach by the lighthouse: ices, a sand castle, and a parcel.</summary>
internal static class SeaportIsland
{
    private const float Ground = 0.6f;

    /// <summary>
    /// The beam goes from a width of 1 to -1 and back once in 8 seconds. On the way it narrows to
    /// nothing and opens mirrored, so it seems to turn around the lighthouse.
    /// </summary>
    private static readonly Clip _blows = new("blows", 8,
        Turn("kite", ToAndFro(8, 3, -5, 7)),
        Move("kite", ToAndFro(8, 2, (0, 0), (0.1f, 0.16f))),
        Turn("parasol", ToAndFro(8, 2, -1.2f, 1.6f)),
        Turn("grass-left", ToAndFro(8, 5, -4, 5)),
        Turn("grass-right", ToAndFro(8, 4, 5, -4)),
        Scale("beam", ToAndFro(8, 1, (1, 1), (-1, 1))))
    { Loops = true };

    private static readonly string[] _ices = ["food-ice-lolly", "food-watermelon", "food-strawberry", "food-pineapple", "food-cupcake"];

    public static SceneObject Make() => PlayIsland.Make("island-seaport",
        view: new IslandView { Ground = Ground },
        life: _blows,
        friend: new IslandFriend("friend-seaport", X: 4.2f, Hello: "otter-hello", Laugh: "otter-laugh"),
        things:
        [
            (IslandShelf.Make("ice-stall", "stall-bell", LooseThings.Named(_ices), 0), (-3.9f, Ground + 1.46f)),
            (SandCastle.Make(), (-0.7f, Ground + 2)),
            (Presents.Make("parcel", LooseThings.Toys), (2.2f, Ground + 1.16f)),
        ]);
}
