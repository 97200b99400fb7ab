/*
 * SetValue adds an object, and Dispose destroys all that are still held.
 */
namespace Playhouse.Gameplay;

/// <summary>Keeps what was spawned.</summary>
public interface ISpawnerContainer<T> : IValueSetter<T>, IDisposable
{
    void DestroySpawnedObject(T spawnedObject);

    IReadOnlyList<T> GetSpawnedObjects();
}
