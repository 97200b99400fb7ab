namespace Playhouse.Games.Planes;

/// <summary>Puts one thing after the other before the plane, as long as the child steers it.</summary>
public sealed class Spawner : SpawnerBase
{
    /// <summary>Nothing comes closer than this to what is there.</summary>
    internal float _minSpawnRadius = 6;
    internal string _playerTag = ConstantsPlanes.player;

    /// <summary>The speed of a boost, in units a second.</summary>
    internal float _accelerationValue = 24;

    /// <summary>The length of a boost, in seconds.</summary>
    internal float _accelerattionTime = 2;
    internal List<SpawnItem> _spawnItems = [];

    /// <summary>The height of the ground.</summary>
    internal float _ground;

    /// <summary>The greatest height at which things may stand.</summary>
    internal float _highest;

    /// <summary>Places to which the way is free: nothing hides them, and nobody takes the plane on the way to them.</summary>
    internal RecurringPlace[] _sites = [];

    /// <summary>How far beyond the width of the view things come, so that nothing pops up in it.</summary>
    private const float Margin = 10;

    // From the middle of a site, at which things and friends may come again.
    private const float ThingsFromSite = 10;
    private const float FriendsFromSite = 32;

    private readonly List<SpawnedObjectBase> _objectsToSpawn = [];
    private readonly Queue<SpawnedObjectBase> _readyToSpawn = [];
    private readonly Queue<SpawnedObjectBase> _readyEncounters = [];
    private bool _isEncounterNext;

    public static bool IsSpawningAllowed { get => isSpawningAllowed; set => isSpawningAllowed = value; }

    /// <summary>The things of all spawners that are in the sky.</summary>
    internal static IReadOnlyList<SpawnedObjectBase> _spawnedObjects => SkyObjectRegistry.Current.Things;

    private static Vector3 lastCameraSpawnPosition
    {
        get => SkyObjectRegistry.Current.LastCamera;
        set => SkyObjectRegistry.Current.LastCamera = value;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Init();
        SkyObjectRegistry.Current.Clear();
        Chance.Shuffle(_spawnItems);
        foreach (var item in _spawnItems)
            Make(item);
        Begin();
        ListenUntilDestroyed(PlaneLandingController.onLanding, ClearRoad);
    }

    protected override void OnDestroy() => SkyObjectRegistry.Current.Clear();

    public bool CanSpawn()
    {
        var camera = _camera.Transform.Position;
        return camera.Y >= cameraYMin && camera.Y <= cameraYMax
            && (camera - lastCameraSpawnPosition).Length >= _cameraWidth
            && _plane is { Mode: PlaneMode.Manual or PlaneMode.Turbo };
    }

    public bool IsIntersecting(Vector3 position) => SkyObjectRegistry.Current.IsIntersecting(position, _minSpawnRadius);

    /// <summary>A place on the plane's way, one view ahead.</summary>
    public Vector3 GetRandomPosition() => Ahead(_cameraWidth, SpawnItem.UsualRoomBelow);

    public Quaternion GetPlaneRotation() => _plane?.Transform.Rotation ?? Quaternion.Identity;

    public Vector2 GetPlaneDirection() => _plane?.Direction ?? Vector2.Zero;

    public bool CanAccelerate() => _plane is { Mode: not PlaneMode.Turbo };

    /// <summary>Takes a thing back. It comes again after all others that are ready.</summary>
    public void Recycle(SpawnedObjectBase obj)
    {
        obj.Reset();
        obj.SceneObject.Active = false;
        Keep(obj);
        SkyObjectRegistry.Current.Things.Remove(obj);
    }

    public IEnumerator<Wait> RecycleRoutine(SpawnedObjectBase obj, float delay)
    {
        yield return Wait.Seconds(delay);
        Recycle(obj);
    }

    private void Make(SpawnItem item)
    {
        var copy = item.item.Make(_spawnContainer);
        var spawned = copy.Add(new SpawnedObject());
        _objectsToSpawn.Add(spawned);
        copy.Active = false;
        spawned.Init(_camera, item, _awayDistance, _playerTag);
        spawned.Reset();
        spawned.OnCollide.Add(AnswerHit);
        spawned.OnAway.Add(Recycle);
        Keep(spawned);
    }

    private void Keep(SpawnedObjectBase thing) => (thing.SpawnItem.isEncounter ? _readyEncounters : _readyToSpawn).Enqueue(thing);

    private protected override IEnumerator<Wait> Spawning()
    {
        while (true)
        {
            if (!TryToSpawn())
            {
                yield return Wait.NextFrame;
                continue;
            }
            // The other spawners must not answer the same stretch of the way.
            lastCameraSpawnPosition = _camera.Transform.Position;
            yield return Wait.Seconds(spawnInterval);
            lastCameraSpawnPosition = _camera.Transform.Position;
        }
    }

    private bool TryToSpawn()
    {
        if (!isSpawningAllowed || !CanSpawn())
            return false;
        var way = WayToSite(Ahead(_cameraWidth + Margin, SpawnItem.UsualRoomBelow).X);
        var canMeet = _readyEncounters.Count > 0 && way > FriendsFromSite;
        var ready = canMeet && (_isEncounterNext || _readyToSpawn.Count == 0) ? _readyEncounters : _readyToSpawn;
        if (ready.Count == 0 || way < ThingsFromSite)
            return false;
        var next = ready.Peek();
        var place = Ahead(_cameraWidth + Margin + (next.SpawnItem.isLongObject ? next.SpawnItem.pastOffset : 0), next.SpawnItem.roomBelow);
        if (SkyObjectRegistry.Current.IsIntersecting(place, MathF.Max(_minSpawnRadius, next.SpawnItem.room)))
            return false;
        ready.Dequeue();
        _isEncounterNext = ready == _readyToSpawn;
        next.Reset();
        var rotation = next.SpawnItem.type == SpawnItemType.ACCELERATION ? GetPlaneRotation() : Quaternion.Identity;
        next.Spawn(place, rotation, GetPlaneDirection());
        SkyObjectRegistry.Current.Things.Add(next);
        return true;
    }

    private float WayToSite(float x)
    {
        var way = float.MaxValue;
        foreach (var site in _sites)
            way = MathF.Min(way, site.WayFrom(x));
        return way;
    }

    /// <summary>A place on the plane's way, also in a climb: what stood beside it would be missed.</summary>
    private Vector3 Ahead(float distance, float roomBelow)
    {
        if (_plane is not { } plane)
            return Vector3.Zero;
        var place = plane.Transform.Position + (Vector3)(plane.Direction * distance);
        return place with { Y = Calc.Clamp(place.Y, _ground + roomBelow, _highest) };
    }

    /// <summary>Takes back what hangs where the plane will stand for its photo. What is seen stays.</summary>
    private void ClearRoad()
    {
        foreach (var thing in _objectsToSpawn)
            if (thing.SceneObject.Active && MathF.Abs(thing.Transform.Position.X - _camera.Transform.Position.X) > _cameraWidth)
                Recycle(thing);
    }

    private void AnswerHit(SpawnedObjectBase thing)
    {
        switch (thing.SpawnItem.type)
        {
            case SpawnItemType.SINGLE_HIT or SpawnItemType.MULTIPLE_HIT:
                thing.SetAnimationTrigger();
                break;
            case SpawnItemType.ACCELERATION:
                _plane?.Boost(_accelerationValue, _accelerattionTime);
                break;
        }
    }
}
