namespace Playhouse.Games.MagicSchool;

/// <summary>A wand fills the hall with bubbles.</summary>
public sealed class MagicWandEnableBubblesSignal : ASignal;
