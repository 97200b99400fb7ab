namespace Playhouse.Gameplay;

/// <summary>Passes on how the child does in whichever of a game's rooms is being played.</summary>
public sealed class GlobalTaskHandler : Component
{
    internal readonly SceneEvent _initialized = new();

    /// <summary>Without one the tasks may always begin.</summary>
    internal IFilterBehaviour? _taskObtainCondition;
    internal readonly SceneEvent<ITaskPurposeData> _actionDone = new();
    internal readonly SceneEvent<ITaskPurposeData> _actionFail = new();

    private TaskHandler? _currentLocalGameplay;

    /// <summary>It hears nothing more until the next <see cref="SetLocalGameplay"/>.</summary>
    protected override void OnDisable() => StopForwarding();

    public void SetLocalGameplay(TaskHandler localGameplay)
    {
        StopForwarding();
        _currentLocalGameplay = localGameplay;
        localGameplay.ActionDone += _actionDone.Raise;
        localGameplay.ActionFail += _actionFail.Raise;
    }

    public void BeginTask()
    {
        if (!_taskObtainCondition.Permits() || _currentLocalGameplay.Alive() is not { } localGameplay)
            return;
        localGameplay.Initialize();
        _initialized.Raise();
    }

    private void StopForwarding()
    {
        if (_currentLocalGameplay == null)
            return;
        _currentLocalGameplay.ActionDone -= _actionDone.Raise;
        _currentLocalGameplay.ActionFail -= _actionFail.Raise;
    }
}
