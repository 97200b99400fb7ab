namespace Playhouse.Games.Dressing;

/// <summary>For whatever ends a look.</summary>
public sealed class WatchingEyesDisableSignalDispatcher : Component
{
    public void Dispatch() => Signals.Get<WatchingEyesDisableSignal>().Dispatch();
}
