namespace Playhouse.Games.MagicSchool;

/// <summary>A potion was picked, and its formula is known.</summary>
public sealed class StartTheGameSignal : ASignal;
