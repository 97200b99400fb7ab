namespace Playhouse.Games.MagicSchool;

/// <summary>A wand fills the hall with balloons.</summary>
public sealed class MagicWandEnableBalloonsSignal : ASignal;
