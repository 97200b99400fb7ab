namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon looks as ever again.</summary>
public sealed class HeroChangeToDefaultColorSignal : ASignal;
