/*
 * Builds a row of three stars, each with a trail, a drawing, sparks, a sound and a wide trigger.
 * Make spaces them out and gives each a follower of the camera's height; Star puts the parts
 * together and hands the moving ones to FallingStar, which gets the same instances that stand in
 * the scene.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>
/// Three stars that fall from the top of the picture, along with the car. The first begins above the road at its origin.
/// </summary>
internal static class ShootingStars
{
    private const float BelowEdge = 2.4f;
    private const float Gap = 14;

    // Before each star and down from it: there a car lets it fall.
    private static readonly Vector2 _notices = (16, 40);

    public static SceneObject Make()
    {
        var sky = new SceneObject("Shooting stars");
        // Neighbours hang at different heights: x is 0, 14, 28 and below is 2.4, 3.9, 2.4.
        for (var i = 0; i < 3; i++)
            sky.Add(Star(), at: (i * Gap, 0)).Add(new CameraHeightFollower { height = 1, below = BelowEdge + i % 2 * 1.5f });
        return sky;
    }

    private static SceneObject Star()
    {
        var tail = new SceneObject("Tail", new TrailRenderer
        {
            Width = 1.6f,
            Widths = Curve.Line((0, 1), (1, 0)),
            Life = 0.5f,
            Colors = new Gradient((0, Color.Parse("#fff0a8"))) { Alphas = [(0, 0.9f), (1, 0)] },
            Order = RoadSortingOrders.Air,
        });
        tail.Transform.LocalPosition = (-0.6f, 0);
        // FallingStar takes this figure's parent, the Light object, so Light must be built around
        // it before FallingStar is set up, as the order of the parts below ensures.
        var star = Content.Figure("cars_night/shooting-star", RoadScenery.Scale * 1.4f);
        star.Add(new SortingGroup { Order = RoadSortingOrders.Air + 1 });
        var sparks = Sparks();
        // It ends in the parent's own units.
        return new SceneObject("Place", new SceneObject("Star",
            new BoxCollider { Size = _notices, Offset = -_notices / 2, IsTrigger = true },
            tail, new SceneObject("Light", star), new SceneObject("Sparks", sparks),
            new Sound { clip = Content.Sound("cars_night/shooting-star") },
            new FallingStar
            {
                _tail = tail,
                _star = star.Parent!,
                _trail = tail.Get<TrailRenderer>()!,
                _explosionParticles = sparks,
                _starRotation = -14,
                _fallDuration = 1.2f,
                _xEndPosition = 44,
                _yEndPosition = -11,
                _room = 10,
            }));
    }

    /// <summary>
    /// Called once for each star, so no two share an emitter.
    /// </summary>
    private static ParticleEmitter Sparks() => new ParticleEmitter
    {
        Sprites = [Content.Art("little-star"), Content.Art("twinkle")],
        Order = RoadSortingOrders.Air + 1,
        Shape = new RoundShape { Size = (1, 1), IsHollow = true },
        Life = (0.6f, 1.1f),
        Speed = (6, 14),
        Size = (2, 3.6f),
        Spin = (-150, 150),
        Force = (0, -8),
        StartColor = (Bursts.Gold, Color.White),
        SizeOverLife = Curve.Through((0, 0.4f), (0.3f, 1), (1, 0)),
    }.BurstsOnce(18);
}
