namespace Playhouse.Games.Vehicles;

/// <summary>Keeps things with bodies out of sight, and hands out the one that has waited longest.</summary>
public abstract class PhysicsObjectPool : Component
{
    internal SceneObject[] poolObjects = [];

    private readonly Queue<SceneObject> _poolObjectsQueue = [];

    public int objectsCount => _poolObjectsQueue.Count;

    protected sealed override void OnWake() => ResetPool();

    /// <summary>Takes back those that were handed out, too. The first that can't be parked ends it.</summary>
    public void ResetPool()
    {
        _poolObjectsQueue.Clear();
        foreach (var thing in poolObjects)
        {
            thing.SetParent(SceneObject);
            thing.Transform.LocalPosition = Vector3.Zero;
            thing.Active = false;
            if (!Park(thing))
                return;
            _poolObjectsQueue.Enqueue(thing);
        }
    }

    /// <summary>Hands out a thing. Call it only while <see cref="objectsCount"/> isn't 0.</summary>
    public SceneObject Pop()
    {
        var thing = _poolObjectsQueue.Dequeue();
        thing.SetParent(null);
        thing.Active = true;
        return thing;
    }

    /// <summary>Readies its body. False when it has none.</summary>
    protected abstract bool Park(SceneObject thing);
}
