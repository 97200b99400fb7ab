namespace Playhouse.Games.Dressing;

/// <summary>What a hero wears, for as long as the game is open.</summary>
public sealed class DressingHeroData
{
    internal HeroName _heroName;
    internal HeroClothSet _clothSet = new();

    public HeroName HeroName => _heroName;

    public HeroClothSet ClothSet { get => _clothSet; set => _clothSet = value; }
}
