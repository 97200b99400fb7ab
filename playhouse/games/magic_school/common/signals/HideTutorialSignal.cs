namespace Playhouse.Games.MagicSchool;

/// <summary>A hint is no longer needed.</summary>
public sealed class HideTutorialSignal : ASignal;
