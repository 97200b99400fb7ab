/*
 * Furnishes a playroom whose things can be dragged by several fingers. Each toy gets a rectangle,
 * _room, to which Toy clamps its origin; a rectangle without width or height leaves it a single
 * line to move on. Helpers such as LiftRope, Rolls and the ball's shadow read the toy's position
 * in OnLateFrame and follow it, so they need no events from it. AddTitle hands its words to
 * AddHud, where the language button shows them anew.
 */
using Director.Trials.Toys;
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>
/// A playroom for many fingers: balloons and a ball go anywhere, the car along its road, the lift up and down its tower.
/// A button changes the language of the arched title.
/// </summary>
internal sealed class ToysTrial : Trial
{
    /// <summary>
    /// The places are starting points and should lie within the _room that AddBalloon gives each
    /// balloon.
    /// </summary>
    private static readonly (string Name, Vector2 At, string Tint)[] _balloons =
    [
        ("Pink balloon", (-2.7f, 0.5f), "#ffffff"), ("Orange balloon", (0, 1), "#ffff68"), ("Violet balloon", (2.7f, 0.4f), "#b4d2ff"),
    ];

    /// <summary>
    /// RainbowLetters goes round these and skips spaces, so the sixth letter has the first colour
    /// again.
    /// </summary>
    private static readonly string[] _titleColors = ["#f2645a", "#ff9d4d", "#7cc04a", "#3fa7d6", "#a98be0"];

    protected internal override void Build(SceneObject root)
    {
        Languages.Load("toys");
        root.Add("Camera", new Camera());
        root.Add("Room", new SpriteRenderer { Sprite = Art("toy-room") });
        root.Add(Figure("duck", 0.55f), at: (-7.6f, -0.02f)).Add(new TouchReaction { _sound = Sound("chirp") });
        var title = AddTitle(root);
        AddLift(root);
        AddBall(root);
        AddCar(root);
        foreach (var (name, at, tint) in _balloons)
            AddBalloon(root, name, at, Color.Parse(tint));
        AddHud(root, title);
    }

    /// <summary>
    /// Returns the inner words, not the title around them. Switching these off and on leaves the
    /// touch area and its reaction alone.
    /// </summary>
    private static SceneObject AddTitle(SceneObject root)
    {
        var title = root.Add("Title", at: (0, 3.95f),
            new TouchReaction { _sound = Sound("sparkle") }, new BoxCollider { Size = (8, 1.8f), IsTrigger = true });
        return title.Add("Words",
            new Label { FontSize = 124, Outline = 10, OutlineColor = Color.White },
            new LocalizedLabel { Term = "toys-title" },
            new RainbowLetters { _colors = [.. _titleColors.Select(color => Color.Parse(color))] },
            new CurvedText { vertexCurve = Curve.Through((0, 0), (0.25f, 0.75f), (0.5f, 1), (0.75f, 0.75f), (1, 0)), curveScale = 7 });
    }

    private static void AddLift(SceneObject root)
    {
        const float x = 7;
        root.Add("Tower", at: (x, -3), new SpriteRenderer { Sprite = Art("toy-tower") });
        // LiftRope moves the last point to the basket in each late frame, while the first stays at
        // the top. With the basket at 1.9 the last point lies at 1.9 - 3.74 = -1.84.
        var rope = root.Add("Rope", at: (x, 3.74f), new LineRenderer
        {
            Points = [Vector3.Zero, Vector3.Zero],
            Width = 0.09f,
            HasRoundEnds = false,
            Color = Color.Parse("#9a6539"),
        });

        var basket = Figure("toy-basket", 0.95f);
        var panda = Passenger(basket, "panda", 0.36f);
        // The collider reaches from 0.1 above the origin to 3.4 below it, because the basket hangs
        // under the point that the rope holds.
        var lift = root.Add("Lift", at: (x, 1.9f), basket, new BoxCollider { Size = (2.5f, 3.5f), Offset = (0, -1.65f), IsTrigger = true })
            .Add(new Toy
            {
                _typeOfDrag = DragType.VerticalDrag,
                _room = Rect.Between((x, 0.7f), (x, 3.55f)),
                _sound = Sound("meadow/giggle"),
                _figure = panda,
                _joy = "wave",
            });
        // With the room's top at 3.55 the bell rings once the basket rises above 3.5, and can ring
        // again only after it has sunk to 2.95 or lower.
        rope.Add(new LiftRope { _basket = lift, _bell = Sound("bell") });
    }

    private static void AddBall(SceneObject root)
    {
        // The lowest height of the ball's origin, not of its rim; the shadow lies 0.7 below it.
        const float floor = -2.3f;
        var shadow = root.Add("Shadow", at: (0, floor - 0.7f), new SpriteRenderer { Sprite = Art("toy-shadow") });
        var ball = Figure("ball", 0.85f);
        // Only the pattern turns, so the ball's own object keeps its angle. Carried 1.5 to the
        // right, the pattern turns by 1.5 / 0.75 = 2 radians, about 115 degrees clockwise.
        ball.Get<Figure>()!.Part("pattern").Add(new Rolls { _radius = 0.75f });
        // Let go at the top, the ball is 6.9 above the floor: it falls for √6.9 × 0.55, about 1.44
        // seconds, and the bounce sounds after 0.52.
        root.Add("Ball", at: (1.3f, floor), ball, new CircleCollider { Radius = 0.95f, IsTrigger = true }, new FallingToy
        {
            _room = Rect.Between((-8.8f, floor), (8.8f, 4.6f)),
            _sound = Sound("pick-up"),
            _figure = ball.Add(new Animator(AnimatorMachine.Reactions("still", "squash"))),
            _joy = "squash",
            _bounce = Sound("boing"),
            _shadow = shadow.Transform,
        });
    }

    private static void AddCar(SceneObject root)
    {
        const float y = -3.2f;
        var car = Figure("car", 0.68f);
        var parts = car.Get<Figure>()!;
        parts.Part("paint").Get<SpriteRenderer>()!.Color = Color.Parse("#62c4ff");
        // The radius sets how fast a wheel turns: a smaller one gives more turns over the same
        // road.
        parts.Part("wheel-rear").Add(new Rolls { _radius = 0.45f });
        parts.Part("wheel-front").Add(new Rolls { _radius = 0.45f });
        // A child of the car, so it travels along without a component of its own.
        var shadow = new SceneObject("Shadow", new SpriteRenderer { Sprite = Art("toy-shadow") })
        {
            Transform = { LocalPosition = (0, -1.33f), Scale = (1.15f, 0.6f, 1) },
        };
        // No box around both: the ball must stay within reach behind the bonnet.
        var body = new BoxCollider { Size = (3.8f, 1.8f), Offset = (0, -0.55f), IsTrigger = true };
        var driver = new CircleCollider { Radius = 0.75f, Offset = (-0.1f, 0.7f), IsTrigger = true };
        root.Add("Car", at: (-4.6f, y), shadow, car, body, driver, new Toy
        {
            _typeOfDrag = DragType.HorizontalDrag,
            _room = Rect.Between((-7.2f, y), (7.2f, y)),
            _sound = Sound("horn"),
            _figure = Passenger(car, "tiger", 0.45f),
            _joy = "laugh",
        });
    }

    private static void AddBalloon(SceneObject root, string name, Vector2 at, Color tint)
    {
        var balloon = Figure("balloon");
        balloon.Get<Figure>()!.Part("paint").Get<SpriteRenderer>()!.Color = tint;
        var skin = new CircleCollider { Radius = 1, Offset = (0, 0.55f), IsTrigger = true };
        var cord = new BoxCollider { Size = (0.7f, 1.2f), Offset = (0, -1), IsTrigger = true };
        // Each balloon's animation runs at a slightly different speed, so that they don't sway in
        // step.
        root.Add(name, at, balloon, skin, cord, new Toy
        {
            _room = Rect.Between((-8.6f, -3.7f), (8.6f, 3.7f)),
            _sound = Sound("bubble"),
            _figure = balloon.Add(new Animator(AnimatorMachine.Reactions("float", "wobble")) { Speed = Chance.Range(0.8f, 1.2f) }),
            _joy = "wobble",
        });
    }

    /// <summary>
    /// The vehicle's figure must have a part "seat". A toy's _joy has to be one of the reactions
    /// named here, and "happy" is also what LiftRope sets on the panda.
    /// </summary>
    private static Animator Passenger(SceneObject vehicle, string animal, float size)
    {
        var passenger = Figure(animal, size);
        vehicle.Get<Figure>()!.Put("seat", passenger);
        return passenger.Add(new Animator(AnimatorMachine.Reactions("idle", "wave", "laugh", "happy")));
    }

    private static void AddHud(SceneObject root, SceneObject title)
    {
        var hud = root.Add("Hud", new Canvas());
        var safe = hud.Add("Safe area", LayoutRect.Fill());
        hud.Add(new UISafeAreaResizer { panels = [safe.Rect] });
        safe.AddLanguageButton(Alignment.TopLeft, (350, -110)).Clicked.Add(() => ShowAnew(title));
    }

    /// <summary>Words are bent and colored when they are shown.</summary>
    private static void ShowAnew(SceneObject title)
    {
        // The title is already active, so setting true alone would change nothing. Only the switch
        // off and on runs OnEnable of RainbowLetters again.
        title.Active = false;
        title.Active = true;
    }
}
