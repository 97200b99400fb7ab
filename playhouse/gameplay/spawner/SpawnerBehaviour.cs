namespace Playhouse.Gameplay;

/// <summary>Brings objects from a pool into the scene, and tells each one which pool it came from.</summary>
public abstract class SpawnerBehaviour : Component, ISpawnerBehaviour<SceneObject>
{
    internal readonly SceneEvent<SceneObject> _onInstantiatedObject = new();

    private readonly SpawnerContainer<SceneObject> _spawnerContainer = new();
    private IPooler<SceneObject>? _pooler;
    private Spawner<SceneObject>? _spawner;

    /// <summary>Made as the component wakes, or earlier for a scene that spawns while it is built.</summary>
    private IPooler<SceneObject> Pooler => _pooler ??= MakePooler();

    protected override void OnWake() => _ = Pooler;

    /// <summary>Takes one object after another, and ends early when the pool runs out.</summary>
    public void Spawn(int count) => SpawnInTurn(count).Forget();

    public void OnSpawnedObject(SceneObject spawnedObject)
    {
        spawnedObject.Get<ISpawnableObject<IPooler<SceneObject>>>()?.SetValue(Pooler);
        _spawnerContainer.SetValue(spawnedObject);
        _onInstantiatedObject.Raise(spawnedObject);
    }

    /// <summary>Destroys the object if it was spawned here, and resets the pool in any case.</summary>
    public void DestroySpawnedObject(SceneObject spawnedObject)
    {
        _spawnerContainer.DestroySpawnedObject(spawnedObject);
        Pooler.Dispose();
    }

    /// <summary>Destroys all that it has spawned, and resets the pool.</summary>
    public void Dispose()
    {
        _spawnerContainer.Dispose();
        Pooler.Dispose();
    }

    protected abstract IPooler<SceneObject> MakePooler();

    private async Task SpawnInTurn(int count)
    {
        _spawner ??= new Spawner<SceneObject>(Pooler);
        var hasMore = true;
        for (var i = 0; i < count && hasMore && !IsGone; i++)
        {
            hasMore = false;
            await _spawner.BeginSpawning(spawned =>
            {
                hasMore = true;
                Take(spawned);
            });
        }
    }

    private void Take(SceneObject spawned)
    {
        if (!IsGone)
        {
            OnSpawnedObject(spawned);
            return;
        }
        // It was on its way when the spawner went.
        spawned.Active = false;
        Pooler.Return(spawned);
    }
}
