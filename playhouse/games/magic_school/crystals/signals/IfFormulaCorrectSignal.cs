namespace Playhouse.Games.MagicSchool;

/// <summary>The plate was judged: true if it holds what the formula asks for, and nothing else.</summary>
public sealed class IfFormulaCorrectSignal : ASignal<bool>;
