namespace Playhouse.Services;

/// <summary>Asks to sign out of Google.</summary>
public sealed class GoogleSignOutSignal : ASignal;
