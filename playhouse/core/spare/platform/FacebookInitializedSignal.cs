namespace Playhouse.Core;

/// <summary>Signing in with this service is possible from now on.</summary>
public sealed class FacebookInitializedSignal : ASignal;
