/*
 * Lists ten pieces, each with the tops of its hills, two rows of scenery to choose from and two
 * sets of toys. All builds the list anew each time it is read, but the toys are only factories
 * here: RoadPiece wraps them in templates and hands each toy the style and the heights when a set
 * is made. The x of a toy, of a top and of a gap in the scenery belong together, so whoever moves
 * one must check the others. The helpers at the end make toys that several pieces share.
 */
namespace Playhouse.Games.Cars;

/// <summary>
/// The pieces of which a race has some. At full speed the car meets something at least every three seconds, also from one piece to
/// the next. No hill is so steep that a car flies for long.
/// </summary>
internal static class RoadPieces
{
    /// <summary>
    /// The road is level from 50 to 130, and both sceneries are empty in the slots from 68 to 146.
    /// The cobbles are centered in the cave by its start and both lengths, so they move along with
    /// this number.
    /// </summary>
    private const float CaveStart = 68;
    /// <summary>
    /// The level top begins two units earlier, at 48, and moves along with this number. The gaps in
    /// the sceneries and the toys of the second set have fixed places and don't.
    /// </summary>
    private const float BridgeStart = 50;

    /// <summary>Where a loop stands: in the middle of a long plain.</summary>
    private const float LoopPlace = 82;

    /// <summary>How high stars are raised that a car catches in mid-flight; one that drives below reaches them too.</summary>
    private const float FlightHeight = 3;

    // Steeper down than up: a quick car flies a little.
    private static readonly (float Up, float Down) _ramp = (0.2f, -0.25f);

    // What stands behind the road or hangs over it needs a gap in both sceneries, and level ground: a top, a valley, or a step of a hill.
    public static IReadOnlyList<RoadPiece> All =>
    [
        new("Hills", (49, 4.5f), (88, 1), (126, 4))
        {
            // RoadScenery.Row spreads the names evenly: with nine on 175 units, the slot i lies at
            // 175 * (i + 0.5) / 9, which is about 10, 29, 49, 68, 88, 107, 126, 146 and 165. The
            // gaps here are the third, fifth and seventh slots, at 49, 88 and 126, right where the
            // toys stand. One name more or less in a row would shift all its gaps.
            Sceneries =
            [
                ["house-bakery", "tree-round", "", "tree-tall", "", "tree-blossom", "", "tree-round", "house-school"],
                ["hay", "tree-blossom", "", "tree-round", "", "tree-tall", "", "bush", "house-farm"],
            ],
            Toys =
            [
                [new(20, () => KiteRun.Make(length: 135)), Dandelions(49), new(88, MapleTree.Make), new(126, StarArc.Make)],
                [new(49, PigeonFlock.Make), new(88, MoleHill.Make), new(126, BalloonRow.Make)],
            ],
        },
        new("Windmill hill", (29, 2.5f), (60, 7.5f), (110, 7.5f), (146, 2.5f))
        {
            Sceneries =
            [
                ["tree-round", "", "tree-tall", "", "", "", "tree-blossom", "", "bush"],
                ["flowers", "", "tree-round", "", "", "", "tree-tall", "", "hay"],
            ],
            Toys =
            [
                [Sign(29), new(68, RoadTrampoline.Make), new(88, Windmill.Make), StarsInFlight(106), new(146, HatchingEgg.Make)],
                [new(29, FlagRow.Make), new(63, Goo.Make), new(88, Carousel.Make), Dandelions(146)],
            ],
        },
        new("Pond", PoolBed.Valley(at: 88))
        {
            Sceneries =
            [
                ["house-school", "", "lamp-post", "flowers", "tree-round", "tree-blossom", "house-toys", "", "bush"],
                ["tree-tall", "", "house-farm", "tree-blossom", "fence-run", "tree-tall", "hay", "", "tree-round"],
            ],
            Toys =
            [
                [new(29, CuriousBee.Make), new(88, ReedPool.Make), new(139, Playthings.Make)],
                [new(29, SpeedStrip.Make), new(88, MudPool.Make), new(141, Skittles.Make)],
            ],
        },
        new("Ramps", Ramp(49, 5), (88, 0), Ramp(126, 5), (165, 0))
        {
            Sceneries =
            [
                ["tree-round", "sign-arrow", "", "", "", "tree-tall", "", "", "house-bakery"],
                ["tree-tall", "sign-arrow", "", "", "", "tree-blossom", "", "", "bush"],
            ],
            Toys =
            [
                [
                    new(49, RampEdge.Make), StarsInFlight(68), new(91, SurpriseBox.Make), new(126, RampEdge.Make),
                    new(146, BalloonRow.Make),
                ],
                [new(49, RampEdge.Make), new(88, GiftHeap.Make), new(126, RampEdge.Make), new(158, CreamCake.Make)],
            ],
        },
        new("Cave", (29, 1.5f), (50, 4), (130, 4), (146, 2))
        {
            Sceneries =
            [
                ["tree-tall", "", "bush", "", "", "", "", "", "tree-tall"],
                ["flowers", "", "tree-tall", "", "", "", "", "", "tree-round"],
            ],
            Toys =
            [
                [
                    new(29, MoleHill.Make), new(CaveStart, CaveScenery.Make),
                    new(CaveStart + (CaveScenery.Length - Cobbles.Length) / 2, Cobbles.Make), new(126, MapleTree.Make),
                ],
                [Sign(29), new(LoopPlace, LoopRide.Make), new(146, HatchingEgg.Make)],
            ],
        },
        new("Bridge", (29, 1), (BridgeStart - 2, 3), (139, 3))
        {
            Sceneries =
            [
                ["house-toys", "", "", "", "", "", "", "tree-round", "house-bakery"],
                ["tree-blossom", "", "", "", "", "", "", "tree-tall", "house-farm"],
            ],
            Toys =
            [
                [new(29, StarArc.Make), new(BridgeStart, BridgeScenery.Make), new(134, PigeonFlock.Make)],
                [new(29, BalloonRow.Make), new(53, Goo.Make), Lanterns(68), new(107, CreamCake.Make), new(126, ToyHouse.Make)],
            ],
        },
        new("Owl's valley", [(29, -1.5f), .. PoolBed.Valley(at: 97, top: -6)])
        {
            Sceneries =
            [
                ["bush", "", "tree-round", "", "tree-blossom", "", "", "tree-round", "house-school"],
                ["house-tower", "", "tree-tall", "", "bush", "", "", "tree-tall", "hay"],
            ],
            Toys =
            [
                [new(29, FlagRow.Make), new(67, OwlTree.Make), new(97, ReedPool.Make), new(127, BalloonRow.Make)],
                [new(29, HatchingEgg.Make), new(67, SingingStones.Make), new(97, MudPool.Make), new(127, StarArc.Make)],
            ],
        },
        new("Watchers' wood", (29, 1), (68, 5), (107, 1), (150, 1))
        {
            Sceneries =
            [
                ["tree-tall", "", "tree-round", "", "tree-tall", "", "", "", "tree-tall"],
                ["tree-round", "", "tree-tall", "", "tree-blossom", "", "", "", "tree-round"],
            ],
            Toys =
            [
                [new(29, StarArc.Make), new(68, EyesBush.Make), new(107, MoleHill.Make), new(124, Puddles.Make)],
                [new(29, GiftHeap.Make), new(68, MapleTree.Make), new(107, SingingStones.Make), new(130, ToyWall.Make)],
            ],
        },
        new("Cones", (34, 0), (52, 2.5f), (130, 2.5f), (150, 0))
        {
            Sceneries =
            [
                ["house-bakery", "", "", "", "", "", "house-toys", "", "tree-tall"],
                ["tree-blossom", "", "", "", "", "", "tree-tall", "", "flowers"],
            ],
            Toys =
            [
                [new(27, FlagRow.Make), new(56, RoadTrampoline.Make), new(80, Cones.Make), Dandelions(154)],
                [new(27, Carousel.Make), new(LoopPlace, LoopRide.Make), Lanterns(155)],
            ],
        },
        new("Airship's plain", (29, 2), (60, 6.5f), (114, 6.5f), (146, 2))
        {
            Sceneries =
            [
                ["tree-blossom", "", "tree-tall", "", "", "", "lamp-post", "", "house-tower"],
                ["tree-tall", "", "tree-round", "", "", "", "tree-blossom", "", "house-farm"],
            ],
            Toys =
            [
                [
                    new(29, SurpriseBox.Make), new(66, JumpRamp.Make), new(92, Airship.Make), StarsInFlight(100),
                    new(52, () => WideView.Make(length: 62)), new(146, FlagRow.Make),
                ],
                [new(29, WobblySign.Make), new(66, Pudding.Make), new(102, () => Raised(BalloonRow.Make(), FlightHeight)), Dandelions(146)],
            ],
        },
    ];

    /// <summary>
    /// Gives the top different slopes on its two sides, so the road has a crease there instead of a
    /// round hilltop. The climb from 0 at x 8 to 5 at x 49 is 0.12 on average, but 0.2 at the edge.
    /// A RampEdge stands at the x of each such top in both sets of toys, and must move with it.
    /// </summary>
    private static CurveKey Ramp(float x, float height) => new(x, height) { In = _ramp.Up, Out = _ramp.Down };

    /// <summary>
    /// The night's version is the same as that of Sign, so a set with both helpers would have
    /// pumpkins twice.
    /// </summary>
    private static RoadToy Dandelions(float x) => new(x, DandelionPatch.Make) { ByNight = LaughingPumpkins.Make };

    /// <summary>
    /// Airship's plain has a sign and dandelions in one set. There the sign is made directly,
    /// without ByNight, so only the dandelions have pumpkins for the night.
    /// </summary>
    private static RoadToy Sign(float x) => new(x, WobblySign.Make) { ByNight = LaughingPumpkins.Make };

    /// <summary>
    /// Both versions come from LanternLine and share the place x.
    /// </summary>
    private static RoadToy Lanterns(float x) => new(x, LanternLine.MakePaper) { ByNight = LanternLine.MakeGhosts };

    /// <summary>Stars where a quick car flies.</summary>
    private static RoadToy StarsInFlight(float x) => new(x, () => Raised(StarArc.Make(), FlightHeight));

    /// <summary>
    /// Changes the thing itself and returns it, so it can wrap a factory's result. Call it inside
    /// the toy's lambda, where each call gets a new object: the same one raised twice by 3 would
    /// hang 6 higher.
    /// </summary>
    private static SceneObject Raised(SceneObject thing, float height)
    {
        // Adds to the height that the factory has set instead of replacing it: 0.5 would become
        // 3.5.
        thing.Transform.LocalPosition += new Vector3(0, height);
        return thing;
    }
}
