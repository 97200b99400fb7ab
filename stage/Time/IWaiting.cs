namespace Stage;

/// <summary>Whoever goes on when a wait is over: a routine or a task.</summary>
internal interface IWaiting
{
    bool HasEnded { get; }

    void GoOn();

    /// <summary>The wait itself failed, as a condition can.</summary>
    void Fail(Exception error);
}
