using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Five stars in an arc over the road, which any car catches as it drives through. The middle one is above its origin.</summary>
internal static class StarArc
{
    private const int Count = 5;
    private const float Gap = 6;
    private const float Top = 6.2f;
    private const float Bottom = 4.2f;

    public static SceneObject Make()
    {
        var arc = new SceneObject("Stars");
        for (var i = 0; i < Count; i++)
        {
            var side = i - Count / 2;
            arc.Add(Star(canMove: side % 2 == 0), at: (side * Gap, Calc.Lerp(Top, Bottom, side * side / 4f)));
        }
        return arc;
    }

    private static SceneObject Star(bool canMove)
    {
        var drawing = new SpriteRenderer { Sprite = Content.Art("cars/road-star"), Order = RoadSortingOrders.BeforeCar };
        var picture = new SceneObject("Picture", drawing);
        var sparks = Sparks();
        // Down to the road, for the lowest of cars.
        var star = new SceneObject("Star",
            new BoxCollider { Size = (0.8f, 2), Offset = (0, -0.8f), IsTrigger = true }, picture,
            new SceneObject("Sparks", sparks),
            new Sound { clip = Content.Sound("cars/star-catch") },
            new StarOnRoad { star = picture, particle = sparks, canMove = canMove });
        star.Transform.Scale = new Vector3(RoadScenery.Scale, RoadScenery.Scale, 1);
        return star.Swells("star");
    }

    /// <summary>They fly on with a quick car.</summary>
    private static ParticleEmitter Sparks() => new ParticleEmitter
    {
        Sprites = [Content.Art("little-star"), Content.Art("twinkle")],
        Order = RoadSortingOrders.BeforeCar,
        Shape = new ConeShape { Opening = 100, Angle = -50 },
        Life = (0.5f, 0.9f),
        Speed = (4, 12),
        Size = (0.7f, 1.3f),
        Spin = (-200, 200),
        Force = (0, -8),
        StartColor = (Bursts.Gold, Color.Parse("#fff0a8")),
        SizeOverLife = Curve.Through((0, 0.4f), (0.2f, 1), (0.6f, 1), (1, 0)),
    }.BurstsOnce(12);
}
