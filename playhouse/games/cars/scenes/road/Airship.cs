using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A friendly airship, 14 units long, that floats at the top of the picture above its origin.</summary>
internal static class Airship
{
    // Up to its top, when it has floated up.
    private const float BelowEdge = 4.2f;

    private const float Rocking = 4;
    private const int RotorTurns = 20;

    // The rotor is seen from the side.
    private static readonly Clip _floats = new("floats", Rocking,
        Scale("rotor", ToAndFro(Rocking, RotorTurns, (1, 1), (1, -1))),
        Turn(Middle, ToAndFro(Rocking, 1, -1.5f, 1.5f)))
    { Loops = true };

    private static readonly AnimatorMachine _machine = new() { States = [new("Floats", _floats)] };

    public static SceneObject Make() => new("Airship's place", new CameraHeightFollower { height = 1, below = BelowEdge },
        new SceneObject("Airship",
            RoadFigure.Make("airship", RoadSortingOrders.Air, _machine).Swells("horn", by: 0.15f), new ArshipMove()));
}
