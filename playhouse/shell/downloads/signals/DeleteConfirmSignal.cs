namespace Playhouse.Shell;

/// <summary>What is chosen in the list of downloads is to be deleted.</summary>
public sealed class DeleteConfirmSignal : ASignal;
