namespace Playhouse.Shell;

/// <summary>Nothing is to be deleted after all.</summary>
public sealed class DeleteCancelSignal : ASignal;
