namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon takes on one of its magic colors.</summary>
public sealed class HeroChangeToRandomColorSignal : ASignal;
