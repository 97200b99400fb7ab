namespace Playhouse.Games.Dressing;

/// <summary>This hero has waited long enough.</summary>
public sealed class SetHeroBoredSignal : ASignal<HeroName>;
