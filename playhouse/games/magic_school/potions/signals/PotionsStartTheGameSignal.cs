namespace Playhouse.Games.MagicSchool;

/// <summary>A potion was picked, and the room has been told which.</summary>
public sealed class PotionsStartTheGameSignal : ASignal;
