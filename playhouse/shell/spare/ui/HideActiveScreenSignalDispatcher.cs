namespace Playhouse.Shell;

/// <summary>Lets a scene hide the screen on top, and hear when anybody does.</summary>
public sealed class HideActiveScreenSignalDispatcher : Component
{
    internal SceneEvent SignalToSceneEvent = new();

    protected override void OnStart() => ListenUntilDestroyed(Signals.Get<HideActiveScreenSignal>(), TellScene);

    public void Dispatch() => Signals.Get<HideActiveScreenSignal>().Dispatch();

    private void TellScene() => SignalToSceneEvent.Raise();
}
