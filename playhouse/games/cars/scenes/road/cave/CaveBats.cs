using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Friendly bats that fly a little way along with the car, and flutter about afterwards.</summary>
internal static class CaveBats
{
    private const float Beat = 0.25f;

    // So that their smiles are seen from a passing car.
    private const float Size = RoadScenery.Scale * 1.4f;

    // Where each is at home, and how far it comes along.
    private static readonly (Vector3 Home, float Way)[] _bats =
    [
        ((5, 9), 20), ((9, 12.5f), 12), ((15, 9.5f), 16), ((20, 14), 6), ((30, 10), -5),
    ];

    public static IEnumerable<SceneObject> Make() => _bats.Select(static (bat, i) =>
    {
        // At speeds of their own, so that their wings don't beat as one.
        var animator = new Animator(Machine(bat.Way)) { Speed = 0.9f + i * 0.06f };
        var perch = new SceneObject("Bat", new SortingGroup { Order = RoadSortingOrders.OnRoad }, animator);
        perch.Add(Content.Figure("bat", Size).Swells("chirp", pitch: 1.2f));
        perch.Transform.LocalPosition = bat.Home;
        return perch;
    });

    private static AnimatorMachine Machine(float way) => new()
    {
        States =
        [
            new("ComesAlong", new Clip("comes-along", 4,
            [
                .. Flaps(4),
                Move("bat",
                    (0, 0, 0), (0.3f, way * 0.2f, 1.4f), (0.6f, way * 0.55f, -1.6f), (0.95f, way * 0.9f, 0.8f), (1.4f, way, 0),
                    (2.7f, way * 0.5f, 2), (4, 0, 0)),
                Turn("bat", (0, -8), (1.2f, -8), (1.6f, 8), (3.6f, 8), (4, 0)),
            ])) { Transitions = [new("Flutters")] },
            new("Flutters", new Clip("flutters", 3,
            [
                .. Flaps(3),
                Move("bat", (0, 0, 0), (0.75f, 1, 0.7f), (1.5f, 0, 0), (2.25f, -1, 0.7f), (3, 0, 0)),
            ]) { Loops = true }),
        ],
    };

    private static IEnumerable<ClipItem> Flaps(float seconds)
    {
        var beats = (int)(seconds / Beat);
        return
        [
            Turn("wing-left", ToAndFro(seconds, beats, -30, 30)),
            Turn("wing-right", ToAndFro(seconds, beats, 30, -30)),
            Lift("body", ToAndFro(seconds, beats, -0.04f, 0.04f)),
        ];
    }
}
