/*
 * Gets its pool from the spawner through SetValue, which runs at each spawn, and goes back there
 * on ResetToDefault.
 */
namespace Playhouse.Gameplay;

/// <summary>Lets an object that was spawned return to its pool.</summary>
public sealed class SpawnableObject : Component, ISpawnableObject<IPooler<SceneObject>>
{
    internal readonly SceneEvent _onInitialized = new();
    internal readonly SceneEvent _onResetedToDefault = new();

    private IPooler<SceneObject>? _pooler;

    public void SetValue(IPooler<SceneObject> value)
    {
        _pooler = value;
        _onInitialized.Raise();
    }

    public void ResetToDefault()
    {
        if (_pooler == null)
            throw new InvalidOperationException($"{this} has no pool to return to: let a spawner make its object");
        // The pool comes first: if it throws because the object isn't out, no listener hides the
        // object.
        _pooler.Return(SceneObject);
        _onResetedToDefault.Raise();
    }
}
