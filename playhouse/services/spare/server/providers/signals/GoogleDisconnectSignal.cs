namespace Playhouse.Services;

/// <summary>Asks to take this app off the user's Google account.</summary>
public sealed class GoogleDisconnectSignal : ASignal;
