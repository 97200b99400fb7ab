namespace Playhouse.Games.MagicSchool;

/// <summary>A wand fills the hall with a whirlwind.</summary>
public sealed class MagicWandEnableHurricaneSignal : ASignal;
