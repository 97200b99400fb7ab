namespace Stage;

/// <summary>A coroutine: an iterator method that runs over many frames. Further ones, and tasks, can wait for its end.</summary>
public sealed class Coroutine : Wait, IContinuation
{
    private readonly IEnumerator<Wait> _steps;
    private bool _isInside;

    internal Coroutine(Component owner, IEnumerator<Wait> steps)
    {
        Owner = owner;
        _steps = steps;
    }

    /// <summary>True until its last step has run or it was stopped.</summary>
    public bool IsRunning { get; private set; } = true;

    internal Component Owner { get; }

    internal Type StepsType => _steps.GetType();

    /// <summary>The method that it runs, for messages. The compiler makes a class <c>&lt;Walk&gt;d__3</c> of a method Walk.</summary>
    private string MethodName => StepsType.Name.TrimStart('<').Split('>')[0];

    internal override bool IsOverAlready => !IsRunning;

    bool IContinuation.HasEnded => !IsRunning;

    /// <summary>Ends it where it waits; from inside, at its next wait.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        Owner.CoroutineList?.Remove(this);
        if (!_isInside)
            Close();
    }

    void IContinuation.Resume() => Resume();

    void IContinuation.Fail(Exception error)
    {
        Host.Current.Log.Failed(Owner, $"a wait of {MethodName}", error);
        Stop();
    }

    internal void Resume()
    {
        _isInside = true;
        try
        {
            if (_steps.MoveNext() && IsRunning)
            {
                Host.Current.Waits.Add(_steps.Current ?? NextFrame, this);
                return;
            }
        }
        catch (Exception error)
        {
            Host.Current.Log.Failed(Owner, MethodName, error);
        }
        finally
        {
            _isInside = false;
        }
        if (IsRunning)
            Stop();
        else
            Close();
    }

    /// <summary>Runs what stands in the method's finally blocks.</summary>
    private void Close()
    {
        try
        {
            _steps.Dispose();
        }
        catch (Exception error)
        {
            Host.Current.Log.Failed(Owner, $"the end of {MethodName}", error);
        }
    }

    internal override bool IsOver(HostClock clock, double due) => !IsRunning;
}
