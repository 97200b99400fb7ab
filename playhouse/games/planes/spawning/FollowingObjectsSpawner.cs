/*
 * Makes one flock from each template at the start and uses them again and again. The Spawning loop
 * waits until no flock is active, the camera's height is in range and nobody has interrupted it,
 * then puts a random flock beside the picture. OnAway, handed to the flocks through Init, switches
 * a flock off, and this is what lets the next one come.
 */
namespace Playhouse.Games.Planes;

/// <summary>Brings one flock at a time into the plane's way.</summary>
public sealed class FollowingObjectsSpawner : SpawnerBase
{
    internal List<Template> _templates = [];

    private static readonly PerRun<FollowingObjectsSpawner?> _instance = new();

    private readonly List<BirdFlock> _objectsToSpawn = [];

    public static FollowingObjectsSpawner? instance => _instance.Value.Alive();

    /// <summary>Somebody else follows the plane.</summary>
    public bool isSpawnInterrupted { get; set; }

    protected override void OnWake() => _instance.Value = this;

    protected override void OnStart()
    {
        base.OnStart();
        Init();
        foreach (var template in _templates)
            _objectsToSpawn.Add(Make(template));
        isSpawningAllowed = true;
        Begin();
    }

    /// <summary>
    /// Both bounds of the height are allowed. A single active flock is enough to hold back the
    /// others.
    /// </summary>
    public bool IsSpawningAllowed()
    {
        var y = _camera.Transform.Position.Y;
        if (y < cameraYMin || y > cameraYMax)
            return false;
        foreach (var flock in _objectsToSpawn)
            if (flock.SceneObject.Active)
                return false;
        return true;
    }

    /// <summary>Beside the picture, where the plane is heading.</summary>
    public Vector3 GetRandomPosition() =>
        _plane.Alive()?.Orientation == PlaneOrientation.Left ? GetRandomLeft(cameraZDepth) : GetRandomRight(cameraZDepth);

    public void OnAway(BirdFlock flock) => flock.SceneObject.Active = false;

    private BirdFlock Make(Template template)
    {
        var flock = MakeWaiting<BirdFlock>(template);
        flock.Init(_camera, _awayDistance, OnAway);
        return flock;
    }

    private protected override IEnumerator<Wait> Spawning()
    {
        while (true)
        {
            if (isSpawningAllowed && !isSpawnInterrupted && _objectsToSpawn.Count > 0 && IsSpawningAllowed())
            {
                Spawn(Chance.Pick(_objectsToSpawn));
                // The interval counts from the flock's arrival, and the flock must be gone as
                // well. With 5 seconds, one that leaves after 2 is followed after 5 at the
                // earliest, one that leaves after 9 not before 9.
                yield return Wait.Seconds(spawnInterval);
            }
            yield return Wait.NextFrame;
        }
    }

    private void Spawn(BirdFlock flock)
    {
        // Placed while still inactive, so it isn't seen where it was last.
        flock.Transform.Position = GetRandomPosition();
        flock.SceneObject.Active = true;
        flock.Init(_camera, _awayDistance, OnAway);
    }
}
