namespace Playhouse.Shell;

/// <summary>How much of the pack with this key is there, 0 to 1.</summary>
public sealed class UpdateDownloadSignal : ASignal<string, float>;
