namespace Playhouse.Shell;

/// <summary>Somebody wants to know what a game weighs: the label of its packs.</summary>
public sealed class SizeGetSignal : ASignal<string?>;
