namespace Playhouse.Games.MagicSchool;

/// <summary>Whoever carries the raccoon lets go of it.</summary>
public sealed class HeroResetDragSignal : ASignal;
