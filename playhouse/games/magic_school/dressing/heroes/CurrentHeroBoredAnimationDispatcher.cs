namespace Playhouse.Games.Dressing;

/// <summary>Lets the hero that is being dressed get bored.</summary>
public sealed class CurrentHeroBoredAnimationDispatcher : Component
{
    public void Dispatch()
    {
        if (DressingEvents.instance?.Hero is { } hero)
            Signals.Get<SetHeroBoredSignal>().Dispatch(hero.Name);
    }
}
