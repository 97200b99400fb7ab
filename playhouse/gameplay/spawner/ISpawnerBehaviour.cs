/*
 * Brings objects into the scene by count, registers each one, and destroys them again.
 */
namespace Playhouse.Gameplay;

public interface ISpawnerBehaviour<in T> : IDisposable
{
    void Spawn(int count);

    void OnSpawnedObject(T spawnedObject);

    void DestroySpawnedObject(T spawnedObject);
}
