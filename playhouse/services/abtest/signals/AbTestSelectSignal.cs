namespace Playhouse.Services;

/// <summary>The device got a variant: the test's name, and the variant with its platform.</summary>
public sealed class AbTestSelectSignal : ASignal<string, string>;
