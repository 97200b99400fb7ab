namespace Playhouse.Games.MagicSchool;

/// <summary>The formula's three terms.</summary>
public sealed class TargetColorsAndAmountSignal : ASignal<TargetColors, TargetAmounts>;
