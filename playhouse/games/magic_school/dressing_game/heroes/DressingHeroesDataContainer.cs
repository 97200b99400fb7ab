namespace Playhouse.Games.Dressing;

/// <summary>Knows what every hero wears, and which one is being dressed.</summary>
public sealed class DressingHeroesDataContainer : Component
{
    internal DressingHero? _hero;

    public DressingHero? Hero => _hero;

    public void TrySetDressingHero(DressingHero hero) => _hero = hero;
}
