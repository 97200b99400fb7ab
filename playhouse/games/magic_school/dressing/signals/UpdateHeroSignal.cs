namespace Playhouse.Games.Dressing;

/// <summary>The child picks this hero.</summary>
public sealed class UpdateHeroSignal : ASignal<HeroName>;
