/*
 * Builds a side view of a hilly road with a car, stacks of gifts, balls and stars. The curve _road
 * is the shared measure: it shapes the ground, and trees, flowers and toys ask it for the height
 * at their x. Build makes the car first, because the camera follows its body, but adds it to the
 * scene last, above ground that is already there. Car puts body, wheels, driver, engine sound and
 * controls together into one object.
 */
using Stage;

namespace Director.Trials;

/// <summary>The raccoon drives over the hills: a finger on the right or left half of the picture is its pedal.</summary>
internal sealed class CarTrial : SceneDefinition
{
    /// <summary>
    /// Pairs of x and height, in rising x. Both ends climb to 14, which closes the road off like
    /// walls, and the sharp fall from 2.5 at 50 to 0.4 at 51 is a ramp to jump from.
    /// </summary>
    private static readonly Curve _road = Curve.Through(
        (-34, 14), (-26, 5), (-16, 0.3f), (-6, 0), (6, 0.2f), (14, 1.4f), (22, 0), (30, 0.1f), (38, -0.2f), (46, 1.2f), (49, 2.4f), (50, 2.5f), (51, 0.4f), (56, -0.8f),
        (64, -0.4f), (72, 0.6f), (78, 0), (84, 0.9f), (90, 0), (96, 0.9f), (102, 0), (112, 2.6f), (124, -0.5f), (140, -0.5f), (150, 5), (158, 14));

    /// <summary>
    /// A key every 5 from -20 to 95. Even ones are tops at -0.4; odd ones are valleys whose depth
    /// depends on the remainder: i = 3 gives -2, i = 5 gives -1 and i = 7 gives -1.5. A negative i
    /// has a negative remainder, so i = -1 goes down to -2.5.
    /// </summary>
    private static readonly Curve _distance = Curve.Through(
        [.. Enumerable.Range(-4, 24).Select(i => new CurveKey(i * 5, i % 2 == 0 ? -0.4f : -2 + i % 3 * 0.5f))]);

    /// <summary>
    /// These x values have to stay within the keys of _road, which gives the heights.
    /// </summary>
    private static readonly float[] _trees = [-12, -3, 11, 26, 42, 67, 81, 93, 108, 131];
    private static readonly float[] _flowers = [-9, -5.5f, 3, 4.2f, 12.5f, 20, 28.6f, 33, 45, 60, 62.5f, 75, 87, 99, 104, 117, 128, 136];
    private static readonly float[] _towers = [31, 70, 130];
    /// <summary>
    /// The first five form an arc over the ramp at 50, highest at 54; the last hangs over the
    /// hilltop at 112.
    /// </summary>
    private static readonly Vector2[] _stars = [(50, 5), (52, 5.7f), (54, 6), (56, 5.7f), (58, 5), (87, 2.6f), (99, 2.6f), (112, 5)];

    protected internal override string Pack => "cars";

    protected internal override IReadOnlyList<string> Packs => [Pack, "meadow", "shared"];

    protected internal override void Build(SceneObject root)
    {
        var car = Car();
        var camera = root.Add("Camera", at: (0, 1), new Camera { Background = Color.Parse("#a5dba0") }, new Follows { _target = car.Get<Body>()! });
        camera.Add(Sky());
        root.Add(Hills.Distance(_distance)).Add(new Parallax { _camera = camera.Transform });

        // The remainder of x varies the size: 0.8 at x = 42, 0.9 at 67 and 1 at 11.
        foreach (var x in _trees)
            root.Add(Figure("meadow/tree", scale: 0.8f + x % 3 * 0.1f), at: (x, _road.At(x) + 1.4f));
        root.Add(Hills.Road(_road));
        foreach (var x in _flowers)
            root.Add("Flower", at: (x, _road.At(x) + 0.25f), new SpriteRenderer { Sprite = Art("flower") }).Transform.Scale = new Vector3(0.5f, 0.5f, 1);

        foreach (var x in _towers)
            AddTower(root, x);
        foreach (var star in _stars)
            root.Add("Star", at: star, new SpriteRenderer { Sprite = Art("star") }, new CircleCollider { Radius = 0.5f, IsTrigger = true }, new StarToCatch());
        root.Add(car, at: (0, 2.2f));
    }

    /// <summary>
    /// Uses the meadow picture as a backdrop and switches off its nearer parts, which would
    /// otherwise stand still behind the moving road.
    /// </summary>
    private static SceneObject Sky()
    {
        var sky = Figure("meadow/meadow");
        foreach (var near in (string[])["middle", "near", "tree", "butterfly", "sailboat"])
            sky.Get<Figure>()!.Part(near).Active = false;
        return sky;
    }

    private static void AddTower(SceneObject root, float x)
    {
        for (var i = 0; i < 6; i++)
        {
            // Turns the count into rows of 3, 2 and 1. A higher row is shifted by half a gift's
            // spacing: i = 4 is row 1, place 1, and lands at x + 1.95. The height is the road's at
            // x for the whole stack, so its rows are level even on a slope.
            var (row, place) = i < 3 ? (0, i) : i < 5 ? (1, i - 3) : (2, 0);
            Toy(root, "gift", at: (x + place * 1.3f + row * 0.65f, _road.At(x) + 0.7f + row * 1.25f), new BoxCollider());
        }
        Toy(root, "ball", at: (x + 6, _road.At(x + 6) + 1), new CircleCollider { Radius = 0.6f, Bounciness = 0.6f });
    }

    private static void Toy(SceneObject root, string name, Vector3 at, Collider shape) => root.Add(name, at,
        new SpriteRenderer { Sprite = Art(name) }, shape, new Body { Mass = 0.8f, AngularDrag = 0.5f }, new Bumps { _sound = Sound("bump") });

    private static SceneObject Car()
    {
        var car = Figure("car");
        car.Name = "Car";
        // The center of mass lies 1 below the car's origin, which makes it harder to tip over.
        car.Add(new Body { Mass = 20, Drag = 0.1f, CenterOfMass = (0, -1) });
        var figure = car.Get<Figure>()!;
        figure.Part("paint").Add(new PolygonCollider());
        foreach (var name in (string[])["wheel-rear", "wheel-front"])
        {
            var wheel = figure.Part(name);
            wheel.Add(new CircleCollider { Radius = 0.65f, Friction = 1.2f });
            // The joint sits on the car and holds the wheel by the wheel's own body, so the wheel
            // needs a body before it can be connected.
            car.Add(new WheelJoint { Connected = wheel.Add(new Body { Mass = 2 }), Suspension = new(Frequency: 4, Damping: 0.6f) });
        }
        var driver = Figure("meadow/raccoon", scale: 0.42f);
        driver.Add(new Animator(AnimatorMachine.Reactions("idle", "wave", "happy")));
        // The driver is put into the figure's seat and has no body of his own, so he goes wherever
        // the car goes.
        figure.Put("seat", driver);

        var engine = car.Add(new SoundSource { Clip = Sound("engine-car"), Loops = true, PlayOnEnable = true, Volume = 0.3f });
        car.Add(new Drives { _engine = engine });
        car.Add(new KeepsUpright());
        return car;
    }
}
