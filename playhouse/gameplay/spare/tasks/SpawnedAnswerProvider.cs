namespace Playhouse.Gameplay;

/// <summary>Takes what a spawner brings for answers. They carry their numbers, and stay until they go back by themselves.</summary>
public sealed class SpawnedAnswerProvider : Component, IAnswerProvider
{
    internal SpawnerBehaviour _spawner = null!;

    /// <summary>How many come with each task; 0 leaves it to the game.</summary>
    internal int _perTask;
    internal readonly SceneEvent<int> _answerSelected = new();

    private readonly Dictionary<int, SceneObject> _answers = [];

    SceneEvent<int> IAnswerProvider.AnswerSelected => _answerSelected;

    public void InitialProvider(BaseGameplayData data) => _spawner.Spawn(_perTask);

    /// <summary>Takes an object of the spawner for an answer. What comes out of its pool again is known already.</summary>
    public void OnSpawnedObject(SceneObject answer)
    {
        ForgetDestroyed();
        var id = answer.StableId;
        if (_answers.TryAdd(id, answer))
            answer.Require<IActionInvoker>($"a {nameof(TaskActionInvoker)}").ActionComplete += () => _answerSelected.Raise(id);
    }

    public SceneObject GetByObjectIdentifier(int id) => _answers[id];

    public int[] GetIdentifiersByVisualId(int id) => [.. _answers[id].Get<IObjectIdentifier>()!.Identifiers];

    private void ForgetDestroyed()
    {
        foreach (var (id, answer) in _answers)
            if (answer.IsGone)
                _answers.Remove(id);
    }
}
