namespace Playhouse.Gameplay;

/// <summary>
/// Plays the reactions to what the child does, and tells the scene of a finished task only when all are over. The next
/// task listens already meanwhile.
/// </summary>
public abstract class BaseTaskVisualizationHandler : Component
{
    internal ITaskActionVisualizerProvider _taskActionVisualizerProvider = null!;

    /// <summary>The first task begins.</summary>
    internal readonly SceneEvent<BaseGameplayData> _initialized = new();

    /// <summary>Raised before the reaction to a right answer.</summary>
    internal readonly SceneEvent _onActionVisualizationStart = new();

    /// <summary>
    /// After the reaction to a right answer, however it ended, but not once a queue has begun anew. So what was switched off for
    /// the reaction has to be switched on with <see cref="_initialized"/> too.
    /// </summary>
    internal readonly SceneEvent _actionDone = new();

    /// <summary>Raised before the reaction to a wrong answer.</summary>
    internal readonly SceneEvent _actionFail = new();

    /// <summary>A task ended, and the next one has begun, to which the data belongs.</summary>
    internal readonly SceneEvent<BaseGameplayData> _taskCompleted = new();
    internal readonly SceneEvent _taskQueueCompleted = new();

    private Task _currentProcess = Task.CompletedTask;
    private CancellationTokenSource _cancelTokenSource = new();

    // Counts the queues, so that what still waits from before a restart is dropped.
    private int _queue;

    protected override void OnDestroy() => KillCurrentProcess();

    public void Initialize(BaseGameplayData data)
    {
        _queue++;
        _initialized.Raise(data);
    }

    public void TaskDone(ITaskPurposeData data) => AddProcess(Done(data));

    public void TaskFail(ITaskPurposeData data) => AddProcess(Fail(data));

    public void TaskCompleted(BaseGameplayData data) => AfterReaction(() => _taskCompleted.Raise(data)).Forget();

    public void TaskQueueCompleted() => AfterReaction(_taskQueueCompleted.Raise).Forget();

    /// <summary>Cuts the latest reaction short.</summary>
    public void KillCurrentProcess()
    {
        _cancelTokenSource.Cancel();
        _currentProcess = Task.CompletedTask;
    }

    /// <summary>Several fingers can answer at once, and none of their answers is to be taken away in the middle of its reaction.</summary>
    private void AddProcess(Task reaction) =>
        _currentProcess = _currentProcess.IsCompleted ? reaction : Task.WhenAll(_currentProcess, reaction);

    private async Task Done(ITaskPurposeData data)
    {
        var queue = _queue;
        if (await React(data, _onActionVisualizationStart, static (answers, token) => answers.Correct(token)) && IsStillIn(queue))
            _actionDone.Raise();
    }

    private Task Fail(ITaskPurposeData data) => React(data, _actionFail, static (answers, token) => answers.Wrong(token));

    /// <summary>An error ends only the reaction: the game goes on.</summary>
    /// <returns>False when there is nothing to show.</returns>
    private async Task<bool> React(ITaskPurposeData data, SceneEvent begun, Func<TaskActionCollection, CancellationToken, Task> play)
    {
        try
        {
            if (_taskActionVisualizerProvider.GetActionVisualizers(data) is not { } answers)
                return false;
            _cancelTokenSource = new CancellationTokenSource();
            var token = _cancelTokenSource.Token;
            begun.Raise();
            await play(answers, token);
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            Log.Error($"{this}: a reaction failed: {error.Message}", error);
        }
        return true;
    }

    private async Task AfterReaction(Action announce)
    {
        var queue = _queue;
        await _currentProcess;
        if (IsStillIn(queue))
            announce();
    }

    private bool IsStillIn(int queue) => queue == _queue && !IsGone;
}
