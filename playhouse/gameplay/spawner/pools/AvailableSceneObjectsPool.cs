namespace Playhouse.Gameplay;

/// <summary>A pool with one copy of each template. It has none until it is told its templates, and starts anew with others.</summary>
public sealed class AvailableSceneObjectsPool : Component, IPooler<SceneObject>, IValueSetter<BaseSpawnerData<Template>>
{
    internal IRandomizer _randomizer = null!;
    internal readonly SceneEvent<SceneObject> _onObjectReturnedPool = new();

    private AvailablePooler? _pooler;

    private AvailablePooler Pooler => _pooler ?? throw new InvalidOperationException($"{this} has no templates yet: set its value first");

    public void SetValue(BaseSpawnerData<Template> data)
    {
        _pooler?.Dispose();
        _pooler = new AvailablePooler(data.Objects, _randomizer, this);
    }

    public Task<SceneObject?> Get() => Pooler.Get();

    public void Return(SceneObject item)
    {
        Pooler.Return(item);
        _onObjectReturnedPool.Raise(item);
    }

    public void Dispose() => _pooler?.Dispose();
}
