namespace Playhouse.Games.MagicSchool;

/// <summary>A potion has come to its end, made or spoiled.</summary>
public sealed class StopTheGameSignal : ASignal;
