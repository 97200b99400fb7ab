namespace Playhouse.Shell;

/// <summary>One more screen lies over the game.</summary>
public sealed class ActiveScreenCountIncrementedSignal : ASignal;
