namespace Playhouse.Shell;

/// <summary>One screen less lies over the game.</summary>
public sealed class ActiveScreenCountDecrementedSignal : ASignal;
