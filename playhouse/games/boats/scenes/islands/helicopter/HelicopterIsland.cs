/*
 * Builds the airfield island and ties its play together. Make goes in order of need: the walls,
 * the helicopter that takes them, the pad that listens to its landing, then the island around them
 * all, in whose drawing further parts are found by name. The flight is the hub: taps on the pad or
 * the open air send the helicopter through it, a tap on the helicopter is answered by it, and the
 * island's game begins and ends it.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>An airfield from which the raccoon flies high over the sea.</summary>
internal static class HelicopterIsland
{
    private const float PictureSize = 5.3f;

    // As the picture of the closed island has them.
    private static readonly Vector2 _parkedAt = (-1.3f, 2.02f);
    /// <summary>
    /// Counted from the airspace, which itself is put at the island's zero.
    /// </summary>
    private static readonly Vector2 _padAt = (3, 1.1f);

    /// <summary>Where confetti falls from: above the picture in which the helicopter lands.</summary>
    private static readonly Vector2 _confettiAt = (2.5f, 9.6f);

    // All of the sky.
    private static readonly Vector2 _airAt = (2.5f, 11);
    /// <summary>
    /// Around its middle at (2.5, 11) this reaches from -19.5 to 24.5 across and from 1 to 21 in
    /// height, which is past the ceiling at 19.4.
    /// </summary>
    private static readonly Vector2 _airSize = (44, 20);

    /// <summary>Where the helicopter's middle is when it stands on the pad.</summary>
    private static readonly Vector2 _abovePad = (0, 1.25f);

    // The walls that keep the helicopter in the picture.
    private const float WallHeight = 40;
    /// <summary>
    /// Half of it pushes a wall outward, so that its inner face, not its middle, lies on the line
    /// that is meant.
    /// </summary>
    private const float WallThickness = 2;
    /// <summary>
    /// The lower face of the ceiling, where the helicopter stops.
    /// </summary>
    private const float CeilingHeight = 19.4f;

    private static readonly Vector2 _zoomButton = (170, 170);

    /// <summary>Where both buttons are: below the one that leads on, for at the lower edge is the boat's face.</summary>
    private static readonly Vector2 _zoomButtonAt = (-40, -240);

    /// <summary>
    /// Twelve seconds turn the propeller by 720 degrees, two whole turns at an even pace, so the
    /// loop closes unseen. The arms wave only from second 6 to 9.
    /// </summary>
    private static readonly Clip _breeze = new("breeze", 12,
        Turn("propeller", Key.Linear(0, 0), (12, -720)),
        Scale("radar", ToAndFro(12, 4, (1, 1), (-1, 1))),
        Turn("windsock", ToAndFro(12, 7, -7, 9)),
        Scale("eyes-chick", Blinks.At(2.2f, 6.1f, 10.5f)),
        Turn("arm-left", ToAndFro(3, 4, 0, -70, at: 6)),
        Turn("arm-right", ToAndFro(3, 4, 0, 70, at: 6)))
    { Loops = true };

    /// <summary>
    /// Ten seconds against the breeze's twelve: the owl and the chick fall into the same pattern
    /// again only after sixty.
    /// </summary>
    private static readonly Clip _owlBlinks = new("blinks", 10, Scale("eyes-owl", Blinks.At(1.2f, 5, 5.4f, 9.3f))) { Loops = true };

    private static readonly AnimatorMachine _owl = AnimatorMachine.Reactions(new("Blinks", _owlBlinks), "squash");

    private static readonly Clip _padBlinks = new("blinks", 2, Fade("lamps", ToAndFro(2, 1, 1, 0.15f))) { Loops = true };

    /// <summary>
    /// Four flashes in 0.8 seconds stand out against the one slow fade in two seconds of the idle
    /// pad.
    /// </summary>
    private static readonly Clip _padCalls = new("calls", 0.8f,
        Fade("lamps", ToAndFro(0.8f, 4, 1, 0)), Stretch(Whole, (0, 1), (0.1f, 0.8f), (0.3f, 1.1f), (0.5f, 1)));

    public static SceneObject Make()
    {
        var boundary = MakeBoundary();
        var helicopter = IslandHelicopter.Make(boundary);
        var drag = helicopter.Get<HelicopterDrag>()!;
        var pad = MakePad(drag);
        var sky = SkyFloaters.Make();

        var airspace = new SceneObject("Airspace", boundary.SceneObject, sky.SceneObject);
        airspace.Add(pad, at: _padAt);
        // The helicopter's own depth is passed on, for a place of only two numbers would not say
        // how near to a finger it lies.
        airspace.Add(helicopter, at: (_parkedAt.X, _parkedAt.Y, helicopter.Transform.LocalPosition.Z));
        AddZoomButtons(airspace, drag);

        var root = PlayIsland.Make("island-helicopter",
            things: [(airspace, Vector2.Zero)],
            life: _breeze,
            landmark: IslandHelicopter.MakeLandmark,
            view: new IslandView
            {
                Size = PictureSize,
                Ground = 0.7f,
                HasNoWalls = true,
                // Above the ceiling: nothing flies before it.
                Sky = (2.5f, 20.8f),
            });
        // The name must be the one given to the island above; without such a child this is a null
        // reference.
        var picture = root.Child("island-helicopter")!.Get<Figure>()!;
        var owl = picture.Part("controller").InOwnColors();
        owl.Add(new Animator(_owl));
        owl.WithTouchReaction("squash", "owl-hoot").Add(new CornerTouchFilter());
        var chick = picture.Part("marshal").InOwnColors();
        picture.Part("pad").InOwnColors();
        var hero = helicopter.GetBelow<HelicopterHero>(Search.All)!;
        var flight = new HelicopterFlight
        {
            _airspace = airspace,
            _parked = picture.Part("parked").InOwnColors(),
            _helicopter = drag,
            _hero = hero,
            _skyShuffler = sky,
            _crowd = [chick.Get<TouchReaction>()!, owl.Get<TouchReaction>()!],
            _confetti = PlayIsland.AddConfetti(root, at: _confettiAt),
        };
        root.Add("Flight", flight, new HelicopterHintProvider { _flight = flight, _helicopter = drag, _pad = pad.Transform });
        // This has to wait until now: the answer needs the flight, and the flight needed the
        // helicopter's parts.
        IslandHelicopter.Answer(helicopter, flight);
        // The pad's place is read at the tap, not now, so it holds even if the island has moved.
        // The skids reach 1.29 below the helicopter's middle but the goal is only 1.25 above the
        // pad, so the pull presses it down until it touches.
        pad.OnTap(_ => flight.SendTo((Vector2)pad.Transform.Position + _abovePad));
        AddGame(root, flight);
        return root;
    }

    private static void AddGame(SceneObject root, HelicopterFlight flight)
    {
        // It feels a finger behind whatever else can be touched.
        var air = new BoxCollider { Size = _airSize, IsTrigger = true };
        // The tapped place goes straight to the flight as its goal. The same collider is handed to
        // the game below as its piece.
        root.Add("Air", at: _airAt, new SortingGroup { Order = SeaSortingOrders.Sky }, air).OnTap(flight.SendTo);
        var island = root.Get<Island>()!;
        var game = root.Add(new IslandGame { _island = island, _pieces = [air] });
        game._onBegin.Add(flight.Begin);
        // Another finger may have carried the boat higher than the sea's ceiling, which comes back now.
        game._onEnd.Add(island.Moor);
        game._onEnd.Add(flight.End);
    }

    /// <summary>
    /// The side walls are left at zero and handed over as transforms, for their place depends on
    /// the boundary; the ceiling is set once and for all.
    /// </summary>
    private static HelicopterBoundary MakeBoundary()
    {
        var place = new SceneObject("Boundary");
        // Its middle is at 20.4, one above the lower face. The walls' height serves as its width.
        place.Add("Ceiling", at: (2.5f, CeilingHeight + WallThickness / 2), new BoxCollider { Size = (WallHeight, WallThickness) });
        return place.Add(new HelicopterBoundary
        {
            _leftSideCollider = MakeWall("Left side", -1),
            _rightSideCollider = MakeWall("Right side", 1),
        });

        // With side -1 the box spans -2 to 0 from its transform, with side 1 it spans 0 to 2:
        // whoever places the transform places the inner face.
        Transform MakeWall(string name, float side) => place.Add(name,
            new Body { Kind = BodyKind.Kinematic },
            new BoxCollider { Size = (WallThickness, WallHeight), Offset = (side * WallThickness / 2, 0) }).Transform;
    }

    /// <summary>Its lamps call as soon as the helicopter touches it.</summary>
    private static SceneObject MakePad(HelicopterDrag helicopter)
    {
        var pad = Content.Figure("landing-pad");
        pad.Name = ConstantsBoat.helicopterExit;
        pad.Add(new SortingGroup { Order = SeaSortingOrders.IslandProps });
        // Half its height lower than the pad's zero, so that its upper face is at zero, where the
        // skids come to stand.
        pad.Add(new BoxCollider { Size = (3, 0.3f), Offset = (0, -0.15f) });
        var moves = pad.Add(new Animator(AnimatorMachine.Reactions(new("Blinks", _padBlinks), new MachineState("Calls", _padCalls))));
        pad.Add(new TouchReaction { _sound = Content.Sound("pad-bell"), _reaction = Call });
        // A landing goes through the same reaction as a finger, so bell and lamps need no second
        // path.
        helicopter._onTouchdown.Add(() => pad.Get<TouchReaction>()!.React());
        // Fanfare and stars belong to this later call, not to the first touch of the skids.
        helicopter._onLanded.Add(() =>
        {
            Content.Sound("fanfare-a").PlayOnce();
            pad.BurstStars(helicopter.Transform.Position + (0, 1, 0));
        });
        return pad;

        // Starts from zero each time, so a second touch during the flashing is seen too.
        void Call() => moves.PlayFrom("Calls", 0);
    }

    private static void AddZoomButtons(SceneObject airspace, HelicopterDrag helicopter)
    {
        var canvas = airspace.Add("Zoom", new Canvas { Order = IslandButtons.Order });
        // Make is here the local function below, which hides the class's own Make.
        canvas.Add(new ZoomButtons { _helicopter = helicopter, _out = Make("button-zoom-out"), _in = Make("button-zoom-in") });

        Button Make(string drawing) =>
            IslandButtons.Make(canvas, drawing, LayoutRect.At(Alignment.TopRight, _zoomButtonAt, _zoomButton));
    }
}
