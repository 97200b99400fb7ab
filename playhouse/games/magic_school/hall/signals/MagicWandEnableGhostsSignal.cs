namespace Playhouse.Games.MagicSchool;

/// <summary>A wand fills the hall with ghosts.</summary>
public sealed class MagicWandEnableGhostsSignal : ASignal;
