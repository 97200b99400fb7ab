namespace Playhouse.Shell;

/// <summary>The alert about a full disk was closed.</summary>
public sealed class CloseDiskSpaceAlert : ASignal;
