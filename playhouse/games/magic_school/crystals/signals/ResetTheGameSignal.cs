namespace Playhouse.Games.MagicSchool;

/// <summary>All crystals go back to their chest, and the plate is empty.</summary>
public sealed class ResetTheGameSignal : ASignal;
