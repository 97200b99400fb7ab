namespace Playhouse.Core;

/// <summary>This service is ready; it comes with its own word about that.</summary>
public sealed class FirebaseInitializedSignal : ASignal<string>;
