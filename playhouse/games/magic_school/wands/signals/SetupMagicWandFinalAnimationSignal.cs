namespace Playhouse.Games.MagicSchool;

/// <summary>Tells which wand is being earned.</summary>
public sealed class SetupMagicWandFinalAnimationSignal : ASignal<MagicWandType>;
