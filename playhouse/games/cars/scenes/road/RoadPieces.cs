namespace Playhouse.Games.Cars;

/// <summary>The pieces of which a race has some. No hill is so steep that a car flies for long.</summary>
internal static class RoadPieces
{
    private const float CaveStart = 68;
    private const float BridgeStart = 50;
    private const float ConesStart = 78;

    // Steeper down than up: a quick car flies a little.
    private static readonly (float Up, float Down) _ramp = (0.15f, -0.25f);

    public static IReadOnlyList<RoadPiece> All =>
    [
        new("Hills", (52, 4.5f), (90, 1), (126, 4))
        {
            Sceneries =
            [
                [
                    "tree-round", "house-bakery", "lamp-post", "tree-tall", "house-toys", "tree-blossom", "lamp-post", "house-school",
                    "tree-round",
                ],
                ["hay", "tree-blossom", "tree-tall", "house-farm", "fence-run", "tree-round", "hay", "tree-tall", "bush"],
            ],
            Toys = [[new(20, () => KiteRun.Make(length: 135))]],
        },
        new("Windmill hill", (88, 10))
        {
            Sceneries =
            [
                ["bush", "house-toys", "tree-tall", "bush", "", "tree-blossom", "lamp-post", "house-bakery", "bush"],
                ["flowers", "tree-round", "fence-run", "tree-blossom", "", "tree-round", "hay", "house-farm", "flowers"],
            ],
            Toys = [[new(88, Windmill.Make)]],
        },
        new("Bee's waves", (34, 1.6f), (61, 0), (88, 1.8f), (115, 0), (142, 1.6f))
        {
            Sceneries =
            [
                ["house-school", "tree-tall", "lamp-post", "flowers", "tree-round", "house-toys", "lamp-post", "tree-blossom", "bush"],
                ["tree-tall", "hay", "flowers", "tree-blossom", "fence-run", "house-farm", "tree-round", "bush", "tree-tall"],
            ],
            Toys = [[new(40, BeeStalker.Make)]],
        },
        new("Ramps", Ramp(58, 3.5f), (84, 0), Ramp(128, 4), (156, 0))
        {
            Sceneries =
            [
                ["sign-arrow", "tree-round", "bush", "house-tower", "bush", "tree-tall", "bush", "house-bakery", "tree-blossom"],
                ["sign-arrow", "tree-tall", "hay", "tree-blossom", "flowers", "sign-arrow", "fence-run", "tree-round", "hay"],
            ],
            Toys = [[new(58, RampEdge.Make), new(128, RampEdge.Make)]],
        },
        new("Cave", (CaveStart - 4, 4), (CaveStart + CaveScenery.Length + 4, 4))
        {
            Sceneries =
            [
                ["tree-tall", "tree-round", "bush", "", "", "", "tree-round", "tree-blossom", "tree-tall"],
                ["flowers", "tree-blossom", "tree-tall", "", "", "", "bush", "hay", "tree-round"],
            ],
            Toys = [[new(CaveStart, CaveScenery.Make)]],
        },
        new("Bridge", (BridgeStart - 2, 3), (BridgeStart + BridgeScenery.Length + 2, 3))
        {
            Sceneries =
            [
                ["house-toys", "tree-round", "", "", "", "", "", "tree-tall", "house-bakery"],
                ["tree-blossom", "tree-tall", "", "", "", "", "", "tree-round", "house-farm"],
            ],
            Toys = [[new(BridgeStart, BridgeScenery.Make)]],
        },
        new("Owl's valley", (88, -8))
        {
            Sceneries =
            [
                ["bush", "tree-tall", "house-tower", "tree-round", "", "tree-blossom", "lamp-post", "house-school", "tree-tall"],
                ["tree-round", "tree-tall", "tree-blossom", "bush", "", "flowers", "tree-tall", "tree-round", "hay"],
            ],
            Toys = [[new(88, OwlTree.Make)]],
        },
        new("Watchers' wood", (60, 5), (110, 1), (138, 2))
        {
            Sceneries =
            [
                ["tree-tall", "tree-round", "bush", "", "tree-tall", "", "tree-round", "tree-blossom", "tree-tall"],
                ["tree-round", "tree-tall", "tree-tall", "", "tree-blossom", "", "bush", "tree-tall", "tree-round"],
            ],
            Toys = [[new(84, EyesBush.Make), new(124, EyesBush.Make)]],
        },
        new("Cones", (ConesStart - 6, 6), (ConesStart + Cones.Length + 6, 6))
        {
            Sceneries =
            [
                ["house-bakery", "lamp-post", "tree-round", "sign-arrow", "flowers", "bush", "house-toys", "lamp-post", "tree-tall"],
                ["tree-blossom", "fence-run", "tree-round", "sign-arrow", "flowers", "bush", "hay", "tree-tall", "flowers"],
            ],
            Toys = [[new(ConesStart, Cones.Make)]],
        },
        new("Airship's plain", (70, 7), (106, 7))
        {
            Sceneries =
            [
                [
                    "tree-blossom", "lamp-post", "house-toys", "tree-round", "lamp-post", "house-school", "lamp-post", "tree-tall",
                    "house-tower",
                ],
                ["tree-tall", "bush", "fence-run", "flowers", "hay", "flowers", "fence-run", "bush", "house-farm"],
            ],
            Toys = [[new(92, () => Raised(Airship.Make(), 20)), new(52, () => WideView.Make(length: 62))]],
        },
    ];

    private static CurveKey Ramp(float x, float height) => new(x, height) { In = _ramp.Up, Out = _ramp.Down };

    private static SceneObject Raised(SceneObject thing, float height)
    {
        thing.Transform.LocalPosition += new Vector3(0, height);
        return thing;
    }
}
