namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon has turned black with soot, and its clothes follow.</summary>
public sealed class HeroChangeToBlackColorSignal : ASignal;
