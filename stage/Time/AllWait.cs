namespace Stage;

/// <summary>Ends when each of several waits has ended, counted from when this one was made.</summary>
internal sealed class AllWait : Wait
{
    private readonly Wait[] _waits;
    private readonly double[] _dues;

    public AllWait(Wait[] waits)
    {
        _waits = waits;
        _dues = [.. waits.Select(w => w.Begin(Host.Current.Clock))];
    }

    internal override bool IsOver(HostClock clock, double due)
    {
        for (var i = 0; i < _waits.Length; i++)
            if (!_waits[i].IsOver(clock, _dues[i]))
                return false;
        return true;
    }

    internal override void Finish()
    {
        foreach (var wait in _waits)
            wait.Finish();
    }
}
