namespace Playhouse.Gameplay;

/// <summary>
/// Chooses when the hand helps, and with what. A touch sends it away; it comes back soon for a child who is new to the step,
/// and only after a longer pause for one who knows it. For one who keeps trying in vain it comes between the touches, and stays.
/// </summary>
public abstract class Hints<T> : ProgressReporter where T : Component
{
    /// <summary>Seconds without a touch, for a child who knows the step.</summary>
    internal float _pause = 6;

    /// <summary>Seconds without a touch, for a child who doesn't know the step yet.</summary>
    internal float _newcomerPause = 2;

    /// <summary>After so many misses in a row the hand helps, though the child goes on touching.</summary>
    internal int _missesBeforeHelp = MissCounter.Many;

    /// <summary>Seconds after which the hand goes away by itself, for another pause.</summary>
    internal float _maxDuration = float.PositiveInfinity;

    /// <summary>Seconds from the last of these misses, in which the game answers it.</summary>
    private const float HelpDelay = 1.5f;

    private readonly MissCounter _misses = new();
    private float _idleTime;
    private float _shownTime;
    private bool _wasBusy;

    /// <summary>What the hand helps with now. Null while it is away.</summary>
    protected T? Shown { get; private set; }

    protected virtual bool KnowsStep => false;

    /// <summary>Whether a touch counts as a miss by itself when nothing is reported meanwhile.</summary>
    protected virtual bool CountsTouches => true;

    /// <summary>
    /// Whether the finger does something by itself now, as to paint, to steer or to play with a toy: a long pull is no miss then. Rows and
    /// wheels that it scrolls are known already.
    /// </summary>
    protected virtual bool IsFingerAtWork => false;

    protected virtual bool IsChildAtRest => Touches.AreAtRest;

    /// <summary>Whether the child has tried in vain so often that the hand comes between the touches.</summary>
    protected bool NeedsHelp => _misses.Count >= _missesBeforeHelp;

    /// <summary>The child has rested for so long that the hand may come.</summary>
    protected bool IsPauseOver => _idleTime > Pause;

    /// <summary>
    /// Seconds without a touch before the hand comes. 0 while it is there, so that it stays though the child may know the step by now.
    /// </summary>
    private float Pause => Shown != null ? 0 : NeedsHelp ? HelpDelay : KnowsStep ? _pause : _newcomerPause;

    protected sealed override void OnFrame()
    {
        if (CountsTouches)
        {
            if (IsFingerAtWork)
                _misses.ExcusePull();
            _misses.Advance();
        }
        var isTouched = !IsChildAtRest && !NeedsHelp;
        _idleTime = isTouched || _wasBusy || _shownTime >= _maxDuration ? 0 : _idleTime + Clock.FrameTime;
        _wasBusy = false;
        _shownTime = Shown != null ? _shownTime + Clock.FrameTime : 0;
        PointAt(IsPauseOver ? NextTarget() : null);
    }

    protected sealed override void OnDisable()
    {
        ReportSuccess();
        PointAt(null);
    }

    /// <inheritdoc cref="MissCounter.ExcuseTouch"/>
    public void ExcuseTouch() => _misses.ExcuseTouch();

    /// <summary>Asked in every frame of a pause. Null when there is nothing to do.</summary>
    protected abstract T? NextTarget();

    protected abstract void Show(T thing);

    protected abstract void Hide();

    /// <summary>Restarts the pause, as a touch does.</summary>
    protected void ReportActivity() => _wasBusy = true;

    /// <summary>Counts a miss. After several in a row the hand helps, until <see cref="ReportSuccess"/>.</summary>
    protected void ReportMiss()
    {
        _misses.ReportMiss();
        if (_misses.Count == _missesBeforeHelp)
            _idleTime = 0;
    }

    /// <summary>As after many misses: the hand helps, and stays whatever the child touches, until <see cref="ReportSuccess"/>.</summary>
    protected void CallForHelp()
    {
        while (!NeedsHelp)
            ReportMiss();
    }

    /// <summary>Something went on. If the hand is there, it shows the next step at once; otherwise that waits for a whole pause.</summary>
    protected void ReportSuccess()
    {
        _misses.ReportSuccess();
        _idleTime = 0;
        ProgressTime = Clock.Time;
    }

    private void PointAt(T? next)
    {
        if (next == Shown)
            return;
        // What it showed is done, or it goes for a touch that may do it.
        if (Shown != null)
            _misses.Forget();
        Shown = next;
        if (next == null)
            Hide();
        else
            Show(next);
    }
}
