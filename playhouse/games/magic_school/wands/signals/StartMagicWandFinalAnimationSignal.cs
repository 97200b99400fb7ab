namespace Playhouse.Games.MagicSchool;

/// <summary>The wand is earned and shows itself.</summary>
public sealed class StartMagicWandFinalAnimationSignal : ASignal;
