namespace Playhouse.Shell;

/// <summary>This is a good moment to ask for a rating, if one is due.</summary>
public sealed class RateShowSceneSignals : ASignal;
