namespace Playhouse.Gameplay;

/// <summary>
/// Chooses when the hand helps, and with what. A touch sends it away; it comes back at once for a child who is new to the step,
/// and only after a pause for one who knows it.
/// </summary>
internal abstract class Hints<T> : Component where T : Component
{
    /// <summary>Seconds without a touch, on top of those that the hand waits by itself.</summary>
    internal float _pause = 4;

    private T? _shown;
    private float _idleTime;
    private bool _wasBusy;

    protected abstract bool KnowsStep { get; }

    protected sealed override void OnFrame()
    {
        _idleTime = Touches.Count > 0 || _wasBusy ? 0 : _idleTime + Clock.FrameTime;
        _wasBusy = false;
        var next = _idleTime > (KnowsStep ? _pause : 0) ? NextToTouch() : null;
        if (next == _shown)
            return;
        _shown = next;
        if (next == null)
            Hide();
        else
            Show(next);
    }

    /// <summary>Null when there is nothing to do.</summary>
    protected abstract T? NextToTouch();

    protected abstract void Show(T thing);

    protected abstract void Hide();

    /// <summary>Counts as a touch.</summary>
    protected void NoteBusy() => _wasBusy = true;
}
