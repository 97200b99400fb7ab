using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Has the food of a room's tasks spawned, and tells what the child has completed.</summary>
public sealed class CookingVisualizationProvider : Component, IVisualizationProvider
{
    internal TaskHandler _taskHandler = null!;
    internal readonly SceneEvent initialProvider = new();

    /// <summary>Raised with the id of the food's object.</summary>
    internal readonly SceneEvent<int> objectActionComplete = new();

    private readonly Dictionary<int, SceneObject> _spawnedObjects = [];
    private readonly Dictionary<int, IObjectIdentifier> _idPair = [];

    protected override void OnEnable() => _taskHandler.TaskInitialized += InitialProvider;

    protected override void OnDisable() => _taskHandler.TaskInitialized -= InitialProvider;

    public void InitialProvider(BaseGameplayData data) => initialProvider.Raise();

    public SceneObject GetByObjectIdentifier(int id) => _spawnedObjects[id];

    public int[] GetIdentifiersByVisualId(int id) => [.. _idPair[id].Identifiers];

    /// <summary>Registers a spawned object, which needs a <see cref="GlobalGameplayActionTransmitter"/>.</summary>
    public void OnSpawnedObject(SceneObject spawned)
    {
        ForgetGone();
        var id = spawned.StableId;
        if (!_spawnedObjects.TryAdd(id, spawned))
            return;
        var transmitter = spawned.Get<GlobalGameplayActionTransmitter>()!;
        transmitter.ActionInvoker.ActionComplete += () => objectActionComplete.Raise(id);
        _idPair[id] = transmitter.Identifier;
    }

    /// <summary>Destroys all that was spawned.</summary>
    public void Dispose()
    {
        foreach (var spawned in _spawnedObjects.Values)
            spawned.Alive()?.Destroy();
        _spawnedObjects.Clear();
    }

    /// <summary>Removes eaten food, which nobody asks for any more.</summary>
    private void ForgetGone()
    {
        foreach (var (id, spawned) in _spawnedObjects)
            if (spawned.IsGone)
            {
                _spawnedObjects.Remove(id);
                _idPair.Remove(id);
            }
    }
}
