namespace Playhouse.Gameplay;

/// <summary>A component that pools use again: ready once it wakes or is handed out, emptied when it is given back or destroyed.</summary>
public abstract class ResettableComponent : Component, IResettable
{
    /// <summary>True while it isn't in use.</summary>
    public bool Disposed { get; private set; } = true;

    protected override void OnWake() => Expose();

    protected override void OnDestroy() => Dispose();

    public void Expose()
    {
        if (!Disposed)
            return;
        Disposed = false;
        OnExpose();
    }

    public void Dispose()
    {
        if (Disposed)
            return;
        Disposed = true;
        OnDispose();
    }

    protected virtual void OnExpose() { }

    protected virtual void OnDispose() { }
}
