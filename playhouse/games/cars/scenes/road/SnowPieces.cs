/*
 * Lists the stretches of road for a race in the snow, each with its heights, rows of scenery names
 * and rows of toys. A toy here is only a place and a factory. RoadToy.Make builds it, then adds x
 * and the road's height at x to the position that the factory gave it. So x counts along the piece
 * itself, and toys follow the hills without heights of their own. They stand at the three shared
 * gaps or at numbers chosen for one piece, so a change to heights or scenery calls for a look at
 * its toys too.
 */
namespace Playhouse.Games.Cars;

/// <summary>
/// The pieces of which a race in the snow has some. Whoever rides or flies ahead of the car sets out early on a piece: the next one
/// may begin with the loop's approach or the finish, where he would be in the way.
/// </summary>
internal static class SnowPieces
{
    // The gaps in all sceneries.
    private const float Left = RoadPiece.Length / 6;
    /// <summary>
    /// With nine equal places along a piece, the fifth has its centre at 4.5 / 9, which is half the
    /// length.
    /// </summary>
    private const float Middle = RoadPiece.Length / 2;
    /// <summary>
    /// The eighth of nine places has its centre at 7.5 / 9, which is 5 / 6. Left is its mirror
    /// image, the second place at 1.5 / 9.
    /// </summary>
    private const float Right = RoadPiece.Length * 5 / 6;

    // He is gone before the next piece.
    private static readonly RoadToy _santa = new(30, SantaSleigh.Make);

    /// <summary>
    /// Each read builds the whole list anew, so keep the result where the same RoadPiece objects
    /// are needed again. The toy _santa is shared by several lists, which works because a RoadToy
    /// keeps no scene object that it has built. Some numbers belong together: in "Snow waves" the
    /// heaps at 34, 61, 88, 115 and 142 lie at the very points that set the heights, and in "Ice
    /// plain" the snow has depth 0 from 64 to 106, around the loop at 92 in both toy lists.
    /// </summary>
    public static IReadOnlyList<RoadPiece> All =>
    [
        new("Snowy hills", (52, 4.5f), (90, 1), (126, 4))
        {
            // Nine names to a row, where an empty one leaves its place bare. The second, fifth and
            // eighth are empty in every row of every piece, because toys stand there at Left,
            // Middle and Right. A new row must keep them so. Wide toys need more room: "Children's
            // slope" also empties the third and fourth in both rows, and has its sledge run at 56
            // in both toy lists.
            Sceneries =
            [
                ["tree-round", "", "house-bakery", "lamp-post", "", "tree-tall", "house-toys", "", "bush"],
                ["tree-tall", "", "tree-round", "fence-run", "", "igloo", "tree-blossom", "", "tree-tall"],
            ],
            Toys =
            [
                [_santa, new(Left, WavingSnowman.Make), new(74, ElfRide.Make), .. SnowHeaps(116, 130), new(Right, ChristmasTree.Make)],
                [_santa, .. Penguins(36, 50), new(Middle, WavingSnowman.Make), .. SnowHeaps(120, 134), new(Right, ChristmasTree.Make)],
            ],
        },
        new("Christmas hill", (88, 9))
        {
            Sceneries =
            [
                ["house-toys", "", "lamp-post", "tree-round", "", "tree-round", "lamp-post", "", "house-farm"],
                ["tree-round", "", "tree-tall", "bush", "", "bush", "tree-tall", "", "tree-blossom"],
            ],
            Toys =
            [
                [.. SnowHeaps(20, 34), new(Middle, ChristmasTree.Make), new(100, ElfRide.Make), new(Right, WavingSnowman.Make)],
                [new(16, ElfRide.Make), new(Middle, ChristmasTree.Make), .. SnowHeaps(112, 126, 140)],
            ],
        },
        new("Snow waves", (34, 1.6f), (61, 0), (88, 1.8f), (115, 0), (142, 1.6f))
        {
            Sceneries =
            [
                ["house-farm", "", "tree-blossom", "lamp-post", "", "house-bakery", "lamp-post", "", "tree-round"],
                ["tree-blossom", "", "tree-tall", "tree-round", "", "fence-run", "tree-tall", "", "igloo"],
            ],
            Toys =
            [
                [_santa, .. SnowHeaps(34, 61, 88, 115, 142), new(Left, WavingSnowman.Make), new(Right, WavingSnowman.Make)],
                [_santa, .. Penguins(28, 42, 56), .. SnowHeaps(88, 115), new(Right, ChristmasTree.Make)],
            ],
        },
        new("Frozen valley", (88, -7))
        {
            Sceneries =
            [
                ["house-tower", "", "", "tree-round", "", "tree-tall", "tree-round", "", "house-toys"],
                ["tree-tall", "", "tree-blossom", "tree-tall", "", "igloo", "tree-round", "", "tree-tall"],
            ],
            Toys =
            [
                [new(42, () => SledgeRun.Make(drop: 3.6f)), .. SnowHeaps(88, 102, 116), new(Right, WavingSnowman.Make)],
                [
                    new(Left, WavingSnowman.Make), .. SnowHeaps(54, 66), new(Middle, StarArc.Make), new(100, ElfRide.Make),
                    new(Right, ChristmasTree.Make),
                ],
            ],
        },
        new("Ice plain", (50, 3), (122, 3))
        {
            IsInEachRace = true,
            // Swept for the loop and the strip before it.
            Snow = new((62, 1), (64, 0), (106, 0), (108, 1)),
            Sceneries =
            [
                ["tree-tall", "", "bush", "", "", "", "igloo", "", "tree-round"],
                ["igloo", "", "tree-round", "", "", "", "tree-tall", "", "tree-blossom"],
            ],
            Toys =
            [
                [new(Left, WavingSnowman.Make), new(92, IceLoop.Make), .. SnowHeaps(134, 148)],
                [.. SnowHeaps(24, 38), new(92, IceLoop.Make), new(Right, ChristmasTree.Make)],
            ],
        },
        new("Penguins' plain", (60, 5), (116, 5))
        {
            Sceneries =
            [
                ["igloo", "", "tree-round", "igloo", "", "tree-tall", "igloo", "", "tree-tall"],
                ["tree-tall", "", "igloo", "fence-run", "", "fence-run", "tree-blossom", "", "bush"],
            ],
            Toys =
            [
                [.. Penguins(26, 40, 54), .. SnowHeaps(102, 116), new(Right, WavingSnowman.Make)],
                [.. Penguins(26, 40, 54), new(Middle, WavingSnowman.Make), new(112, GiftHeap.Make), .. SnowHeaps(140, 154)],
            ],
        },
        new("Children's slope", (50, 7), (110, 1), (138, 2))
        {
            Sceneries =
            [
                ["house-bakery", "", "", "", "", "tree-round", "house-farm", "", "lamp-post"],
                ["tree-round", "", "", "", "", "tree-tall", "tree-blossom", "", "tree-round"],
            ],
            Toys =
            [
                [.. SnowHeaps(18, 32), new(56, () => SledgeRun.Make(drop: 4)), new(Right, ChristmasTree.Make)],
                [new(Left, WavingSnowman.Make), new(56, () => SledgeRun.Make(drop: 4)), new(104, ElfRide.Make)],
            ],
        },
        new("Village street", (70, 2), (106, 2))
        {
            Sceneries =
            [
                ["lamp-post", "", "house-toys", "lamp-post", "", "house-bakery", "lamp-post", "", "house-tower"],
                ["house-farm", "", "lamp-post", "house-bakery", "", "lamp-post", "house-toys", "", "lamp-post"],
            ],
            Toys =
            [
                [
                    _santa, new(Left, WavingSnowman.Make), new(72, GiftHeap.Make), new(Middle, ChristmasTree.Make), new(100, ElfRide.Make),
                    .. SnowHeaps(140, 154),
                ],
                [
                    _santa, new(Left, WavingSnowman.Make), .. Penguins(40, 54), new(Middle, ChristmasTree.Make),
                    new(112, GiftHeap.Make), .. SnowHeaps(140, 154),
                ],
            ],
        },
    ];

    /// <summary>
    /// One toy for each x, in the order given: Penguins(36, 50) makes two. Select is lazy, but the
    /// spread in a toy list runs through it at once.
    /// </summary>
    private static IEnumerable<RoadToy> Penguins(params float[] places) => places.Select(static x => new RoadToy(x, PenguinOnLane.Make));

    /// <summary>
    /// Each heap takes the road's height at its own x, so a row of them climbs with the hill, as at
    /// 116 and 130 in "Snowy hills".
    /// </summary>
    private static IEnumerable<RoadToy> SnowHeaps(params float[] places) => places.Select(static x => new RoadToy(x, SnowHeap.Make));
}
