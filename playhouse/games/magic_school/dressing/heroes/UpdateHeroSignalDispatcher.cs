namespace Playhouse.Games.Dressing;

/// <summary>Tells that the child picks its hero, for an event of its scene to call.</summary>
public sealed class UpdateHeroSignalDispatcher : Component
{
    internal HeroIdentifier _heroIdentifier = null!;

    public void Dispatch() => Signals.Get<UpdateHeroSignal>().Dispatch(_heroIdentifier.HeroName);
}
