namespace Playhouse.Shell;

/// <summary>A gate was left without an answer.</summary>
public sealed class ParentGateCloseSignal : ASignal;
