using Playhouse.Gameplay;
using Playhouse.Shell;
using static Playhouse.Games.AnimalMixing.DragController;
using static Playhouse.Games.AnimalMixing.MoveTransport;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Air or water: what flies goes up into the sky, what floats down to the sea, and each travels on from there.</summary>
internal sealed class HarborGame() : CategoriesGame("Harbor", tune: "harbor-tune")
{
    private const DragSide Sky = DragSide.Left;
    private const DragSide Sea = DragSide.Right;
    private const float Horizon = -0.6f;
    private const float HalfWidth = 9.6f;

    /// <summary>A vehicle this far beyond the edge is out of sight, with its wave.</summary>
    private const float OutOfSight = 2;

    /// <summary>Scale of the vehicles' drawings, small enough for them to pass above and below the bubble.</summary>
    private const float Size = 0.8f;
    private const float FarSpeed = 0.45f;

    private static readonly Vehicle[] _vehicles =
    [
        new("plane", Lane: 3.9f, HarborAnimations.Plane, ["#f2645a", Dyes.Sky, Dyes.Violet, Dyes.Grass]),
        new("balloon", Lane: 3.8f, HarborAnimations.Balloon,
            ["#f2645a #a98be0", $"{Dyes.Violet} {Dyes.Mint}", $"{Dyes.Sky} {Dyes.Red}", $"{Dyes.Grass} {Dyes.Sky}"]),
        new("helicopter", Lane: 3.6f, HarborAnimations.Helicopter, ["#7fcb4a", Dyes.Sky, Dyes.Orange, Dyes.Violet]),
        new("sailboat", Lane: -4.6f, HarborAnimations.Sailboat,
            ["#a98be0 #f7786e", $"{Dyes.Mint} {Dyes.Violet}", $"{Dyes.Red} {Dyes.Sky}", $"{Dyes.Sky} {Dyes.Grass}"], Waterline: -1.22f),
        new("tug", Lane: -4.45f, HarborAnimations.Tug,
            ["#f2645a", Dyes.Grass, Dyes.Violet, Dyes.Sky], Waterline: -1.14f) { IsMirrored = true },
        new("rowboat", Lane: -4.2f, HarborAnimations.Rowboat, ["#ff9d4d", Dyes.Sky, Dyes.Violet, Dyes.Red], Waterline: -0.82f),
    ];

    /// <summary>Parts that keep their colors: whoever sits in a vehicle, and what is of wood or cloth.</summary>
    private static readonly string[] _driver = ["head", "arm", "scarf", "oar", "flag", "leaves"];

    /// <summary>Animals around the harbor. Those in the water are drawn behind the boats, those ashore before them.</summary>
    private static readonly Neighbor[] _neighbors =
    [
        new("seal", At: (3.9f, -1.75f), Size: 0.6f, "seal-bark"),
        new("gull", At: (-2.8f, -2.15f), Size: 0.5f, "harbor-gull"),
        new("harbor-cat", At: (-7.7f, -4.25f), Size: 0.76f, "cat-meow") { IsAshore = true },
        new("crab", At: (7.7f, -4.55f), Size: 0.62f, "crab-clack") { IsAshore = true },
    ];

    public override string Folder => "harbor";

    /// <summary>The neighbors, who are borrowed, lie at the top of the pack.</summary>
    public override IReadOnlyList<string> ArtFolders => [.. base.ArtFolders, $"{AnimalGames.Pack}/seal"];

    /// <summary>The flyers come in low, under the home button, and climb over the bubble.</summary>
    private static Curve Climb => new((-6.7f, -2.1f), (-1.2f, 0));

    protected override (SpeechType Type, string[] Clips)[] Lines => [(SpeechType.IntroductionStart, ["say-harbor"])];

    protected override void Furnish(SceneObject root, ObjectsController controller)
    {
        AddCoast(root);
        AddShore(root);
        controller._moveCloud = root.AddClouds(
            ("harbor-cloud-a", -5.6f, 3.2f), ("harbor-cloud-b", 5, 4.2f), ("harbor-cloud-a", 13, 3.7f));

        var distance = root.Add("Distance", new SortingGroup { Order = SortingOrders.Clouds + 1 });
        controller._animateEnabledObjects = distance.Add(new AnimateEnabledObjects
        {
            moveTransports =
            [
                AddFarVehicle(distance, "harbor-far-plane", at: (5.2f, 1.9f), DirectionMove.Left, ends: (3.3f, 11), "harbor-plane"),
                AddFarVehicle(distance, "harbor-far-boat", at: (-6.6f, -1.1f), DirectionMove.Right, ends: (-8.4f, -4.3f), "horn"),
            ],
        });

        AddZone(root, Sky, from: Horizon, to: 6, middle: Rect.Between((-BubbleRadius, 1.5f), (BubbleRadius, 6)));
        AddZone(root, Sea, from: -6, to: Horizon, middle: Rect.Between((-BubbleRadius, -6), (BubbleRadius, -1.5f)));

        var flyers = AddConvoy(root, "Flyers", speed: 1.3f, Climb);
        var boats = AddConvoy(root, "Boats", speed: -0.9f, new Curve());
        foreach (var (i, vehicle) in _vehicles.Index())
            AddVehicle(controller, vehicle, vehicle.IsBoat ? boats : flyers, order: i);
    }

    private static void AddCoast(SceneObject root)
    {
        var coast = root.AddBackdrop("harbor-backdrop");
        coast.SceneObject.Add(new Animator(HarborAnimations.Coast));
        coast.Part("sun-rays").Add(new Animator(HarborAnimations.Sunshine));
        coast.Part("sun").WithTouchReaction(Movements.Spin, "star");
        coast.Part("buoy").WithTouchReaction(Movements.Wobble, "bell", idle: Movements.Wobble);
        coast.Part("fish-1").WithTouchReaction(Movements.Bounce, "splash", idle: Movements.Wobble);
        coast.Part("fish-2").WithTouchReaction(Movements.Bounce, "splash", idle: Movements.Wobble);
    }

    private static void AddShore(SceneObject root)
    {
        var water = root.Add("Water", new SortingGroup { Order = SortingOrders.Clouds + 2 });
        var shore = root.Add("Shore", new SortingGroup { Order = OfferBubble.Order - 1 });
        shore.Add(Figure("harbor-jetty"), at: (-HalfWidth, -5.85f));
        shore.Add(Figure("harbor-beach"), at: (HalfWidth, -5.4f));
        foreach (var neighbor in _neighbors)
        {
            var figure = (neighbor.IsAshore ? shore : water).Add(Figure(neighbor.Name, neighbor.Size), neighbor.At);
            figure.Add(new Animator(HarborAnimations.Neighbor));
            figure.WithTouchReaction(CategoryClipBuilder.Touched, neighbor.Sound);
        }
    }

    /// <summary>Adds a vehicle in the distance, which stays on its side of the bubble.</summary>
    private static ShuttleTransport AddFarVehicle(
        SceneObject distance, string drawing, Vector2 at, DirectionMove direction, (float Left, float Right) ends, string sound)
    {
        var figure = Figure(drawing);
        AddTouchReaction(figure, HarborAnimations.FarVehicle, sound, Rect.Around((0, 0), (1.9f, 1.2f)))._volume = 0.5f;
        var picture = new SceneObject("Picture", figure);
        return distance.Add(drawing, at, picture).Add(new ShuttleTransport
        {
            directionMove = direction,
            durationMove = (ends.Right - ends.Left) / FarSpeed,
            _ends = ends,
            _picture = picture.Transform,
        });
    }

    /// <summary>Adds a drop zone that leaves out the bubble, since a thing that is let go in there has not been sorted.</summary>
    private static void AddZone(SceneObject root, DragSide side, float from, float to, Rect middle)
    {
        Rect[] areas = [Rect.Between((-HalfWidth, from), (-BubbleRadius, to)), middle, Rect.Between((BubbleRadius, from), (HalfWidth, to))];
        foreach (var area in areas)
            root.AddZone(side.ToString(), area);
    }

    private static Convoy AddConvoy(SceneObject root, string name, float speed, Curve course) =>
        root.Add(name).Add(new Convoy { _speed = speed, _course = course, _edge = HalfWidth + OutOfSight, _inSight = 8.4f, _gap = 3.3f });

    private static void AddVehicle(ObjectsController controller, Vehicle vehicle, Convoy convoy, int order)
    {
        var drawing = $"harbor-{vehicle.Name}";
        var figure = Figure(drawing);
        var greeting = AddTouchReaction(figure, vehicle.Machine, drawing, Rect.Around((0, 0), (2.9f, 2.6f)));

        // A boat lands with its waterline on its lane; until then the picture hangs lower, to fill the bubble.
        var picture = new SceneObject("Picture");
        picture.Add("Hull", at: (0, -vehicle.Waterline * Size), figure).Transform.Scale = (vehicle.IsMirrored ? -Size : Size, Size, 1);
        picture.Transform.LocalPosition = (0, vehicle.Waterline * Size);

        var thing = AddThing(controller, vehicle.Name, new DraggableObject
        {
            _fixedPosition = convoy.SceneObject.Add($"{vehicle.Name}-lane", at: (0, vehicle.Lane)).Transform,
            _convoy = convoy,
            // Well up or down, and on the side from which it has a long way before it.
            _goal = (convoy._speed > 0 ? -3.4f : 3.4f, vehicle.IsBoat ? -3.5f : 3.1f),
            _dragSide = vehicle.IsBoat ? Sea : Sky,
            _scaleInSelector = 0.92f / Size,
        }, picture, order);
        thing.SceneObject.Tag = DraggableObject.TransportTag;

        var crossing = thing.SceneObject.Add(Crossing(convoy._speed));
        if (vehicle.IsBoat)
        {
            crossing.typeTransport = TypeTransport.Water;
            crossing.point = picture.Transform;
            crossing.wave = AddWave(thing.SceneObject);
            thing.Landed.Add(thing.SceneObject.AddSound("splash").Play);
        }
        var colors = controller.Get<ColorDealer>()!;
        colors.Add(drawing, vehicle.Colors, [figure], except: _driver);
        figure.Add(new TouchToPaint { _colors = colors });
        React(thing, figure.Get<Animator>()!, greeting);
    }

    private static MoveTransport Crossing(float speed) => new()
    {
        directionMove = speed < 0 ? DirectionMove.Left : DirectionMove.Right,
        durationMove = 2 * (HalfWidth + OutOfSight) / MathF.Abs(speed),
        _offsetScreen = OutOfSight,
        _keepsPace = true,
    };

    private static SceneObject AddWave(SceneObject boat)
    {
        var wave = boat.Add(Figure("harbor-wave", Size));
        wave.Add(new Animator(HarborAnimations.Wave));
        wave.Active = false;
        return wave;
    }

    /// <summary>
    /// It starts up in the hand, stalls after a miss, and greets when it has landed and whenever it is touched from then on.
    /// </summary>
    private static void React(DraggableObject thing, Animator animator, TouchReaction greeting)
    {
        var touchArea = greeting.Get<Collider>()!;
        thing.Appeared.Add(() => touchArea.Enabled = false);
        thing.DragStarted.Add(() => animator.Play("Go"));
        thing.Missed.Add(() => animator.Play("Stall"));
        thing.Slipped.Add(() => animator.Play(CategoryClipBuilder.Default));
        thing.Landed.Add(() => touchArea.Enabled = true);
        thing.Landed.Add(greeting.React);
    }

    /// <param name="Lane">The height of its middle, or of a boat's waterline.</param>
    /// <param name="Waterline">Height of a boat's waterline, counted from the middle of its drawing. The boat settles 0.1 deeper.</param>
    private sealed record Vehicle(string Name, float Lane, AnimatorMachine Machine, string[] Colors, float Waterline = 0)
    {
        /// <summary>Whether it is drawn heading the other way than its convoy.</summary>
        public bool IsMirrored { get; init; }

        public bool IsBoat => Waterline != 0;
    }

    /// <param name="At">Where the animal stands or floats.</param>
    private sealed record Neighbor(string Name, Vector2 At, float Size, string Sound)
    {
        public bool IsAshore { get; init; }
    }
}
