namespace Playhouse.Core;

/// <summary>The attribution service is ready, or has failed to be.</summary>
public sealed class AppsFlyerInitializedSignal : ASignal<bool>;
