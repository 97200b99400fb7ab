namespace Playhouse.Games.Dressing;

/// <summary>Tells that the hero was touched, for an event of its scene to call.</summary>
public sealed class SetHeroClickedSignalDispatcher : Component
{
    public void Dispatch() => Signals.Get<SetHeroClickedSignal>().Dispatch();
}
