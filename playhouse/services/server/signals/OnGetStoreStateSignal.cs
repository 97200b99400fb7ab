namespace Playhouse.Services;

/// <summary>The store state was asked for. Carries null when none came.</summary>
public sealed class OnGetStoreStateSignal : ASignal<StoreData?>;
