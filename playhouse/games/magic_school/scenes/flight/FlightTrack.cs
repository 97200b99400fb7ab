using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The pieces of the way: on each there are two groups of food and an obstacle, of which one is seen at a time.</summary>
internal static class FlightTrack
{
    /// <summary>Units a second: what comes is seen for two seconds, long enough for small fingers.</summary>
    public const float Speed = 5.5f;
    public const float GreatestSpeed = 10;

    private const float PieceLength = 24;

    private const float FoodSize = 0.68f;
    private const float FoodDistance = 1.45f;

    /// <summary>When there is enough, the rest melts away.</summary>
    private const float FadeSeconds = 0.8f;

    /// <summary>Where food and obstacle are, from the middle of a piece.</summary>
    private const float ThingsAt = 6;

    /// <summary>Where the sky changes, from the middle of a piece.</summary>
    private const float SkyAt = 10;

    /// <summary>
    /// Heights reach from the lowest flight to the highest. Every second group of food crosses the one at which the raccoon flies by
    /// itself.
    /// </summary>
    private static readonly Piece[] _pieces =
    [
        new((3, 0.4f), (2, 2.7f), FlightObstacles.Cloud, 2.5f, FlightScenery.Night),
        new((2, -0.8f), (3, 2.5f), FlightObstacles.Balloon, -2.4f),
        new((3, 0.9f), (1, -3.5f), FlightObstacles.Kite, 1.8f, FlightScenery.Dawn),
        new((2, 0.2f), (3, -2.8f), FlightObstacles.Cloud, -3.2f),
        new((1, 1.2f), (3, 2.6f), FlightObstacles.Balloon, 0.6f, FlightScenery.Dusk),
        new((3, -0.5f), (2, -3.4f), FlightObstacles.Kite, 2.4f),
    ];

    public static SceneObject Make(FlightEvents flight)
    {
        var seen = new UiGroup();
        flight.BarFilled.Add(() => Tweens.Between(1, 0, FadeSeconds, alpha => seen.Alpha = alpha));
        flight.ResetGame.Add(() => seen.Alpha = 1);
        var track = new SceneObject("Track", seen);
        track.Add(new TrackController
        {
            _defaultSpeed = Speed,
            _acceleratedSpeed = GreatestSpeed,
            // The first food is just out of the picture.
            _startPositionX = 7.5f,
            _trackPieceLength = PieceLength,
            _distanceToEnable = PieceLength,
            _trackPieces = [.. _pieces.Select(MakePiece)],
        });
        track.Add("Sparks", new CollectibleFoodParticles { foodParticle = new Template("Spark", MakeSparks) });
        return track;
    }

    /// <summary>They fly whenever they are played.</summary>
    public static SceneObject MakeSparks() => new("Spark", new ParticleEmitter
    {
        Sprites = [Content.Art("shared/little-star"), Content.Art("shared/twinkle")],
        Order = FlightHero.Order + 2,
        Loops = false,
        PlayOnEnable = false,
        Burst = 12,
        Shape = new RoundShape { Size = (0.5f, 0.5f) },
        Speed = (2, 5),
        Life = (0.4f, 0.9f),
        Size = (0.4f, 1),
        Turn = (0, 360),
        Spin = (-200, 200),
        StartColor = ReactionProps.Mix("#ffd34e", "#ff9fb6", "#ffffff"),
        SizeOverLife = Curve.Through((0, 0.5f), (0.2f, 1), (1, 0)),
    });

    private static SceneObject MakePiece(Piece plan)
    {
        var piece = new SceneObject("Piece");
        SceneObject[] things = [MakeFoods(plan.Foods), MakeFoods(plan.OtherFoods), plan.MakeObstacle()];
        foreach (var (thing, height) in things.Zip([plan.Foods.Height, plan.OtherFoods.Height, plan.ObstacleHeight]))
        {
            thing.Active = false;
            piece.Add(thing, at: (ThingsAt, height));
        }
        piece.Add(new TrackPiece { centerPoint = piece.Transform, entertainmentObjects = things });
        if (plan.Sky is { } sky)
        {
            var change = new TrackPieceSkyColor { _colorGradient = sky };
            piece.Add("Sky", at: (SkyAt, 0), new BoxCollider { Size = (1, 20), IsTrigger = true }, change);
        }
        return piece;
    }

    /// <summary>They lie in a gentle bow.</summary>
    private static SceneObject MakeFoods((int Count, float Height) foods)
    {
        var width = (foods.Count - 1) * FoodDistance;
        var group = new SceneObject("Foods", new BoxCollider { Size = (width + 0.8f, 1.1f), IsTrigger = true });
        var caught = new CollectibleFood[foods.Count];
        for (var i = 0; i < foods.Count; i++)
        {
            var height = foods.Count == 3 && i == 1 ? 0.35f : 0;
            caught[i] = group.Add("Food", at: (i * FoodDistance - width / 2, height)).Add(new CollectibleFood());
            Draw(caught[i]);
        }
        group.Add(new CollectibleFoodGroup { _collectibleFoods = caught });
        return group;
    }

    private static void Draw(CollectibleFood food)
    {
        food.Transform.Scale = (FoodSize, FoodSize, 1);
        var glow = food.SceneObject.Add("Glow", new SpriteRenderer { Sprite = FlightRoom.Art("flight-glow"), Order = 1 });
        glow.Transform.Scale = (2.2f, 2.2f, 1);
        food._objectGlowRenderer = glow.Get<SpriteRenderer>()!;
        food._objectMainRenderer = food.SceneObject.Add("Picture").Add(new SpriteRenderer { Order = 2 });
    }

    /// <param name="Foods">How many, and how high.</param>
    private sealed record Piece(
        (int Count, float Height) Foods,
        (int Count, float Height) OtherFoods,
        Func<SceneObject> MakeObstacle,
        float ObstacleHeight,
        SkyColorGradient? Sky = null);
}
