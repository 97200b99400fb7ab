/*
 * Fills the sky with a fixed stock of 36 clouds, all made up front, which a spawner then places in
 * layers of differing depth. AddTo builds the clouds, shuffles them and hands the same list to two
 * components, CloudSpawner and CloudPlaces, so both work on the same cloud objects. The look of
 * each layer comes from one table, which AddTo splits into the separate arrays the spawner takes.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Clouds at four depths behind the plane, and now and then one before it.</summary>
internal static class CloudField
{
    private const int Count = 36;

    /// <summary>
    /// Repeats set the mix: 36 clouds go four times round these nine entries, which gives eight
    /// each of a to d but only four of e.
    /// </summary>
    private static readonly string[] _drawings =
        ["cloud-a", "cloud-b", "cloud-c", "cloud-d", "cloud-a", "cloud-c", "cloud-b", "cloud-d", "cloud-e"];

    /// <summary>
    /// Each row becomes one entry in each of five parallel arrays, so index 3 means depth 16, scale
    /// 1.6 and its tint in all of them. Add or remove whole rows here to keep the arrays equally
    /// long.
    /// </summary>
    private static readonly Layer[] _layers =
    [
        new(Depth: -3, Scale: 0.45f, Alpha: 0.9f, Color.White, ConstantsPlanes.layerForegroundObjects),
        new(Depth: 0, Scale: 1, Alpha: 1, Color.White),
        new(Depth: 6, Scale: 0.9f, Alpha: 1, Color.White),
        new(Depth: 16, Scale: 1.6f, Alpha: 1, Color.Parse("#eef7fd")),
        new(Depth: 32, Scale: 2.8f, Alpha: 1, Color.Parse("#def0fb")),
        new(Depth: 58, Scale: 4.2f, Alpha: 0.97f, Color.Parse("#cfe8f8")),
    ];

    public static void AddTo(SceneObject root, SceneObject camera)
    {
        var sky = root.Add("Clouds");
        var clouds = new List<CloudSpawnedObject>();
        for (var i = 0; i < Count; i++)
            clouds.Add(AddCloud(sky, _drawings[i % _drawings.Length]));
        // Without this the drawings would lie in the list in their repeating order.
        Chance.Shuffle(clouds);
        sky.Add(new CloudSpawner
        {
            _camera = camera,
            _spawnContainer = sky,
            _awayDistance = 135,
            spawnInterval = 1.4f,
            cameraYMin = 8,
            cameraYMax = 47,
            sortingOrders = [.. _layers.Select(static layer => new SortedObject(layer.Sorting, 0))],
            scales = [.. _layers.Select(static layer => layer.Scale)],
            zPosition = [.. _layers.Select(static layer => layer.Depth)],
            transparencies = [.. _layers.Select(static layer => layer.Alpha)],
            cloudColors = [.. _layers.Select(static layer => layer.Color)],
            _clouds = clouds,
            _minCloudSpeed = 0.3f,
            _maxCloudSpeed = 0.9f,
            _frontCloudMinYOffset = -4,
            _frontCloudMaxYOffset = -2,
            _frontCloudThresholdCount = 9,
            _cloudsAtStart = Count - 8,
        });
        sky.Add(new CloudPlaces { _camera = camera.Transform, _clouds = clouds });
    }

    private static CloudSpawnedObject AddCloud(SceneObject sky, string drawing)
    {
        var cloud = new CloudSpawnedObject();
        sky.Add("Cloud", new SpriteRenderer { Sprite = Content.Art(drawing) }, cloud,
            new CornerTouchFilter(), new TouchReaction { _sound = Content.Sound("cloud-puff") });
        return cloud;
    }

    private sealed record Layer(float Depth, float Scale, float Alpha, Color Color, string Sorting = ConstantsPlanes.layerDefault);
}
