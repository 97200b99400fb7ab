namespace Playhouse.Shell;

/// <summary>Something is to be shared.</summary>
public sealed class ShareSignal : ASignal<ShareRequest>;
