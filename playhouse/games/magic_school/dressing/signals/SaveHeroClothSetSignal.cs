namespace Playhouse.Games.Dressing;

/// <summary>This is what a hero wears from now on: later changes are made to the same set.</summary>
public sealed class SaveHeroClothSetSignal : ASignal<HeroName, HeroClothSet>;
