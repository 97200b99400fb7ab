namespace Playhouse.Games.Cars;

/// <summary>A balloon that floats above the place where its string is tied to the car.</summary>
internal static class BalloonOnString
{
    private const float StringLength = 1.2f;

    /// <summary>It leans back in the wind of the drive.</summary>
    public static SceneObject Make(string drawing) => Make(drawing, lean: 8);

    /// <summary>It swims through the air, always level.</summary>
    public static SceneObject MakeFish(string drawing) => Make(drawing, lean: 0);

    /// <summary>In races it draws a tail behind it.</summary>
    public static SceneObject MakeStar(string drawing)
    {
        var upgrade = Make(drawing);
        var trail = upgrade.Get<BalloonScript>()!._balloonConnect.SceneObject.Add("Tail", at: (0, 0.8f)).Add(new TrailRenderer
        {
            Color = Color.Parse("#ffe88a"),
            Order = -2,
            Life = 0.16f,
            Width = 1.1f,
            Widths = Curve.Line((0, 1), (1, 0)),
            Colors = new Gradient { Alphas = [(0, 0.9f), (1, 0)] },
        });
        upgrade.Add(new UpgradesEnabledAnimation { trail = trail });
        return upgrade;
    }

    private static SceneObject Make(string drawing, float lean)
    {
        var upgrade = new SceneObject(drawing);
        // It rides along with the car, so that the balloon pulls at it and not at the car.
        var knot = upgrade.Add(ConstantsCars.CarConnect, new Body { Kind = BodyKind.Kinematic });
        knot.Add("Cup", new SpriteRenderer { Sprite = Content.Art("cars/suction-cup") });
        var balloon = upgrade.Add(Content.Figure(drawing), at: (0, StringLength));
        balloon.Add(new Body { Mass = 0.01f, GravityFactor = -3, Drag = 1.2f });
        balloon.Add(new SpringJoint { Connected = knot.Get<Body>(), Distance = StringLength, Frequency = 0 });
        upgrade.Add(new CableComponent
        {
            endPoint = balloon.Transform,
            // A little too short, it is taut.
            cableLength = StringLength * 0.95f,
            totalSegments = 8,
            solverIterations = 3,
            cableWidth = 0.07f,
            _sortingOrder = -1,
            line = upgrade.Add(new LineRenderer { Color = Color.Parse("#a9784c") }),
        });
        upgrade.Add(new UpgradeEnabledPhysics());
        upgrade.Add(new BalloonScript { _carConnect = knot.Transform, _balloonConnect = balloon.Transform, _rotationSpeed = lean });
        return upgrade;
    }
}
