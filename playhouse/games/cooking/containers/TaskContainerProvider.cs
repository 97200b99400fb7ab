using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Knows the food that lies ready for a container, and tells which one the child has chosen.</summary>
public sealed class TaskContainerProvider : Component, IVisualizationProvider
{
    internal IContainerBehavior _container = null!;

    /// <summary>Raised with the id of the food that was chosen.</summary>
    internal readonly SceneEvent<int> _onChooseObject = new();

    private readonly Dictionary<int, SpawnedObject> _spawnedObjects = [];

    public void InitialProvider(BaseGameplayData data) => _container.Init(data.GetVisualizationData<ColorIdentifierData>()!);

    public SceneObject GetByObjectIdentifier(int id) => _spawnedObjects[id].SceneObject;

    public int[] GetIdentifiersByVisualId(int id) => [.. _spawnedObjects[id].Identifier.Identifiers];

    /// <summary>Registers a spawned food. One that is known already is ignored.</summary>
    public void OnObjectSpawned(SceneObject spawned)
    {
        ForgetGone();
        var id = spawned.StableId;
        if (_spawnedObjects.TryAdd(id, new SpawnedObject(spawned.Get<IObjectIdentifier>()!, spawned)))
            spawned.Get<IActionInvoker>()!.ActionComplete += () => _onChooseObject.Raise(id);
    }

    /// <summary>Removes used food, which nobody asks for any more.</summary>
    private void ForgetGone()
    {
        foreach (var (id, food) in _spawnedObjects)
            if (food.SceneObject.IsGone)
                _spawnedObjects.Remove(id);
    }
}
