namespace Stage;

/// <summary>Ends when each of several waits has ended once, counted from when this one was made.</summary>
internal sealed class AllWait : Wait
{
    private readonly Wait[] _waits;
    private readonly List<(Wait Wait, double Due)> _unfinished;

    public AllWait(Wait[] waits)
    {
        _waits = waits;
        _unfinished = [.. waits.Select(w => (w, w.Begin(Host.Current.Clock)))];
    }

    internal override bool IsOver(HostClock clock, double due)
    {
        for (var i = _unfinished.Count - 1; i >= 0; i--)
            if (_unfinished[i].Wait.IsOver(clock, _unfinished[i].Due))
                _unfinished.RemoveAt(i);
        return _unfinished.Count == 0;
    }

    internal override void Settle()
    {
        foreach (var wait in _waits)
            wait.Settle();
    }
}
