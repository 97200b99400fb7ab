namespace Playhouse.Services;

/// <summary>Asks to sign out of Facebook.</summary>
public sealed class FacebookSignOutSignal : ASignal;
