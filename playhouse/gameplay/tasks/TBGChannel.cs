namespace Playhouse.Gameplay;

/// <summary>
/// Tells of every step of every task queue. Who must know which queue it was listens to the events of its <see cref="TaskHandler"/>.
/// </summary>
public sealed class TBGChannel : BaseChannel
{
    /// <summary>The first task begins.</summary>
    public sealed class TaskActionInitialized : ASignal<BaseGameplayData>;

    public sealed class TaskActionDone : ASignal<ITaskPurposeData>;

    public sealed class TaskActionFail : ASignal<ITaskPurposeData>;

    /// <summary>A task ended, and the next one has begun, to which the data belongs.</summary>
    public sealed class TaskActionCompleted : ASignal<BaseGameplayData>;

    /// <summary>The last task ended.</summary>
    public sealed class TaskActionQueueCompleted : ASignal;
}
