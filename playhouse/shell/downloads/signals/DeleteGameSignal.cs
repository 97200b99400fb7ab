namespace Playhouse.Shell;

/// <summary>Some pack was deleted: whoever shows one looks at its state anew.</summary>
public sealed class DeleteGameSignal : ASignal;
