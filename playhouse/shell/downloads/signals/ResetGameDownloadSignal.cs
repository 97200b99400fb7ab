namespace Playhouse.Shell;

/// <summary>The download of a book was canceled.</summary>
public sealed class ResetGameDownloadSignal : ASignal;
