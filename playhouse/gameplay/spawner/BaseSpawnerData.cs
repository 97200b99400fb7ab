/*
 * Holds the array that pools take as they are made; replacing it later doesn't reach them.
 */
namespace Playhouse.Gameplay;

/// <summary>What can be spawned.</summary>
public class BaseSpawnerData<T> : Asset
{
    internal T[] _objects = [];

    public IReadOnlyList<T> Objects => _objects;

    public virtual void ReInitializeArray(T[] items) => _objects = items;
}
