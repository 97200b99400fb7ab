namespace Playhouse.Shell;

/// <summary>Lets a scene's events start the watch of <see cref="PlayerActivity"/>.</summary>
public sealed class EnablePlayerActivityTimerDispatcher : Component
{
    public void EnablePlayerActivityTimer() => Signals.Get<EnablePlayerActivityTimerSignal>().Dispatch();
}
