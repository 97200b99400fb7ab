namespace Playhouse.Shell;

/// <summary>There is room for the pack, and it is on its way.</summary>
public sealed class DownloadStartedSignal : ASignal<DownloadableGame>;
