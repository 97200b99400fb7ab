namespace Playhouse.Gameplay;

/// <summary>Redraws itself at most once a frame, however often that is asked for.</summary>
public abstract class StateComponent : ResettableComponent
{
    private bool _isInvalid;

    protected override void OnEnable() => UpdateState();

    protected override void OnFrame() => UpdateState();

    public void InvalidateState() => _isInvalid = true;

    /// <summary>Redraws at once, if a redraw was asked for.</summary>
    public virtual void UpdateState()
    {
        if (!_isInvalid || Disposed)
            return;
        _isInvalid = false;
        OnUpdateState();
    }

    /// <summary>Asks for a redraw if the value is another one.</summary>
    protected void Change<T>(ref T value, T changed)
    {
        if (Equals(value, changed))
            return;
        value = changed;
        InvalidateState();
    }

    /// <summary>Redraws at once, whether a redraw was asked for or not.</summary>
    public void Redraw()
    {
        InvalidateState();
        UpdateState();
    }

    protected override void OnExpose() => _isInvalid = false;

    protected virtual void OnUpdateState() { }
}
