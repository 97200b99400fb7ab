namespace Playhouse.Gameplay;

/// <summary>A scene has one of its kind, which the others reach by <see cref="instance"/> once it has published itself.</summary>
public abstract class SoleComponent<T> : Component where T : SoleComponent<T>
{
    private static readonly PerRun<T?> _instance = new();

    /// <summary>Null in a scene without one.</summary>
    public static T? instance => _instance.Value.Alive();

    protected void Publish() => _instance.Value = (T)this;

    protected void PublishIfFirst() => _instance.Value = instance ?? (T)this;

    /// <summary>Publishes it, and its object outlives all scenes. If there is one already, this object goes at once.</summary>
    /// <returns>False if it goes.</returns>
    protected bool PublishForever()
    {
        if (instance != null)
        {
            SceneObject.DestroyNow();
            return false;
        }
        Publish();
        SceneObject.MakePermanent();
        return true;
    }
}
