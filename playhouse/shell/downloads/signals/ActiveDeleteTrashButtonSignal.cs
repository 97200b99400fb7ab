namespace Playhouse.Shell;

/// <summary>The list of downloads begins to ask what should be deleted.</summary>
public sealed class ActiveDeleteTrashButtonSignal : ASignal;
