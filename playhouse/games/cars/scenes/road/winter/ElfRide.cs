using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>
/// Two elves on scooters, who ride off when the car comes and cheer as it overtakes them. They wait behind the lane at their origin,
/// and 87 units further at the latest; the road may be any.
/// </summary>
internal static class ElfRide
{
    private const float Notices = 46;

    // How near a car makes him cheer.
    private const float CheersFor = 16;

    // A car at full speed overtakes them before.
    private const float Way = 80;

    // Each with his way to the other, and how fast he rides: the car has 42.
    private static readonly (float X, float Speed, float Size)[] _elves = [(0, 22, 1.15f), (7, 25, 1)];

    private const float Push = 0.7f;

    private static readonly Clip _rides = new("rides", Push,
        Turn("leg", ToAndFro(Push, 1, 15, -30)),
        Turn("elf", ToAndFro(Push, 1, 0, -3)),
        Turn("head", ToAndFro(Push, 1, -3, 3)))
    { Loops = true };

    private static readonly Clip _cheers = new("cheers", 2.1f,
        Call<Sound>(0, static voice => voice.PlaySound()),
        Turn("leg", ToAndFro(2.1f, 3, 15, -30)),
        Turn("arm-left", ToAndFro(2.1f, 6, 10, -25)),
        Turn("head", ToAndFro(2.1f, 3, -5, 5)),
        Lift("elf", ToAndFro(1.2f, 3, 0, 0.8f)));

    private static readonly Clip _waits = new("waits", 1.6f,
        Turn("arm-left", ToAndFro(1.6f, 3, 10, -25)),
        Turn("head", ToAndFro(1.6f, 1, -5, 5)))
    { Loops = true, StaggersStart = true };

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger("Happy"), Parameter.Bool("isThere")],
        States =
        [
            new("Rides", _rides) { Transitions = [new("Waits", "isThere")] },
            new("Happy", _cheers) { Transitions = [new("Rides")] },
            new("Waits", _waits),
        ],
        FromAny = [new("Happy", "Happy")],
    };

    public static SceneObject Make() => new("Elves", [.. _elves.Select(static elf => Elf(elf.Speed, elf.Size, elf.X))]);

    private static SceneObject Elf(float speed, float size, float x)
    {
        var rider = new ElfController { speed = speed, way = Way };
        var animator = new Animator(_machine) { Enabled = false };
        // Moved in the physics steps, he is drawn in between.
        var elf = new SceneObject("Elf", new Body { Kind = BodyKind.Kinematic }, new RoadFollower { height = RoadGround.LaneTop + 0.3f },
            animator, rider, new BoxCollider { Size = (CheersFor, 60), Offset = (-CheersFor / 2, 20), IsTrigger = true },
            new CarOnlyFilter());
        var figure = RoadFigure.Make("cars_winter/elf", RoadSortingOrders.OnRoad, size);
        figure.Add(new TouchReaction { _reaction = rider.PlayAnim });
        elf.Add(figure);
        elf.Add(new Sound { clip = Content.Sound("cars_winter/elf-cheer") });
        elf.Transform.LocalPosition = (x, 0);
        return new SceneObject("Elf's way", elf, CarTriggerZone.Make(x - Notices, x, rider.Enable));
    }
}
