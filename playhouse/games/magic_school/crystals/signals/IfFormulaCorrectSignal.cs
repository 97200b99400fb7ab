namespace Playhouse.Games.MagicSchool;

/// <summary>The judgement.</summary>
public sealed class IfFormulaCorrectSignal : ASignal<bool>;
