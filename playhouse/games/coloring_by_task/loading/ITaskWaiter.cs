namespace Playhouse.Games.ColoringByTask;

/// <summary>Waits for whatever a new screen still has to do before it is shown.</summary>
internal interface ITaskWaiter
{
    Task WaitCompletion();
}
