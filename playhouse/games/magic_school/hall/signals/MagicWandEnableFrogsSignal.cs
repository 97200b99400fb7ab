namespace Playhouse.Games.MagicSchool;

/// <summary>A wand fills the hall with frogs.</summary>
public sealed class MagicWandEnableFrogsSignal : ASignal;
