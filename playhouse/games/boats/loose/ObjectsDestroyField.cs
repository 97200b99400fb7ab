namespace Playhouse.Games.Boats;

/// <summary>The end of the sea for loose things: those that come here are gone.</summary>
public sealed class ObjectsDestroyField : Component, ITriggerEnter, ITriggerExit
{
    /// <summary>Whether things go as they come in or as they leave. What leaves goes only if it has ever been free.</summary>
    internal DestroyEvent _event;

    public void OnTriggerEnter(Collider other)
    {
        if (_event == DestroyEvent.OnEnter && other.Alive()?.Get<ObjectDrag>() is { } thing)
            Destroy(thing);
    }

    public void OnTriggerExit(Collider other)
    {
        if (_event == DestroyEvent.OnExit && other.Alive()?.Get<ObjectDrag>() is { willDestroy: true } thing)
            Destroy(thing);
    }

    private static void Destroy(ObjectDrag thing)
    {
        thing.isDestroyed = true;
        thing.SceneObject.Destroy();
    }
}
