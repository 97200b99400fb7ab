namespace Playhouse.Gameplay;

/// <summary>Keeps what was spawned, each once and as long as it lives.</summary>
public class SpawnerContainer<T> : ISpawnerContainer<T> where T : SceneItem
{
    protected List<T> SpawnedObjects { get; } = new(10);

    public void SetValue(T value)
    {
        ForgetDestroyed();
        if (!SpawnedObjects.Contains(value))
            SpawnedObjects.Add(value);
    }

    /// <summary>Leaves alone what it doesn't hold.</summary>
    public void DestroySpawnedObject(T spawnedObject)
    {
        if (SpawnedObjects.Remove(spawnedObject))
            Destroy(spawnedObject);
    }

    /// <summary>Always the same list, which changes with every object that comes or goes.</summary>
    public IReadOnlyList<T> GetSpawnedObjects()
    {
        ForgetDestroyed();
        return SpawnedObjects;
    }

    /// <summary>Destroys all of them.</summary>
    public void Dispose()
    {
        foreach (var spawned in SpawnedObjects)
            Destroy(spawned);
        SpawnedObjects.Clear();
    }

    private void ForgetDestroyed() => SpawnedObjects.RemoveAll(static spawned => spawned.IsGone);

    /// <summary>A component goes with the object that was made for it.</summary>
    private static void Destroy(SceneItem spawned)
    {
        var spawnedObject = spawned as SceneObject ?? ((Component)spawned).SceneObject;
        spawnedObject.Destroy();
    }
}
