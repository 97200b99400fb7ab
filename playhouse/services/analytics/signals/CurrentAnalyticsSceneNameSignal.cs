namespace Playhouse.Services;

/// <summary>The name by which analytics know the scene from now on.</summary>
public sealed class CurrentAnalyticsSceneNameSignal : ASignal<string>;
