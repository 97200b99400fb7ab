namespace Playhouse.Games.Cars;

/// <summary>
/// The pieces of which a race has some. At full speed the car meets something at least every three seconds. No hill is so steep that a
/// car flies for long.
/// </summary>
internal static class RoadPieces
{
    private const float CaveStart = 68;
    private const float BridgeStart = 50;

    /// <summary>In the middle of a long plain.</summary>
    private const float LoopPlace = 82;

    // Steeper down than up: a quick car flies a little.
    private static readonly (float Up, float Down) _ramp = (0.15f, -0.25f);

    // What stands behind the road needs a gap in both sceneries.
    public static IReadOnlyList<RoadPiece> All =>
    [
        new("Hills", (52, 4.5f), (90, 1), (126, 4))
        {
            Sceneries =
            [
                ["tree-round", "house-bakery", "lamp-post", "tree-tall", "", "tree-blossom", "lamp-post", "house-school", "tree-round"],
                ["hay", "tree-blossom", "tree-tall", "house-farm", "", "tree-round", "hay", "tree-tall", "bush"],
            ],
            Toys =
            [
                [new(20, () => KiteRun.Make(length: 135)), new(87, MapleTree.Make), new(126, StarArc.Make)],
                [new(52, BalloonRow.Make), new(87, MoleHill.Make), new(126, PigeonFlock.Make)],
            ],
        },
        new("Windmill hill", (60, 8), (114, 8))
        {
            Sceneries =
            [
                ["bush", "", "tree-tall", "bush", "", "tree-blossom", "lamp-post", "", "bush"],
                ["flowers", "", "fence-run", "flowers", "", "tree-round", "hay", "", "flowers"],
            ],
            Toys =
            [
                [new(29, WobblySign.Make), new(68, Trampoline.Make), new(87, Windmill.Make), new(146, HatchingEgg.Make)],
                [
                    new(29, DandelionPatch.Make) { ByNight = LaughingPumpkins.Make }, new(62, Goo.Make), new(87, Carousel.Make),
                    new(146, FlagRow.Make),
                ],
            ],
        },
        new("Pond", PoolBed.Valley(at: 88))
        {
            Sceneries =
            [
                ["house-school", "", "lamp-post", "flowers", "tree-round", "house-toys", "lamp-post", "tree-blossom", "bush"],
                ["tree-tall", "", "flowers", "tree-blossom", "fence-run", "house-farm", "tree-round", "bush", "tree-tall"],
            ],
            Toys =
            [
                [new(29, BeeStalker.Make), new(88, Pool.Make), new(142, StarArc.Make) { ByNight = ShootingStars.Make }],
                [new(24, SpeedStrip.Make), new(88, MudPool.Make), new(138, Skittles.Make)],
            ],
        },
        new("Ramps", Ramp(58, 3.5f), (84, 0), Ramp(128, 4), (156, 0))
        {
            Sceneries =
            [
                ["sign-arrow", "tree-round", "bush", "house-tower", "bush", "", "bush", "house-bakery", "tree-blossom"],
                ["sign-arrow", "tree-tall", "hay", "tree-blossom", "flowers", "", "fence-run", "tree-round", "hay"],
            ],
            Toys =
            [
                [new(58, RampEdge.Make), new(78, StarArc.Make), new(107, FlagRow.Make), new(128, RampEdge.Make)],
                [new(58, RampEdge.Make), new(80, BalloonRow.Make), new(107, SurpriseBox.Make), new(128, RampEdge.Make)],
            ],
        },
        new("Cave", (46, 4), (128, 4))
        {
            Sceneries =
            [
                ["tree-tall", "", "bush", "", "", "", "tree-round", "", "tree-tall"],
                ["flowers", "", "tree-tall", "", "", "", "bush", "", "tree-round"],
            ],
            Toys =
            [
                [new(29, MoleHill.Make), new(CaveStart, CaveScenery.Make), new(124, GiftHeap.Make)],
                [new(LoopPlace, LoopRide.Make), new(146, DandelionPatch.Make) { ByNight = LaughingPumpkins.Make }],
            ],
        },
        new("Bridge", (BridgeStart - 2, 3), (BridgeStart + BridgeScenery.Length + 2, 3))
        {
            Sceneries =
            [
                ["house-toys", "tree-round", "", "", "", "", "", "", "house-bakery"],
                ["tree-blossom", "tree-tall", "", "", "", "", "", "", "house-farm"],
            ],
            Toys =
            [
                [new(24, StarArc.Make), new(BridgeStart, BridgeScenery.Make), new(146, WobblySign.Make)],
                [
                    new(24, BalloonRow.Make), new(56, LanternLine.MakePaper) { ByNight = LanternLine.MakeGhosts }, new(84, CreamCake.Make),
                    new(107, ToyHouse.Make), new(146, HatchingEgg.Make),
                ],
            ],
        },
        new("Owl's valley", PoolBed.Valley(at: 88, top: -6))
        {
            Sceneries =
            [
                ["bush", "", "house-tower", "tree-round", "", "tree-blossom", "lamp-post", "house-school", "tree-tall"],
                ["tree-round", "", "tree-blossom", "bush", "", "flowers", "tree-tall", "tree-round", "hay"],
            ],
            Toys =
            [
                [new(29, FlagRow.Make), new(87, OwlTree.Make), new(88, Pool.Make), new(140, BalloonRow.Make)],
                [new(29, SurpriseBox.Make), new(87, SingingStones.Make), new(88, MudPool.Make), new(140, StarArc.Make)],
            ],
        },
        new("Watchers' wood", (60, 5), (112, 1), (138, 1))
        {
            Sceneries =
            [
                ["tree-tall", "tree-round", "bush", "", "tree-tall", "", "tree-round", "tree-blossom", "tree-tall"],
                ["tree-round", "tree-tall", "tree-tall", "", "tree-blossom", "", "bush", "tree-tall", "tree-round"],
            ],
            Toys =
            [
                [new(26, StarArc.Make), new(68, EyesBush.Make), new(107, EyesBush.Make), new(116, Puddles.Make)],
                [
                    new(26, GiftHeap.Make), new(68, MapleTree.Make), new(107, SingingStones.Make), new(122, ToyWall.Make),
                    new(134, Playthings.Make),
                ],
            ],
        },
        new("Cones", (44, 5), (128, 5))
        {
            Sceneries =
            [
                ["house-bakery", "lamp-post", "tree-round", "", "", "", "house-toys", "", "tree-tall"],
                ["tree-blossom", "fence-run", "tree-round", "", "", "", "hay", "", "flowers"],
            ],
            Toys =
            [
                [new(50, Trampoline.Make), new(90, Cones.Make), new(146, DandelionPatch.Make) { ByNight = LaughingPumpkins.Make }],
                [new(LoopPlace, LoopRide.Make), new(146, FlagRow.Make)],
            ],
        },
        new("Airship's plain", (62, 7), (114, 7))
        {
            Sceneries =
            [
                ["tree-blossom", "", "house-toys", "tree-round", "", "house-school", "lamp-post", "tree-tall", "house-tower"],
                ["tree-tall", "", "fence-run", "flowers", "", "flowers", "fence-run", "bush", "house-farm"],
            ],
            Toys =
            [
                [
                    new(29, MoleHill.Make), new(66, JumpRamp.Make), new(92, () => Raised(Airship.Make(), 20)),
                    new(52, () => WideView.Make(length: 62)),
                ],
                [
                    new(29, WobblySign.Make), new(64, Cobbles.Make), new(87, LanternLine.MakePaper) { ByNight = LanternLine.MakeGhosts },
                    new(108, Pudding.Make),
                ],
            ],
        },
    ];

    private static CurveKey Ramp(float x, float height) => new(x, height) { In = _ramp.Up, Out = _ramp.Down };

    private static SceneObject Raised(SceneObject thing, float height)
    {
        thing.Transform.LocalPosition += new Vector3(0, height);
        return thing;
    }
}
