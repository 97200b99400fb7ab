namespace Playhouse.Games.Dressing;

/// <summary>Knows what every hero wears, and which one is being dressed.</summary>
public sealed class DressingHeroesDataContainer : Component
{
    internal DressingHeroData[] _data = [];
    internal DressingHero? _hero;

    public DressingHeroData[] Data => _data;

    /// <summary>The first one until the child picks another.</summary>
    public DressingHero? Hero => _hero;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<SaveHeroClothSetSignal>(), UpdateHeroData);

    public void TrySetDressingHero(DressingHero hero)
    {
        if (_hero?.Name != hero.Name)
            _hero = hero;
    }

    public void UpdateHeroData(HeroName heroName, HeroClothSet heroClothSet)
    {
        foreach (var hero in _data)
            if (hero.HeroName == heroName)
                hero.ClothSet = heroClothSet;
    }
}
