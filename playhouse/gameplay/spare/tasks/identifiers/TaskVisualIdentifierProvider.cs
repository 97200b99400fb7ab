namespace Playhouse.Gameplay;

/// <summary>Spawns the answers of a task and tells which one the child has chosen.</summary>
public sealed class TaskVisualIdentifierProvider : Component, IAnswerProvider
{
    internal Transform _rootTransform = null!;

    /// <summary>Each task removes the answers of the one before.</summary>
    internal bool _replaces;

    /// <summary>Raised with the id of the answer's object.</summary>
    internal readonly SceneEvent<int> AnswerSelected = new();
    internal readonly SceneEvent<Transform> _objectSpawned = new();

    private readonly Dictionary<int, SceneObject> _spawnedObjects = [];
    private readonly Dictionary<int, IdentifiersData> _idPair = [];

    SceneEvent<int> IAnswerProvider.AnswerSelected => AnswerSelected;

    /// <summary>Adds to those that are there, unless it replaces them.</summary>
    public void InitialProvider(BaseGameplayData data)
    {
        if (_replaces)
            Dispose();
        // Without a place of their own they would come to whichever scene is there now.
        if (_rootTransform.IsGone || data.GetVisualizationData<VisualBaseGameplayData>() is not { } answers)
            return;
        foreach (var answer in answers.VisualData)
            Spawn(answer);
    }

    public SceneObject GetByObjectIdentifier(int id) => _spawnedObjects[id];

    public int[] GetIdentifiersByVisualId(int id) => _idPair[id].SelectedIdentifiers;

    /// <summary>Takes all answers away.</summary>
    public void Dispose()
    {
        foreach (var answer in _spawnedObjects.Values)
        {
            // Its destruction waits until after the frame was drawn, in which the next answers may stand already.
            answer.Active = false;
            answer.Destroy();
        }
        _spawnedObjects.Clear();
        _idPair.Clear();
    }

    private void Spawn(VisualIdentifierData answer)
    {
        var spawned = answer.Template.Make(_rootTransform.SceneObject);
        var invoker = spawned.Require<IActionInvoker>($"a {nameof(TaskActionInvoker)}");
        var id = spawned.StableId;
        _spawnedObjects[id] = spawned;
        _idPair[id] = answer.Identifier;
        invoker.ActionComplete += () => Select(id);
        _objectSpawned.Raise(spawned.Transform);
    }

    private void Select(int id)
    {
        // One that was taken away can still be touched in the same frame.
        if (_spawnedObjects.ContainsKey(id))
            AnswerSelected.Raise(id);
    }
}
