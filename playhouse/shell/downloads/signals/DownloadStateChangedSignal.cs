namespace Playhouse.Shell;

/// <summary>The pack with this key is in another state now.</summary>
public sealed class DownloadStateChangedSignal : ASignal<string, GameState>;
