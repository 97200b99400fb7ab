namespace Playhouse.Shell;

/// <summary>The download of a book was cancelled.</summary>
public sealed class ResetGameDownloadSignal : ASignal;
