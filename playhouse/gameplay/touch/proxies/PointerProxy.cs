namespace Playhouse.Gameplay;

/// <summary>Tells what a finger does to its object. All proxies on an object follow one finger at a time.</summary>
public abstract class PointerProxy : Component
{
    private FirstFinger _finger = null!;

    protected sealed override void OnWake() => _finger = Get<FirstFinger>() ?? SceneObject.Add<FirstFinger>();

    private protected void Tell(SceneEvent<Vector2> listeners, PointerEvent pointer) => Tell(listeners, pointer, pointer.Position);

    private protected void Tell(SceneEvent<Vector2> listeners, PointerEvent pointer, Vector2 position)
    {
        if (_finger.Accepts(pointer))
            listeners.Raise(position);
    }
}
