namespace Playhouse.Gameplay;

/// <summary>A pool that spawners of the scene share.</summary>
public abstract class PoolBehaviour : Component, IPooler<SceneObject>
{
    private IPooler<SceneObject>? _pooler;

    /// <summary>Made as the component wakes, or earlier for a scene that takes objects while it is built.</summary>
    private IPooler<SceneObject> Pooler => _pooler ??= MakePooler();

    protected override void OnWake() => _ = Pooler;

    public Task<SceneObject?> Get() => Pooler.Get();

    public void Return(SceneObject item)
    {
        Pooler.Return(item);
        OnReturned();
    }

    public void Dispose() => Pooler.Dispose();

    protected abstract IPooler<SceneObject> MakePooler();

    protected virtual void OnReturned() { }
}
