namespace Playhouse.Services;

/// <summary>A view asks for what is promoted under its key.</summary>
public sealed class TryGetAdContainers : ASignal<string>;
