namespace Playhouse.Games.Planes;

/// <summary>Lets one after the other come into the picture from the side to which the plane flies.</summary>
public sealed class SideSpawner : SpawnerBase
{
    /// <summary>Whether they are as fast as the two bounds of the background say.</summary>
    internal bool _onBackground;

    /// <summary>The least distance between two of them.</summary>
    internal float _minSpawnRadius;

    /// <summary>True if its objects fly to the right.</summary>
    internal bool rightDirection = true;
    internal float _spawnZPosition;

    /// <summary>How far behind the plane's depth the picture's edge is measured.</summary>
    internal float _depthOffset;
    internal bool _shouldLimitYSpawnPosition;
    internal float _minYSpawnPosition;
    internal float _maxYSpawnPosition;

    /// <summary>They come at least so far above the plane, where they hide neither it nor what it is about to meet.</summary>
    internal float _abovePlane = float.MinValue;
    internal List<Template> _templates = [];

    // Units a second.
    internal float _backgroundObjectMinSpeed;
    internal float _backgroundObjectMaxSpeed;

    private const float MinSpeed = 3;
    private const float MaxSpeed = 6;

    private readonly Queue<SideSpawnedObject> _readyToSpawn = new();
    private readonly List<SideSpawnedObject> _spawnedObjects = [];

    protected override void OnStart()
    {
        base.OnStart();
        Init();
        foreach (var template in _templates)
            _readyToSpawn.Enqueue(Make(template));
        isSpawningAllowed = true;
        Begin();
    }

    public bool IsSpawningAllowed() => _camera.Transform.Position.Y > cameraYMin && _camera.Transform.Position.Y < cameraYMax;

    /// <summary>Whether another one is too near to this place.</summary>
    public bool IsIntersecting(Vector3 position)
    {
        foreach (var other in _spawnedObjects)
            if (Vector3.Distance(other.Transform.Position, position) < _minSpawnRadius)
                return true;
        return false;
    }

    public void OnAway(SideSpawnedObject obj)
    {
        obj.SceneObject.Active = false;
        _readyToSpawn.Enqueue(obj);
        _spawnedObjects.Remove(obj);
    }

    private SideSpawnedObject Make(Template template)
    {
        var side = MakeWaiting<SideSpawnedObject>(template);
        side.Init(_camera, _awayDistance);
        side.OnAway = OnAway;
        return side;
    }

    private protected override IEnumerator<Wait> Spawning()
    {
        while (true)
        {
            if (isSpawningAllowed && _readyToSpawn.Count > 0 && IsSpawningAllowed() && GetPosition() is var place && !IsIntersecting(place))
            {
                Spawn(_readyToSpawn.Dequeue(), place with { Z = _spawnZPosition });
                yield return Wait.Seconds(spawnInterval);
            }
            yield return Wait.NextFrame;
        }
    }

    private Vector3 GetPosition()
    {
        var depth = cameraZDepth + _depthOffset;
        var place = _plane.Alive()?.Direction.X < 0 ? GetRandomLeft(depth) : GetRandomRight(depth);
        if (_plane.Alive() is { } plane)
            place.Y = MathF.Max(place.Y, plane.Transform.Position.Y + _abovePlane);
        return _shouldLimitYSpawnPosition ? place with { Y = Calc.Clamp(place.Y, _minYSpawnPosition, _maxYSpawnPosition) } : place;
    }

    private void Spawn(SideSpawnedObject thing, Vector3 place)
    {
        var speed = _onBackground ? Chance.Range(_backgroundObjectMinSpeed, _backgroundObjectMaxSpeed) : Chance.Range(MinSpeed, MaxSpeed);
        thing.Spawn(place, rightDirection ? Vector3.Right : -Vector3.Right, speed);
        thing.SceneObject.Active = true;
        _spawnedObjects.Add(thing);
    }
}
