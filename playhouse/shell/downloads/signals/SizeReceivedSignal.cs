namespace Playhouse.Shell;

/// <summary>What all packs behind this key weigh, in MiB.</summary>
public sealed class SizeReceivedSignal : ASignal<string, float>;
