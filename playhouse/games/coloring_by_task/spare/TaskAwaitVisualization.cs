using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Shows that something loads while a screen that stands already finishes its tasks.</summary>
internal sealed class TaskAwaitVisualization : Component
{
    /// <summary>Permits meanwhile. Sharing it with a <see cref="LoadContentScene"/>, one refuses while the other is busy.</summary>
    internal DefaultFilter _isLoading = new() { _permissionState = false };
    internal ITaskWaiter _taskWaiter = null!;
    internal readonly SceneEvent _beginLoading = new();
    internal readonly SceneEvent _completeLoading = new();

    protected override void OnEnable() =>
        Bus.GetChannel<LoadChannel>().GetSignal<LoadChannel.AssetsLoadWaitSignal>().AddListener(WaitTasks);

    protected override void OnDisable() =>
        Bus.GetChannel<LoadChannel>().GetSignal<LoadChannel.AssetsLoadWaitSignal>().RemoveListener(WaitTasks);

    public void WaitTasks()
    {
        if (_isLoading.IsPermitted())
            Log.Warn("[LoadContentScene] Loading is in progress!");
        else
            Visualize().Forget();
    }

    private async Task Visualize()
    {
        _isLoading.SetState(true);
        _beginLoading.Raise();
        try
        {
            await _taskWaiter.WaitCompletion();
            if (!IsGone)
                _completeLoading.Raise();
        }
        finally
        {
            _isLoading.SetState(false);
        }
    }
}
