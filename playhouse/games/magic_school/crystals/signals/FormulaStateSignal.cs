namespace Playhouse.Games.MagicSchool;

/// <summary>What is to be done next, as one of the numbers in <see cref="CrystalsFormula"/>, and with which crystal.</summary>
public sealed class FormulaStateSignal : ASignal<int, DragObject?>;
