namespace Playhouse.Services;

/// <summary>A promoted app was tapped.</summary>
public sealed class OpenAppStore : ASignal<AdContainer>;
