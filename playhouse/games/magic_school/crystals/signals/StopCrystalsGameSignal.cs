namespace Playhouse.Games.MagicSchool;

/// <summary>The ending is over: the formula goes, and the board returns on which a potion is picked.</summary>
public sealed class StopCrystalsGameSignal : ASignal;
