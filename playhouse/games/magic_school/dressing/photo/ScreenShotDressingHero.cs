namespace Playhouse.Games.Dressing;

/// <summary>A hero's copy for the photo. Each time it is dressed as the hero is at that moment.</summary>
public sealed class ScreenShotDressingHero : Component
{
    internal HeroIdentifier _heroIdentifier = null!;
    internal ClothesContainer _clothesContainer = null!;
    internal CostumeRendererContainer _costumeRendererContainer = new();

    /// <summary>What shows where nothing is put on.</summary>
    internal HeroClothSet _defaultClothes = new();

    private HeroClothSet? _currentClothes;

    public void ApplyClothes()
    {
        SetCurrentClothSet(DressingEvents.instance!.HeroesDataContainer.Data);
        if (_currentClothes == null)
            return;
        foreach (var type in HeroClothSet.Kinds)
        {
            var worn = _currentClothes.GetCloth(type)!.name;
            ApplyCloth(worn, [_defaultClothes.GetCloth(type)!, .. _clothesContainer.GetClothesByType(type)]);
        }
    }

    /// <summary>A hero of whom the data doesn't know keeps what it wears.</summary>
    public void SetCurrentClothSet(DressingHeroData[] data) =>
        _currentClothes = Array.Find(data, hero => _heroIdentifier.IsSelectedHero(hero.HeroName))?.ClothSet ?? _currentClothes;

    /// <summary>Of these clothes, which are all of one kind, it wears only this one.</summary>
    public void ApplyCloth(ClothName clothName, HeroCloth[] clothes)
    {
        foreach (var cloth in clothes)
            cloth.ToggleComponents(false);
        var worn = Array.Find(clothes, cloth => cloth.name == clothName);
        worn?.ToggleComponents(true);
        (worn as BodyCostume)?.ApplyColorsTo(_costumeRendererContainer);
    }
}
