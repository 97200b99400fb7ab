namespace Playhouse.Games.Dressing;

/// <summary>For whatever touches the hero.</summary>
public sealed class SetHeroClickedSignalDispatcher : Component
{
    public void Dispatch() => Signals.Get<SetHeroClickedSignal>().Dispatch();
}
