namespace Playhouse.Games.Cooking;

/// <summary>Takes an object from one event, and hands it on at another.</summary>
public sealed class ObjectTransmitter : Component
{
    internal readonly SceneEvent<SceneObject> _transmitted = new();

    private SceneObject? _cachedObject;

    public void Cache(SceneObject target) => _cachedObject = target;

    public void Transmit()
    {
        if (_cachedObject.Alive() is { } cached)
            _transmitted.Raise(cached);
    }
}
