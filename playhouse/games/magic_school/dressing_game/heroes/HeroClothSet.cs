namespace Playhouse.Games.Dressing;

/// <summary>What a hero wears.</summary>
public sealed class HeroClothSet;
