namespace Playhouse.Games.MagicSchool;

/// <summary>A potion was picked, and all know which.</summary>
public sealed class PotionsStartTheGameSignal : ASignal;
