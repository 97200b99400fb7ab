namespace Playhouse.Gameplay;

/// <summary>Hands out what came back first, as it is, and makes a new copy when nothing did.</summary>
public abstract class RecyclingPooler<TTemplate>(IReadOnlyList<TTemplate> poolingObjects) : IPooler<SceneObject>
{
    private int _currentObjectIndex = -1;

    protected IReadOnlyList<TTemplate> PoolingObjects { get; } = poolingObjects;

    protected List<SceneObject> ReturnedObjects { get; } = [];

    public Task<SceneObject?> Get()
    {
        while (ReturnedObjects.Count > 0)
        {
            var first = ReturnedObjects[0];
            ReturnedObjects.RemoveAt(0);
            if (!first.IsGone)
                return Task.FromResult<SceneObject?>(first);
        }
        return Create(PoolingObjects[GetIndex(PoolingObjects.Count)]);
    }

    public void Return(SceneObject item)
    {
        if (!ReturnedObjects.Contains(item))
            ReturnedObjects.Add(item);
    }

    /// <summary>Forgets what came back, and leaves it where it is.</summary>
    public void Dispose() => ReturnedObjects.Clear();

    protected abstract Task<SceneObject?> Create(TTemplate template);

    /// <summary>Which template is copied next: one after the other, and again from the first.</summary>
    protected virtual int GetIndex(int maxValue) =>
        _currentObjectIndex = _currentObjectIndex + 1 < maxValue ? _currentObjectIndex + 1 : 0;
}
