namespace Playhouse.Games.MagicSchool;

/// <summary>A wand fills the hall with magic lines.</summary>
public sealed class MagicWandEnableMagicLinesSignal : ASignal;
