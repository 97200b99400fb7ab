namespace Playhouse.Services;

/// <summary>The store page of an app was opened.</summary>
public sealed class OpeningStoreSignal : ASignal<string>;
