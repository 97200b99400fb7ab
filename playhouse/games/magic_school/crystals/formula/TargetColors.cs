namespace Playhouse.Games.MagicSchool;

/// <summary>Which crystals the terms of a formula ask for.</summary>
public readonly record struct TargetColors(DropObjectColor targetColor1, DropObjectColor targetColor2, DropObjectColor targetColor3);
