namespace Playhouse.Shell;

/// <summary>The pack is on this device now.</summary>
public sealed class DownloadSucceededSignal : ASignal<DownloadableGame>;
