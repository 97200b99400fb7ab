namespace Playhouse.Games.MagicSchool;

/// <summary>The child has seen its wand and wants another one.</summary>
public sealed class StopMagicWandFinalAnimationSignal : ASignal;
