namespace Playhouse.Games.MagicSchool;

/// <summary>The child is done: what lies on the plate is judged.</summary>
public sealed class CheckFormulaSignal : ASignal;
