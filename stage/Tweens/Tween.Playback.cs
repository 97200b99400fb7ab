namespace Stage;

/// <content>How time passes for a tween: by itself, or led by its sequence.</content>
public abstract partial class Tween
{
    // 60 frames are one second, however the sums round.
    private const double Tolerance = 1e-4;

    // Keeps an endless tween without length from looping for ever within a frame.
    private const float ShortestPass = 0.001f;

    private double _time;
    private int _pass;

    // Counts ends and restarts, so that whoever called back notices that the tween is in another run.
    private int _run;
    private bool _hasBegun;
    private bool _knowsStart;
    private bool _goesOn;
    private bool _isKilled;
    private bool _isFinishing;
    private bool _isMuted;

    internal bool Matches(object targetOrId) =>
        ReferenceEquals(Target, targetOrId) || (targetOrId is string id && Settings.Id == id);

    internal void BecomePart()
    {
        IsPart = true;
        List = null;
    }

    internal void MoveToSteps()
    {
        if (Settings.IsInSteps)
            return;
        Settings.IsInSteps = true;
        if (List != null)
            _runner.Add(this);
    }

    internal void Advance(float gameSeconds, float realSeconds)
    {
        if (!CanGoOn() || IsPaused)
            return;
        var seconds = Settings.IsRealTime ? realSeconds : gameSeconds;
        if (seconds <= 0)
            return;
        _time += seconds;
        if (_time >= Settings.Delay - Tolerance)
            GoTo(_time - Settings.Delay);
    }

    /// <summary>Shows it as its sequence wants it.</summary>
    /// <param name="time">Counted from its place in the sequence.</param>
    internal void Follow(double time)
    {
        if (IsRunning && CanGoOn() && time >= Settings.Delay - Tolerance)
            GoTo(time - Settings.Delay);
    }

    /// <summary>Shows it as its sequence wants it, which runs backwards.</summary>
    internal void FollowBack(double time)
    {
        if (!_hasBegun || _isKilled || IsOrphan || time >= FullLength - Tolerance)
            return;
        IsRunning = true;
        if (time <= Settings.Delay)
            Rewind(goesOn: false);
        else
            GoTo(time - Settings.Delay);
    }

    /// <summary>Back to before its beginning.</summary>
    /// <param name="goesOn">It will begin from the values that it finds then and go the same way again.</param>
    internal void Rewind(bool goesOn)
    {
        _run++;
        if (!IsOrphan)
            Return(goesOn);
        _time = 0;
        _pass = 0;
        _hasBegun = false;
        _isFinishing = false;
        _goesOn = goesOn;
        IsRunning = !_isKilled;
    }

    /// <summary>A muted one calls nobody: its target is gone, or its sequence only jumps to another place.</summary>
    internal virtual void Mute(bool muted) => _isMuted = muted;

    internal void End()
    {
        if (!IsRunning)
            return;
        Stop();
        Raise(Killed, nameof(Killed));
    }

    internal override double Begin(HostClock clock) => _run;

    internal override bool IsOver(HostClock clock, double due) => IsOverAlready || _run != (int)due;

    /// <summary>Reads the values from which it starts.</summary>
    /// <param name="goesOn">The way stays that of the first start.</param>
    private protected abstract void ReadStart(bool goesOn);

    /// <summary>Moves the values to a share of their way.</summary>
    private protected abstract void Show(float share, int pass);

    /// <summary>Puts the start values back.</summary>
    private protected virtual void Return(bool goesOn)
    {
        if (_hasBegun && !goesOn)
            Show(0, 0);
    }

    private protected virtual void OnNextPass() { }

    /// <summary>Its sequence runs backwards into the pass before.</summary>
    private protected virtual void OnPassBefore() { }

    private protected virtual void OnEnd() { }

    /// <summary>Calls back; an error ends only this tween.</summary>
    private bool Raise(Action? callback, string name)
    {
        if (callback == null || _isMuted)
            return true;
        var run = _run;
        try
        {
            callback();
        }
        catch (Exception error)
        {
            Fail(name, error);
        }
        return run == _run;
    }

    private bool CanGoOn()
    {
        if (IsOrphan)
            Stop();
        else if (Settings.Cancelling.IsCancellationRequested)
            Kill();
        return IsRunning;
    }

    private void GoTo(double position)
    {
        try
        {
            Move(position);
        }
        catch (Exception error)
        {
            Fail("its movement", error);
        }
    }

    private void Move(double position)
    {
        if (!_hasBegun && !Start())
            return;
        var isEnd = position >= LoopsLength - Tolerance;
        var length = Settings.IsEndless ? Math.Max(Length, ShortestPass) : Length;
        var pass = isEnd ? Settings.Loops - 1 : (int)((position + Tolerance) / length);
        if (pass != _pass && !ChangePass(pass))
            return;
        ShowEased(isEnd ? 1 : (float)((position - pass * (double)length) / length));
        if (Raise(Updated, nameof(Updated)) && isEnd && Raise(Looped, nameof(Looped)))
            Complete();
    }

    private bool Start()
    {
        if (!_knowsStart || _goesOn)
            ReadStart(_knowsStart && _goesOn);
        _knowsStart = _hasBegun = true;
        _goesOn = false;
        return Raise(Started, nameof(Started));
    }

    private bool ChangePass(int pass)
    {
        while (_pass < pass)
        {
            ShowEased(1);
            if (!Raise(Looped, nameof(Looped)))
                return false;
            _pass++;
            OnNextPass();
        }
        while (_pass > pass)
        {
            ShowEased(0);
            _pass--;
            OnPassBefore();
        }
        return true;
    }

    private void ShowEased(float share)
    {
        if (Settings.Loop == Loop.BackAndForth && _pass % 2 == 1)
            share = 1 - share;
        Show(Settings.Eased(share), _pass);
    }

    private void Complete()
    {
        Stop();
        if (Raise(Done, nameof(Done)))
            Raise(Killed, nameof(Killed));
    }

    private void Stop()
    {
        if (!IsRunning)
            return;
        if (IsOrphan)
            Mute(true);
        IsRunning = false;
        _run++;
        OnEnd();
    }

    private void Fail(string callback, Exception error)
    {
        Host.Current.Log.Failed($"A tween of {Target ?? "nothing"}", callback, error);
        Kill();
    }
}
