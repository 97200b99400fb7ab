using Playhouse.Gameplay;
using Playhouse.Shell;
using static Playhouse.Games.AnimalMixing.DragController;
using static Playhouse.Games.AnimalMixing.MoveTransport;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Air or water: what flies goes up into the sky, what floats down to the sea, and each travels on from there.</summary>
internal sealed class HarbourGame() : CategoriesGame("Harbour", tune: "harbour-tune")
{
    private const DragSide Sky = DragSide.Left;
    private const DragSide Sea = DragSide.Right;
    private const float Horizon = -0.6f;
    private const float HalfWidth = 9.6f;

    /// <summary>A vehicle this far beyond the edge is out of sight, with its wave.</summary>
    private const float OutOfSight = 2;

    /// <summary>From back to front.</summary>
    private static readonly Vehicle[] _vehicles =
    [
        new("plane", Lane: 4.05f, DirectionMove.Right, Speed: 2, HarbourMoves.Plane),
        new("balloon", Lane: 3.1f, DirectionMove.Left, Speed: 0.7f, HarbourMoves.Balloon),
        new("helicopter", Lane: 2.1f, DirectionMove.Right, Speed: 1.3f, HarbourMoves.Helicopter),
        new("sailboat", Lane: -2.67f, DirectionMove.Left, Speed: 0.9f, HarbourMoves.Sailboat, Waterline: -1.22f),
        new("tug", Lane: -3.89f, DirectionMove.Right, Speed: 1.2f, HarbourMoves.Tug, Waterline: -1.14f),
        new("rowboat", Lane: -4.85f, DirectionMove.Left, Speed: 0.7f, HarbourMoves.Rowboat, Waterline: -0.82f),
    ];

    public override string Folder => "harbour";

    protected override (SpeechType Type, string[] Clips)[] Lines => [(SpeechType.IntroductionStart, ["say-harbour"])];

    protected override void Furnish(SceneObject root, ObjectsController controller)
    {
        AddCoast(root);
        controller._moveCloud = root.AddClouds(("harbour-cloud-a", -5.6f, 3.2f), ("harbour-cloud-b", 5, 4.2f), ("harbour-cloud-a", 13, 3.7f));

        var distance = root.Add("Distance", new SortingGroup { Order = Orders.Clouds + 1 });
        controller._animateEnabledObjects = distance.Add(new AnimateEnabledObjects
        {
            moveTransports =
            [
                AddFarVehicle(distance, "harbour-far-plane", at: (6.2f, 2.7f), DirectionMove.Left, "harbour-plane"),
                AddFarVehicle(distance, "harbour-far-boat", at: (-6.6f, -1.1f), DirectionMove.Right, "horn"),
            ],
        });

        AddZone(root, Sky, from: Horizon, to: 6, middle: Rect.Between((-BubbleRadius, 1.5f), (BubbleRadius, 6)));
        AddZone(root, Sea, from: -6, to: Horizon, middle: Rect.Between((-BubbleRadius, -6), (BubbleRadius, -1.5f)));

        foreach (var (i, vehicle) in _vehicles.Index())
            AddVehicle(root, controller, vehicle, order: i);
    }

    private static void AddCoast(SceneObject root)
    {
        var coast = root.AddBackdrop("harbour-backdrop");
        coast.SceneObject.Add(new Animator(HarbourMoves.Coast));
        coast.Part("sun-rays").Add(new Animator(HarbourMoves.Sunshine));
        coast.Part("sun").Ticklish(Movements.Spin, "star");
        coast.Part("buoy").Ticklish(Movements.Wobble, "bell", pastime: Movements.Wobble);
        coast.Part("gull").Ticklish(Movements.Bounce, "harbour-gull", pastime: Movements.Hop);
    }

    private static MoveTransport AddFarVehicle(SceneObject distance, string drawing, Vector2 at, DirectionMove direction, string sound)
    {
        var vehicle = distance.Add(Figure(drawing), at);
        Enliven(vehicle, HarbourMoves.FarVehicle, sound, Rect.Around((0, 0), (1.9f, 1.2f)))._volume = 0.5f;
        return vehicle.Add(Crossing(direction, speed: 0.45f));
    }

    /// <summary>It leaves out the bubble: what is let go in there has not been sorted.</summary>
    private static void AddZone(SceneObject root, DragSide side, float from, float to, Rect middle)
    {
        Rect[] areas = [Rect.Between((-HalfWidth, from), (-BubbleRadius, to)), middle, Rect.Between((BubbleRadius, from), (HalfWidth, to))];
        foreach (var area in areas)
            root.AddZone(side.ToString(), area);
    }

    private static void AddVehicle(SceneObject root, ObjectsController controller, Vehicle vehicle, int order)
    {
        var drawing = $"harbour-{vehicle.Name}";
        var figure = Figure(drawing);
        var greeting = Enliven(figure, vehicle.Life, drawing, Rect.Around((0, 0), (2.9f, 2.6f)));

        // A boat lands with its waterline on its lane; until then the picture hangs lower, to fill the bubble.
        var picture = new SceneObject("Picture");
        picture.Add(figure, at: (0, -vehicle.Waterline));
        picture.Transform.LocalPosition = (0, vehicle.Waterline);

        var thing = AddThing(controller, vehicle.Name, new DraggableObject
        {
            _fixedPosition = root.Add($"{vehicle.Name}-lane", at: (0, vehicle.Lane)).Transform,
            // Well up or down, and on the side from which it has a long way before it.
            _goal = (vehicle.Direction == DirectionMove.Right ? -3.4f : 3.4f, vehicle.IsBoat ? -3.3f : 3.7f),
            _dragSide = vehicle.IsBoat ? Sea : Sky,
            _scaleInSelector = 0.92f,
        }, picture, order);
        thing.SceneObject.Tag = DraggableObject.TransportTag;

        var crossing = thing.SceneObject.Add(Crossing(vehicle.Direction, vehicle.Speed));
        if (vehicle.IsBoat)
        {
            (crossing.typeTransport, crossing.point, crossing.wave) = (TypeTransport.Water, picture.Transform, AddWave(thing.SceneObject));
            thing.Landed.Add(thing.SceneObject.AddSound("splash").Play);
        }
        React(thing, figure.Get<Animator>()!, greeting);
    }

    private static MoveTransport Crossing(DirectionMove direction, float speed) => new()
    {
        directionMove = direction,
        durationMove = 2 * (HalfWidth + OutOfSight) / speed,
        maxRandomDuration = 2,
        _offsetScreen = OutOfSight,
        _keepsPace = true,
    };

    private static SceneObject AddWave(SceneObject boat)
    {
        var wave = boat.Add(Figure("harbour-wave"));
        wave.Add(new Animator(HarbourMoves.Wave));
        wave.Active = false;
        return wave;
    }

    /// <summary>It starts up in the hand, stalls after a miss, and greets when it has landed and whenever it is touched from then on.</summary>
    private static void React(DraggableObject thing, Animator animator, Tickles greeting)
    {
        var touchArea = greeting.Get<Collider>()!;
        thing.Appeared.Add(() => touchArea.Enabled = false);
        thing.DragStarted.Add(() => animator.Play("Go"));
        thing.Missed.Add(() => animator.Play("Stall"));
        thing.Landed.Add(() => touchArea.Enabled = true);
        thing.Landed.Add(greeting.Answer);
    }

    /// <param name="Lane">The height of its middle, or of a boat's waterline.</param>
    /// <param name="Speed">In units a second.</param>
    /// <param name="Waterline">Of a boat, counted from the middle of its drawing. It settles 0.1 deeper.</param>
    private sealed record Vehicle(string Name, float Lane, DirectionMove Direction, float Speed, AnimatorMachine Life, float Waterline = 0)
    {
        public bool IsBoat => Waterline != 0;
    }
}
