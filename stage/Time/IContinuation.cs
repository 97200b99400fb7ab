namespace Stage;

/// <summary>Whoever goes on when a wait is over: a coroutine or a task.</summary>
internal interface IContinuation
{
    bool HasEnded { get; }

    void Resume();

    /// <summary>The wait itself failed, as a condition can.</summary>
    void Fail(Exception error);
}
