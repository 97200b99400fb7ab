namespace Playhouse.Gameplay;

/// <summary>
/// Chooses when the hand helps, and with what. A touch sends it away; it comes back soon for a child who is new to the step,
/// and only after a longer pause for one who knows it.
/// </summary>
public abstract class Hints<T> : Component where T : Component
{
    /// <summary>Seconds without a touch, for a child who knows the step.</summary>
    internal float _pause = 6;

    /// <summary>And for one who doesn't.</summary>
    internal float _newcomerPause = 2;

    private T? _shown;
    private float _idleTime;
    private bool _wasBusy;

    protected virtual bool KnowsStep => false;

    protected sealed override void OnFrame()
    {
        _idleTime = Touches.Count > 0 || _wasBusy ? 0 : _idleTime + Clock.FrameTime;
        _wasBusy = false;
        PointAt(_idleTime > (KnowsStep ? _pause : _newcomerPause) ? NextToTouch() : null);
    }

    protected sealed override void OnDisable()
    {
        _idleTime = 0;
        PointAt(null);
    }

    /// <summary>Asked in every frame of a pause. Null when there is nothing to do.</summary>
    protected abstract T? NextToTouch();

    protected abstract void Show(T thing);

    protected abstract void Hide();

    /// <summary>Counts as a touch.</summary>
    protected void NoteBusy() => _wasBusy = true;

    private void PointAt(T? next)
    {
        if (next == _shown)
            return;
        _shown = next;
        if (next == null)
            Hide();
        else
            Show(next);
    }
}
