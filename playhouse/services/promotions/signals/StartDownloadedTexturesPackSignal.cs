namespace Playhouse.Services;

/// <summary>An app that is promoted under a key needs its pictures.</summary>
public sealed class StartDownloadedTexturesPackSignal : ASignal<string, AdContainer>;
