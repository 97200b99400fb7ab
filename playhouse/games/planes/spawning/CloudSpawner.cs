namespace Playhouse.Games.Planes;

/// <summary>Lets clouds drift by at several depths, and now and then one before the plane.</summary>
public sealed class CloudSpawner : SpawnerBase
{
    // What is drawn before the plane, then what lies at its own depth, where no cloud is, then the depths behind it.
    internal List<SortedObject> sortingOrders = [];
    internal List<float> scales = [];
    internal List<float> zPosition = [];
    internal List<float> transparencies = [];
    internal List<Color> cloudColors = [];

    internal List<CloudSpawnedObject> _clouds = [];

    // Units a second.
    internal float _minCloudSpeed;
    internal float _maxCloudSpeed;

    // Of the cloud before the plane, from the plane's height.
    internal float _frontCloudMinYOffset;
    internal float _frontCloudMaxYOffset;

    /// <summary>How many clouds come behind the plane until one passes before it again.</summary>
    internal int _frontCloudThresholdCount;

    /// <summary>How many are in the sky from the start, all about the camera.</summary>
    internal int _cloudsAtStart;

    /// <summary>The plane's speed at which clouds come in the usual interval. They come the sooner the faster it is.</summary>
    private const float UsualVelocity = 4;

    private const int FrontLayer = 0;
    private const int FirstBehind = 2;

    private readonly Queue<CloudSpawnedObject> _readyToSpawn = new();
    private int _frontCloudCounter;

    protected override void OnStart()
    {
        base.OnStart();
        Init();
        foreach (var cloud in _clouds)
        {
            cloud.SceneObject.Active = false;
            cloud.Init(_camera, _awayDistance);
            cloud.OnAway = OnAway;
            _readyToSpawn.Enqueue(cloud);
        }
        isSpawningAllowed = true;
        for (var i = 0; i < _cloudsAtStart && _readyToSpawn.Count > 0; i++)
            SpawnInSight(_readyToSpawn.Dequeue());
        Begin();
    }

    /// <param name="isOrdinary">Otherwise it comes before the plane.</param>
    /// <param name="depth">In the world.</param>
    public Vector3 GetPositionLeft(bool isOrdinary, float depth) => (GetRandomLeft(FromCamera(depth)).X, GetHeight(isOrdinary), depth);

    /// <inheritdoc cref="GetPositionLeft"/>
    public Vector3 GetPositionRight(bool isOrdinary, float depth) => (GetRandomRight(FromCamera(depth)).X, GetHeight(isOrdinary), depth);

    /// <inheritdoc cref="GetPositionLeft"/>
    public Vector3 GetSpawnPosition(bool isOrdinary, float depth) =>
        _plane.Alive()?.Direction.X < 0 ? GetPositionLeft(isOrdinary, depth) : GetPositionRight(isOrdinary, depth);

    public void OnAway(CloudSpawnedObject cloud)
    {
        cloud.SceneObject.Active = false;
        _readyToSpawn.Enqueue(cloud);
    }

    private protected override IEnumerator<Wait> Spawning()
    {
        while (true)
        {
            if (_readyToSpawn.TryDequeue(out var cloud))
            {
                Spawn(cloud);
                for (var waited = 0f; waited < spawnInterval; waited += Clock.FrameTime * Haste())
                    yield return Wait.NextFrame;
            }
            yield return Wait.NextFrame;
        }
    }

    private float Haste() => MathF.Max(1, (_plane.Alive()?.Velocity ?? 0) / UsualVelocity);

    private void Spawn(CloudSpawnedObject cloud)
    {
        var behind = Chance.Range(FirstBehind, zPosition.Count);
        var isFront = _frontCloudCounter == _frontCloudThresholdCount;
        if (isFront)
            _frontCloudCounter = 0;
        var layer = isFront ? FrontLayer : behind;
        Show(cloud, layer, cloudColors[layer], GetSpawnPosition(!isFront, zPosition[layer]));
        _frontCloudCounter++;
    }

    private void SpawnInSight(CloudSpawnedObject cloud)
    {
        var layer = Chance.Range(FirstBehind, zPosition.Count);
        var depth = zPosition[layer];
        var place = Calc.Lerp(GetPositionLeft(true, depth), GetPositionRight(true, depth), Chance.Share());
        Show(cloud, layer, cloudColors[layer], place);
    }

    private void Show(CloudSpawnedObject cloud, int layer, Color color, Vector3 place)
    {
        var picture = cloud.meshRenderer;
        picture.SortingLayer = sortingOrders[layer].sortingLayerName;
        picture.Order = sortingOrders[layer].sortingOrder;
        picture.Color = color.WithAlpha(transparencies[layer]);
        cloud.Transform.Scale = (scales[layer], scales[layer], 1);
        cloud.Spawn(place, -Vector3.Right, Chance.Range(_minCloudSpeed, _maxCloudSpeed));
        cloud.SceneObject.Active = true;
    }

    private float FromCamera(float depth) => depth - _camera.Transform.Position.Z;

    private float GetHeight(bool isOrdinary)
    {
        if (isOrdinary)
            return Chance.Range(cameraYMin, cameraYMax);
        var y = _plane.Alive()?.Transform.Position.Y ?? 0;
        return Calc.Clamp(Chance.Range(y + _frontCloudMinYOffset, y + _frontCloudMaxYOffset), cameraYMin, cameraYMax);
    }
}
