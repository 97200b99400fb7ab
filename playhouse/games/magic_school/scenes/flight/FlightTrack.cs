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

    /// <summary>Where the sky changes, from the middle of a piece.</summary>
    private const float SkyAt = 10;

    /// <summary>
    /// Foods and heights, which reach from the lowest to the highest flight. Every second group crosses the height at which the raccoon
    /// flies by itself.
    /// </summary>
    private static readonly ((int Count, float Y) Food, (int Count, float Y) Other, Func<SceneObject> Obstacle, float Y, SkyColorGradient? Sky)[] _pieces =
    [
        ((3, 0.4f), (2, 3.1f), FlightObstacles.Cloud, 2.9f, FlightScenery.Night),
        ((2, -0.8f), (3, 2.6f), FlightObstacles.Balloon, -2.4f, null),
        ((3, 0.9f), (1, -3.5f), FlightObstacles.Kite, 1.8f, FlightScenery.Dawn),
        ((2, 0.2f), (3, -2.8f), FlightObstacles.Cloud, -3.2f, null),
        ((1, 1.2f), (3, 3), FlightObstacles.Balloon, 0.6f, FlightScenery.Dusk),
        ((3, -0.5f), (2, -3.4f), FlightObstacles.Kite, 2.8f, null),
    ];

    public static SceneObject Make(FlightEvents flight)
    {
        var seen = new InterfaceGroup();
        flight.BarFilled.Add(() => Tweens.Between(1, 0, FadeSeconds, alpha => seen.Alpha = alpha));
        flight.ResetGame.Add(() => seen.Alpha = 1);
        var track = new SceneObject("Track", seen);
        track.Add(new TrackController
        {
            _defaultSpeed = Speed,
            _acceleratedSpeed = GreatestSpeed,
            _trackPieceLength = PieceLength,
            _distanceToEnable = PieceLength,
            _trackPieces = [.. _pieces.Select(piece => MakePiece(piece.Food, piece.Other, piece.Obstacle(), piece.Y, piece.Sky))],
        });
        track.Add("Sparks", new CollectibleFoodParticles { foodParticle = new Template("Spark", MakeSparks) });
        return track;
    }

    private static SceneObject MakePiece((int, float) food, (int, float) other, SceneObject obstacle, float height, SkyColorGradient? sky)
    {
        var piece = new SceneObject("Piece");
        piece.Add(obstacle, at: (6, height));
        SceneObject[] things = [piece.Add(MakeFoods(food)), piece.Add(MakeFoods(other)), obstacle];
        foreach (var thing in things)
            thing.Active = false;
        piece.Add(new TrackPiece { centerPoint = piece.Transform, entertainmentObjects = things });
        if (sky != null)
            piece.Add("Sky", at: (SkyAt, 0), new BoxCollider { Size = (1, 20), IsTrigger = true }, new TrackPieceSkyColor { _colorGradient = sky });
        return piece;
    }

    /// <summary>They lie in a gentle bow.</summary>
    private static SceneObject MakeFoods((int Count, float Y) foods)
    {
        var width = (foods.Count - 1) * FoodDistance;
        var group = new SceneObject("Foods", new BoxCollider { Size = (width + 0.8f, 1.1f), IsTrigger = true });
        group.Transform.LocalPosition = (6, foods.Y);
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

    private static SceneObject MakeSparks() => new("Spark", new ParticleEmitter
    {
        Sprites = [Content.Art("shared/little-star"), Content.Art("shared/twinkle")],
        Order = FlightHero.Order + 2,
        Loops = false,
        PlaysAtOnce = false,
        Burst = 12,
        Shape = new RoundShape { Size = (0.5f, 0.5f) },
        Speed = (2, 5),
        Life = (0.4f, 0.9f),
        Size = (0.4f, 1),
        Turn = (0, 360),
        Spin = (-200, 200),
        StartColor = AnswerProps.Mix("#ffd34e", "#ff9fb6", "#ffffff"),
        SizeOverLife = Curve.Through((0, 0.5f), (0.2f, 1), (1, 0)),
    });
}
