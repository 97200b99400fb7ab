namespace Playhouse.Shell;

/// <summary>Lends out copies of one template, and keeps those that come back for the next time.</summary>
public sealed class SimpleObjectPool : Component
{
    internal Template template = null!;

    private readonly Stack<SceneObject> inactiveInstances = new();

    /// <summary>Switched on, at the top of the scene.</summary>
    public SceneObject GetObject()
    {
        if (!inactiveInstances.TryPop(out var instance))
        {
            instance = template.Make();
            instance.Add(new PooledObject { pool = this });
        }
        instance.SetParent(null);
        instance.Active = true;
        return instance;
    }

    /// <summary>Destroys what isn't from this pool.</summary>
    public void ReturnObject(SceneObject instance)
    {
        if (instance.Get<PooledObject>()?.pool != this)
        {
            instance.Destroy();
            return;
        }
        if (inactiveInstances.Contains(instance))
            return;
        instance.SetParent(SceneObject);
        instance.Active = false;
        inactiveInstances.Push(instance);
    }
}
