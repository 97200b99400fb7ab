/*
 * Gives the generator of waves one template for each kind in the table, and both water surfaces to
 * work on. A template keeps the width and push of its kind, while MakeWave draws distance,
 * duration and interval by chance, so two waves of a kind still differ. The ripples are apart from
 * this: one wide picture that WaveMover drifts.
 */
namespace Playhouse.Games.Boats;

/// <summary>Waves that wander over both waters, and ripples of light that drift below the surface.</summary>
internal static class SeaWaves
{
    // The height of the uppermost ripples, and how fast they drift.
    private const float Top = SeaScene.WaterLine - 0.25f;
    private const float Speed = 0.0006f;

    private static readonly (float Width, float Push)[] _kinds = [(2, 0.16f), (3, 0.13f), (1.4f, 0.2f)];

    public static void AddTo(SceneObject root, WaterSurface front, WaterSurface back)
    {
        root.Add("Waves", at: (0, SeaScene.WaterLine), new WavesRandomGeneration
        {
            _templates = [.. _kinds.Select(static kind => new Template("Wave", () => MakeWave(kind.Width, kind.Push)))],
            water = front,
            water2 = back,
            initElapsedDistance = 30,
            _distance = SeaScene.Length - 60,
            _intervalMinMax = (9, 24),
        });
        AddRipples(root);
    }

    private static SceneObject MakeWave(float width, float push) => new("Wave", new ObjectView { width = -10 }, new WaterWave
    {
        width = width,
        velocity = push,
        distance = Chance.Range(-12f, -6),
        duration = Chance.Range(3, 4.5f),
        interval = Chance.Range(1.5f, 5),
    });

    /// <summary>
    /// The points lie around zero, so the object is placed by its middle: half the length of the
    /// sea along, and half the picture's height below Top. That puts the upper edge 0.25 below the
    /// water line, whatever the height of the picture.
    /// </summary>
    private static void AddRipples(SceneObject root)
    {
        var picture = Content.Art("ripples");
        var (half, height) = (SeaScene.Width / 2, picture.Shape.Height);
        var ripples = new PolygonRenderer
        {
            Sprite = picture,
            Points = [(-half, -height / 2), (half, -height / 2), (half, height / 2), (-half, height / 2)],
            Order = SeaSortingOrders.BackWater,
        };
        root.Add("Ripples", at: (SeaScene.Length / 2, Top - height / 2), ripples, new WaveMover { _renderer = ripples, speed = Speed });
    }
}
