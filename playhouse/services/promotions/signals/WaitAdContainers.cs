namespace Playhouse.Services;

/// <summary>All that is promoted under a key is ready to be shown.</summary>
public sealed class WaitAdContainers : ASignal<string, List<AdContainer>>;
