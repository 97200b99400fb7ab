namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon takes on one of its magic colours.</summary>
public sealed class HeroChangeToRandomColorSignal : ASignal;
