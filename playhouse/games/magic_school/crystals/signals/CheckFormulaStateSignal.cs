namespace Playhouse.Games.MagicSchool;

/// <summary>A move has ended, or a round begins. Carries all crystals, for the next hint to be found among them.</summary>
public sealed class CheckFormulaStateSignal : ASignal<DragObject[]>;
