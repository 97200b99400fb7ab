namespace Playhouse.Games.ColoringByTask;

/// <summary>Holds a new screen back until it is told that everything is there, or is destroyed.</summary>
internal sealed class LoadStatusTaskHolder : Component
{
    private bool _isLoaded;

    public void SetLoadStatus(bool isLoaded) => _isLoaded = isLoaded;

    public void AddTask() =>
        Bus.GetChannel<LoadChannel>().GetSignal<LoadChannel.AddTaskToWait>().Dispatch(WaitUntilLoaded());

    private async Task WaitUntilLoaded() => await Wait.Until(() => _isLoaded || IsGone);
}
