namespace Playhouse.Games.MagicSchool;

/// <summary>A wand fills the hall with butterflies.</summary>
public sealed class MagicWandEnableButterfliesSignal : ASignal;
