namespace Playhouse.Games.MagicSchool;

/// <summary>How many crystals the terms of a formula ask for.</summary>
public readonly record struct TargetAmounts(int targetAmount1, int targetAmount2, int targetAmount3);
