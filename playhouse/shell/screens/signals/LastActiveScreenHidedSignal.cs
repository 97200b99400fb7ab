namespace Playhouse.Shell;

/// <summary>No screen is open any more.</summary>
public sealed class LastActiveScreenHidedSignal : ASignal;
