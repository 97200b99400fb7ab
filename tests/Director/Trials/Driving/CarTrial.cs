/*
 * Builds the hilly drive in depth, with a perspective camera that follows the car. The curve _road
 * gives the ground its shape and everything beside it its height. Two particle emitters are
 * shared: the wheels get the dust and the stars get the sparkles, so each emitter is made before
 * its users and handed to them. Car joins body, wheels, driver, engine and controls; CarControls
 * later finds the wheels through the joints that Car put on the car's own object.
 */
using Director.Trials.Driving;
using Stage;

namespace Director.Trials;

/// <summary>The raccoon drives over the hills: a finger on the right or left half of the picture is its pedal.</summary>
internal sealed class CarTrial : Trial
{
    /// <summary>
    /// Keys in rising x. The ground goes on beyond the fences, up to -34 and 158, so that the land
    /// doesn't visibly stop right behind them.
    /// </summary>
    private static readonly Curve _road = Curve.Through(
        (-34, 14), (-26, 5), (-16, 0.3f), (-6, 0), (6, 0.2f), (14, 1.4f), (22, 0), (30, 0.1f), (38, -0.2f), (46, 1.4f), (50, 2.6f),
        (54, 1.2f), (59, -0.8f),
        (66, -0.4f), (72, 0.6f), (78, 0), (84, 0.9f), (90, 0), (96, 0.9f), (102, 0), (112, 2.6f), (124, -0.5f), (140, -0.5f), (150, 5),
        (158, 14));

    // Rounded tops, and valleys of different depths.
    private static readonly Curve _distance = Curve.Through(
        [.. Enumerable.Range(-8, 34).Select(i => new CurveKey(i * 8, i % 2 == 0 ? 1.4f : -1.4f + i % 3 * 0.6f))]);

    private static readonly float[] _trees = [-12, -3, 11, 26, 42, 67, 81, 93, 108, 131];
    private static readonly float[] _flowers = [-9, -5.5f, 3, 4.2f, 12.5f, 20, 28.6f, 33, 45, 60, 62.5f, 75, 87, 99, 104, 117, 128, 136];
    /// <summary>
    /// A tower also puts a ball 6 further on, so the last one reaches 136, still in front of the
    /// fence at 139.
    /// </summary>
    private static readonly float[] _towers = [31, 70, 130];
    /// <summary>
    /// These two bound the drive. Whatever should be within the car's reach has to lie between
    /// them.
    /// </summary>
    private static readonly float[] _fences = [-14, 139];
    private static readonly Vector2[] _stars = [(50, 5), (52, 5.7f), (54, 6), (56, 5.7f), (58, 5), (87, 2.6f), (99, 2.6f), (112, 5)];

    protected internal override void Build(SceneObject root)
    {
        // Car hands this emitter to both wheels, so it has to exist first.
        var dust = Dust();
        var car = Car(dust);
        // The offset of 2.6 keeps the camera ahead of the car, which shows more of the road to
        // come. In perspective the depth matters: trees stand at 1, hills at 12 and the sky at 40,
        // and the farther ones pass by more slowly.
        var camera = root.Add("Camera",
            new Camera { IsPerspective = true, Background = Color.Parse("#a5dba0") },
            new FollowingCamera { Target = car.Transform, Offset = (2.6f, 0.4f), Damping = (0.8f, 0.8f), SoftZone = (0.5f, 0.5f) });
        AddSky(camera);
        root.Add(Hills.Distance(_distance), at: (0, 0, 12));

        // The tree's depth of 1 puts it behind the road. Its size follows the remainder of x: 0.8
        // at 93, 0.9 at 67, 1 at 26.
        foreach (var x in _trees)
            root.Add(Figure("tree", scale: 0.8f + x % 3 * 0.1f), at: (x, _road.At(x) + 1.4f, 1));
        root.Add(Hills.Road(_road));
        foreach (var x in _flowers)
            root.Add("Flower", at: (x, _road.At(x) + 0.25f), new SpriteRenderer { Sprite = Art("flower") })
                .Transform.Scale = new Vector3(0.5f, 0.5f, 1);

        foreach (var x in _towers)
            AddTower(root, x);
        // Too high to jump over: behind them the land ends.
        foreach (var x in _fences)
            root.Add("Fence", at: (x, _road.At(x) - 0.3f),
                new SpriteRenderer { Sprite = Art("fence"), Mode = SpriteMode.Tiled, Size = (2.4f, 2) },
                new BoxCollider { Size = (2.4f, 60) });
        root.Add("Dust", dust);
        // Let down from 2.2, well above the road's height of about 0.1 there, so that the wheels
        // don't begin inside the ground.
        root.Add(car, at: (0, 2.2f));
        // One emitter serves all the stars, which keep a reference to it; it joins the scene after
        // them.
        var sparkles = Sparkles();
        foreach (var star in _stars)
            root.Add("Star", at: star, new SpriteRenderer { Sprite = Art("star") }, new CircleCollider { Radius = 0.5f, IsTrigger = true },
                new StarToCatch { _sparkles = sparkles });
        root.Add("Sparkles", sparkles);
    }

    /// <summary>It goes along with the camera, as what is far away does.</summary>
    private static void AddSky(SceneObject camera)
    {
        // The scale of 4 makes up for the depth of 40, where the picture would otherwise look too
        // small. The parts switched off below are those that should move past the camera, not
        // along with it.
        var sky = camera.Add(Figure("meadow/meadow", scale: 4), at: (0, 0, 40));
        foreach (var near in (string[])["middle", "near", "tree", "butterfly", "sailboat"])
            sky.Get<Figure>()!.Part(near).Active = false;
    }

    private static void AddTower(SceneObject root, float x)
    {
        for (var i = 0; i < 6; i++)
        {
            // i from 0 to 2 is the lowest row, 3 and 4 the middle one, 5 the top. The top gift is
            // at x + 1.3, right above the middle of the lowest row, and 2.5 higher than it.
            var (row, place) = i < 3 ? (0, i) : i < 5 ? (1, i - 3) : (2, 0);
            Toy(root, "gift", at: (x + place * 1.3f + row * 0.65f, _road.At(x) + 0.7f + row * 1.25f), new BoxCollider());
        }
        // Takes the road's height at its own x, not the tower's, since the ground may have changed
        // in 6 units.
        Toy(root, "ball", at: (x + 6, _road.At(x + 6) + 1), new CircleCollider { Radius = 0.6f, Bounciness = 0.6f });
    }

    /// <summary>
    /// The caller chooses the shape, a box for gifts and a circle for balls, and has to pass a new
    /// collider for every toy.
    /// </summary>
    private static void Toy(SceneObject root, string name, Vector3 at, Collider shape) => root.Add(name, at,
        new SpriteRenderer { Sprite = Art(name) }, shape, new Body { Mass = 0.8f, AngularDrag = 0.5f },
        new CollisionSound { _sound = Sound("bump") });

    /// <summary>
    /// A puff grows from 0.5 to 1.8 times its size while its alpha falls to 0, so it thins out and
    /// doesn't vanish at a stroke.
    /// </summary>
    private static ParticleEmitter Dust() => new()
    {
        Sprites = [Art("puff")],
        Life = (0.5f, 0.9f),
        Size = (0.35f, 0.6f),
        Turn = (0, 360),
        Velocity = ((-0.5f, 0.5f), (0.6f, 1.2f)),
        StartColor = Color.Parse("#fff3d6"),
        SizeOverLife = Curve.Line((0, 0.5f), (1, 1.8f)),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (1, 0)] },
    };

    /// <summary>
    /// Sparks fly off at 2 to 5, are pulled down by the force of -4, and shrink to nothing by the
    /// end of their life.
    /// </summary>
    private static ParticleEmitter Sparkles() => new()
    {
        Sprites = [Art("little-star"), Art("twinkle")],
        Shape = new RoundShape { Size = (0.6f, 0.6f) },
        Life = (0.5f, 1),
        Speed = (2, 5),
        Size = (0.4f, 0.9f),
        Spin = (-180, 180),
        Force = (0, -4),
        StartColor = (Color.Parse("#ffd34e"), Color.Parse("#fff0a8")),
        SizeOverLife = Curve.Line((0, 1), (1, 0)),
    };

    private static SceneObject Car(ParticleEmitter dust)
    {
        var car = Figure("car");
        car.Name = "Car";
        // The low center of mass and the weight of 20 against 2 for a wheel keep the car steady on
        // its suspension.
        car.Add(new Body { Mass = 20, Drag = 0.1f, CenterOfMass = (0, -1) });
        var figure = car.Get<Figure>()!;
        figure.Part("paint").Add(new PolygonCollider());
        foreach (var name in (string[])["wheel-rear", "wheel-front"])
        {
            var wheel = figure.Part(name);
            wheel.Add(new CircleCollider { Radius = 0.65f, Friction = 1.2f });
            wheel.Add(new WheelDust { _dust = dust });
            // The joint belongs on the car, not on the wheel: CarControls collects the joints from
            // the object it sits on, and a wheel without one there would not be driven.
            car.Add(new WheelJoint { Connected = wheel.Add(new Body { Mass = 2 }), Suspension = new(Frequency: 4, Damping: 0.6f) });
        }
        var driver = Figure("raccoon", scale: 0.42f);
        driver.Add(new Animator(AnimatorMachine.Reactions("idle", "happy")));
        // The driver has no body, so the cheer is given the car's.
        driver.Add(new JumpCheer { _car = car.Get<Body>()!, _voice = Sound("meadow/giggle") });
        figure.Put("seat", driver);

        var engine = car.Add(new SoundSource { Clip = Sound("engine-car"), Loops = true, PlayOnEnable = true, Volume = 0.3f });
        // Needs the engine's sound source, whose pitch it changes in every frame, so that is added
        // just before.
        car.Add(new CarControls { _engine = engine });
        car.Add(new RolloverGuard());
        return car;
    }
}
