namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon's answer to an element is over.</summary>
public sealed class HeroAnimationEndSignal : ASignal;
