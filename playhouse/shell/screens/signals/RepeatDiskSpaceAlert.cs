namespace Playhouse.Shell;

/// <summary>A grown-up has made room on the disk, and asks for another try.</summary>
public sealed class RepeatDiskSpaceAlert : ASignal;
