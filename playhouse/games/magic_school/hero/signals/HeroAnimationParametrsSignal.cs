namespace Playhouse.Games.MagicSchool;

/// <summary>An element has come to the raccoon, or was let go.</summary>
public sealed class HeroAnimationParametrsSignal : ASignal<ScrollPanelelements, BaseElement>;
