namespace Stage;

/// <summary>
/// A movement of values over time. It belongs to its maker for good: once ended it can be restarted, and it is never used
/// for anything else. Coroutines and tasks can wait for its end, however it ends.
/// </summary>
public abstract partial class Tween : Wait
{
    private readonly TweenRunner _runner = Host.Current.Tweens;
    private readonly IDestroyable? _destroyable;

    private protected Tween(object? target, float length)
    {
        Target = target;
        _destroyable = target as IDestroyable;
        Length = length > 0 ? length : 0;
        _runner.Add(this);
    }

    /// <summary>What it moves; it ends silently when this is destroyed.</summary>
    public object? Target { get; }

    /// <summary>Seconds of one pass, without delay.</summary>
    public float Length { get; private protected set; }

    /// <summary>True until it ended, also while it is delayed or paused.</summary>
    public bool IsRunning { get; private set; } = true;

    public bool IsPaused { get; private set; }

    /// <summary>Called when it begins to move, after its delay.</summary>
    public Action? Started { get; set; }

    /// <summary>Called at the end of every loop, the last one included.</summary>
    public Action? Looped { get; set; }

    /// <summary>Called whenever it has moved the values.</summary>
    public Action? Updated { get; set; }

    /// <summary>Called once, after the last loop; not when it is killed.</summary>
    public Action? Done { get; set; }

    /// <summary>Called when it ended, by itself or by a kill; not when its target was destroyed.</summary>
    public Action? Killed { get; set; }

    internal TweenSettings Settings = new();

    /// <summary>The list that advances it; a sequence advances its parts itself.</summary>
    internal TweenList? List { get; set; }

    internal bool IsPart { get; private set; }

    /// <summary>Seconds of all that it does, delay and loops included.</summary>
    internal double FullLength => Settings.Delay + LoopsLength;

    internal override bool IsOverAlready => !IsRunning || Settings.Cancelling.IsCancellationRequested;

    private protected int Run => _run;

    private double LoopsLength => Settings.IsEndless ? double.PositiveInfinity : (double)Length * Settings.Loops;

    /// <summary>Null when it moves nothing that can be destroyed.</summary>
    internal virtual bool? HasLostTarget => _destroyable?.IsGone;

    // A sequence whose targets are all gone still plays to its end, for its callbacks; an endless one would never stop.
    private bool IsOrphan =>
        Settings.Owner is { IsGone: true } || (HasLostTarget == true && (_destroyable != null || Settings.IsEndless));

    /// <summary>Ends it where it is.</summary>
    public void Kill()
    {
        _isKilled = true;
        End();
    }

    /// <summary>Takes it to its end with all callbacks. An endless one has no end and is killed.</summary>
    public void Finish()
    {
        // A callback on the way may ask for it again.
        if (_isFinishing || !IsRunning || !CanGoOn())
            return;
        if (Settings.IsEndless)
        {
            Kill();
            return;
        }
        _isFinishing = true;
        GoTo(LoopsLength);
        _isFinishing = false;
    }

    public void Pause() => IsPaused = true;

    public void Resume() => IsPaused = false;

    /// <summary>Puts the values of its first start back and runs again, delay included; also after its end.</summary>
    public void Restart()
    {
        if (IsPart)
            Log.Warn("A part of a sequence runs with it: restart the sequence instead");
        if (IsPart || IsOrphan)
            return;
        _isKilled = false;
        IsPaused = false;
        Rewind(goesOn: false);
        if (List == null)
            _runner.Add(this);
    }
}
