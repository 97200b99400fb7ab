/*
 * Links an await to the scheduler: OnCompleted stores the continuation and registers the wait, and
 * the scheduler later calls Resume or Fail. Both run the continuation, which comes back to
 * GetResult for the outcome.
 */
using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;

namespace Stage;

/// <summary>Lets a task await a <see cref="Wait"/>; it goes on in the frame's coroutine phase.</summary>
public sealed class WaitAwaiter(Wait wait) : INotifyCompletion, IContinuation
{
    private Action? _continuation;
    private Exception? _error;

    public bool IsCompleted => wait.IsOverAlready;

    /// <summary>
    /// The scheduler keeps the task until its wait is over or fails.
    /// </summary>
    bool IContinuation.HasEnded => false;

    public void GetResult()
    {
        // Rethrows the condition's error inside the task, with its first stack trace.
        if (_error != null)
            ExceptionDispatchInfo.Throw(_error);
        wait.Settle();
    }

    public void OnCompleted(Action continuation)
    {
        _continuation = continuation;
        Host.Current.Waits.Add(wait, this);
    }

    void IContinuation.Resume() => _continuation!();

    void IContinuation.Fail(Exception error)
    {
        _error = error;
        _continuation!();
    }
}
