using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A glowing strip of the lane that pushes the car on. Its middle lies on its origin.</summary>
internal static class SpeedStrip
{
    /// <summary>The length of its drawing, in units.</summary>
    public const float Length = 10;

    private const float Round = 0.75f;

    private static readonly Clip _runs = new("runs", Round,
        Light("arrow-1", 0.05f), Light("arrow-2", 0.2f), Light("arrow-3", 0.35f))
    { Loops = true };

    private static readonly AnimatorMachine _machine = new() { States = [new("Runs", _runs)] };

    public static SceneObject Make() => Make(force: 30000);

    /// <param name="force">It pushes for one physics step. A car weighs 20 without its wheels.</param>
    public static SceneObject Make(float force)
    {
        var strip = RoadFigure.Make("cars/speed-strip", RoadSortingOrders.OnRoad, _machine);
        // Narrow, so that each wheel that comes again is one more try.
        return new SceneObject("Speed strip", strip,
            new BoxCollider { Size = (1, 2), Offset = (0, 1), IsTrigger = true },
            new Sound { clip = Content.Sound("cars/speed-up") },
            new SpeedUps { force = force });
    }

    private static ClipItem Light(string arrow, float at) => Fade(arrow, (0, 0), (at, 0), (at + 0.12f, 1), (at + 0.25f, 1), (Round, 0));
}
