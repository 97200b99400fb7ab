/*
 * Puts single spawners into a SkyRig and checks when clouds, flocks and passers-by appear, on
 * which side and at what depth. The Add helpers set up a spawner with its own limits, and what it
 * spawns goes into the shared _container, where Shown lists whatever is active. Tests steer by
 * moving the plane or by LookFrom, which moves the camera, and then play long enough for the next
 * spawn.
 */
using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>Clouds, flocks and those who fly by: when and where they come.</summary>
public sealed class DriftingTests : IDisposable
{
    private readonly SkyRig _sky = new();
    private readonly SceneObject _container;

    public DriftingTests() => _container = _sky.Root.Add("Container");

    private IEnumerable<SceneObject> Shown =>
        from child in _container.Transform.Children where child.SceneObject.Active select child.SceneObject;

    public void Dispose() => _sky.Dispose();

    [Fact]
    public void A_cloud_before_the_plane_comes_after_some_others_again_and_again()
    {
        var clouds = Enumerable.Range(0, 10)
            .Select(_ => _container.Add("Cloud", new SpriteRenderer()).Add(new CloudSpawnedObject())).ToList();
        AddClouds(clouds);
        _sky.Play(3);
        // Ten clouds at 0.1 seconds apart are all out within the 3 seconds. Three others come
        // before the first front cloud at depth -3, then two between one front cloud and the next.
        Assert.Equal("---f--f--f", string.Concat(clouds.Select(cloud => cloud.Transform.Position.Z == -3 ? 'f' : '-')));
        // Depth 0 is where the plane flies. A cloud that had not come would still be at 0 as well,
        // so this also proves that all ten were used.
        Assert.All(clouds, cloud => Assert.NotEqual(0, cloud.Transform.Position.Z));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void All_come_from_beyond_the_edge_to_which_the_plane_flies(int way)
    {
        _sky.Plane.Direction = (way, 0);
        _sky.Plane.SetOrientation(way);
        AddClouds([_container.Add("Cloud", new SpriteRenderer()).Add(new CloudSpawnedObject())]);
        AddSide();
        AddFlocks();
        _sky.Play(0.3f);

        Assert.Equal(3, Shown.Count());
        Assert.All(Shown, thing => Assert.True(BeyondEdge(thing) > 14, $"{thing.Name} is at {thing.Transform.Position}"));

        // The edge is taken at the thing's own depth, because the view is wider farther away.
        // Multiplying by way makes "beyond" positive on both sides.
        float BeyondEdge(SceneObject thing)
        {
            var depth = thing.Transform.Position.Z - _sky.Camera.Transform.Position.Z;
            return (thing.Transform.Position.X - _sky.Camera.Get<Camera>()!.FromViewport((way > 0 ? 1 : 0, 0.5f, depth)).X) * way;
        }
    }

    [Fact]
    public void At_the_lower_edge_of_the_band_flocks_come_already_and_others_do_not()
    {
        // The camera is exactly on the lower limit of both spawners: flocks count the limit as
        // inside, passers-by do not. At 5.1 these come as well.
        _sky.LookFrom(0, 5);
        AddSide(from: 5);
        AddFlocks(from: 5);
        _sky.Play(0.1f);
        Assert.NotNull(Shown.Single().Get<BirdFlock>());

        // The flock is sent away and further flocks are held back, so the one thing shown later
        // can only be the passer-by.
        FollowingObjectsSpawner.instance!.OnAway(Shown.Single().Get<BirdFlock>()!);
        FollowingObjectsSpawner.instance.isSpawnInterrupted = true;
        _sky.LookFrom(0, 5.1f);
        _sky.Play(6);
        Assert.NotNull(Shown.Single().Get<SideSpawnedObject>());
    }

    [Fact]
    public void Who_was_left_behind_comes_again_and_depth_does_not_count()
    {
        // A depth of 100 is more than the away distance of 45. If depth counted, the thing would
        // be away as soon as it came.
        AddSide(depth: 100);
        _sky.Play(0.1f);
        var side = Shown.Single();
        // The camera goes back 40 units, which leaves the thing at the right edge more than 45
        // behind. It is hidden, then used again near the new view.
        _sky.LookFrom(-40, 0);
        Assert.False(side.Active);
        _sky.Play(6);
        Assert.True(side.Active);
        Assert.True(side.Transform.Position.X < 0);
    }

    [Fact]
    public void No_cloud_hides_the_plane_or_the_sun()
    {
        // The first cloud is nearer to the camera than the plane and at its height of 30, so it
        // has to move down. The other two are behind the plane, and only the high one gets the
        // order that matters for the sun.
        var (before, above, below) = (AddCloud((1, 30, -3)), AddCloud((0, 45, 20)), AddCloud((0, 10, 20)));
        _sky.Root.Add("Places", new CloudPlaces { _camera = _sky.Camera.Transform, _clouds = [before, above, below] });
        _sky.Plane.Transform.Position = (0, 30);
        _sky.LookFrom(0, 30);

        Assert.InRange(before.Transform.Position.Y, 27, 28.5f);
        Assert.Equal((FlightSky.CloudOrder, 0), (above.meshRenderer.Order, below.meshRenderer.Order));

        // At height 0 the front cloud must again be below the plane, so its place follows the
        // plane and is not set just once.
        _sky.Plane.Transform.Position = Vector3.Zero;
        _sky.LookFrom(0, 0);
        Assert.True(before.Transform.Position.Y < -5);

        CloudSpawnedObject AddCloud(Vector3 at) => _container.Add("Cloud", at, new SpriteRenderer()).Add(new CloudSpawnedObject());
    }

    /// <summary>
    /// The lists belong together by index, one entry for each depth. The away distance of 200 keeps
    /// clouds from being taken back while a test counts them.
    /// </summary>
    private void AddClouds(List<CloudSpawnedObject> clouds) => _sky.Root.Add("Clouds", new CloudSpawner
    {
        _camera = _sky.Camera,
        _spawnContainer = _container,
        _awayDistance = 200,
        spawnInterval = 0.1f,
        cameraYMax = 40,
        sortingOrders = [.. Enumerable.Repeat(new SortedObject("Default", 0), 3)],
        scales = [1, 1, 1],
        zPosition = [-3, 0, 20],
        transparencies = [1, 1, 1],
        cloudColors = [Color.White, Color.White, Color.White],
        _clouds = clouds,
        _frontCloudThresholdCount = 3,
    });

    /// <summary>
    /// With the default limits a camera at height 0 is well inside the band from -10 to 40.
    /// </summary>
    private void AddSide(float from = -10, float depth = 0) => _sky.Root.Add("Sides", new SideSpawner
    {
        _camera = _sky.Camera,
        _spawnContainer = _container,
        _awayDistance = 45,
        cameraYMin = from,
        cameraYMax = 40,
        _spawnZPosition = depth,
        _templates = [new Template("Side", () => new SceneObject("Side", new SideSpawnedObject()))],
    });

    /// <summary>
    /// The spawner is reached through its static instance in the tests, so one of them at a time
    /// should be in the scene.
    /// </summary>
    private void AddFlocks(float from = -10) => _sky.Root.Add("Flocks", new FollowingObjectsSpawner
    {
        _camera = _sky.Camera,
        _spawnContainer = _container,
        cameraYMin = from,
        cameraYMax = 40,
        _templates = [new Template("Flock", () => new SceneObject("Flock", new CircleCollider(), new BirdFlock()))],
    });
}
