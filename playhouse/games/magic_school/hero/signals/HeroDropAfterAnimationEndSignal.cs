namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon, if it is let go now, comes down only when its answer is over.</summary>
public sealed class HeroDropAfterAnimationEndSignal : ASignal;
