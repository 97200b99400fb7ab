namespace Playhouse.Games.Cooking;

/// <summary>Makes copies of one thing, at the top of the scene. Whoever hears of them gives them their place.</summary>
public sealed class SimpleSpawner : Component
{
    internal Template _spawnableObject = null!;
    internal readonly SceneEvent<SceneObject> _onObjectSpawned = new();

    public void SpawnObject(int count)
    {
        for (var i = 0; i < count; i++)
            OnObjectSpawned(_spawnableObject.Make());
    }

    public void OnObjectSpawned(SceneObject spawned) => _onObjectSpawned.Raise(spawned);
}
