using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Knows the food that lies ready for a container, and tells which one the child has chosen.</summary>
public sealed class TaskContainerProvider : Component, IVisualizationProvider
{
    internal IContainerBehavior _container = null!;

    /// <summary>With the id of the food's object.</summary>
    internal readonly SceneEvent<int> _onChooseObject = new();

    private readonly Dictionary<int, SpawnedObject> _spawnedObjects = [];

    public void InitialProvider(BaseGameplayData data) => _container.Init(data.GetVisualizationData<ColorIdentifierData>()!);

    public SceneObject GetByObjectIdentifier(int id) => _spawnedObjects[id].SceneObject;

    public int[] GetIdentifiersByVisualId(int id) => [.. _spawnedObjects[id].Identifier.Identifiers];

    /// <summary>For the spawner to call. What was spawned before is known already.</summary>
    public void OnObjectSpawned(SceneObject spawned)
    {
        ForgetGone();
        var id = spawned.StableId;
        if (_spawnedObjects.TryAdd(id, new SpawnedObject(spawned.Get<IObjectIdentifier>()!, spawned)))
            spawned.Get<IActionInvoker>()!.ActionComplete += () => _onChooseObject.Raise(id);
    }

    /// <summary>Nobody asks for what was used up.</summary>
    private void ForgetGone()
    {
        foreach (var (id, food) in _spawnedObjects)
            if (food.SceneObject.IsGone)
                _spawnedObjects.Remove(id);
    }
}
