/*
 * Sends out the name of its hero, read from the identifier at each call.
 */
namespace Playhouse.Games.Dressing;

/// <summary>For whatever picks its hero.</summary>
public sealed class UpdateHeroSignalDispatcher : Component
{
    internal HeroIdentifier _heroIdentifier = null!;

    public void Dispatch() => Signals.Get<UpdateHeroSignal>().Dispatch(_heroIdentifier.HeroName);
}
