using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Takes an object and keeps it, to hand it on later.</summary>
public sealed class SceneObjectHolder : Component, IValueSetter<SceneObject>
{
    internal readonly SceneEvent<SceneObject> _sceneObjectInvoked = new();

    private SceneObject? _currentSceneObject;

    public void SetValue(SceneObject value) => _currentSceneObject = value;

    public void DispatchSceneObject()
    {
        if (_currentSceneObject.Alive() is { } held)
            _sceneObjectInvoked.Raise(held);
    }
}
