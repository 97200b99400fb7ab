namespace Playhouse.Shell;

/// <summary>A game was tapped whose pack is not on this device.</summary>
public sealed class TryDownloadStartSignal : ASignal<DownloadableGame>;
