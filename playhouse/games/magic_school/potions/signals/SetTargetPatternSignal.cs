namespace Playhouse.Games.MagicSchool;

/// <summary>The fruits that belong into the potion, and how many of them.</summary>
public sealed class SetTargetPatternSignal : ASignal<PatternType, int>;
