namespace Playhouse.Games.Dressing;

/// <summary>Lets all heroes look ahead again, for an event of its scene to call.</summary>
public sealed class WatchingEyesDisableSignalDispatcher : Component
{
    public void Dispatch() => Signals.Get<WatchingEyesDisableSignal>().Dispatch();
}
