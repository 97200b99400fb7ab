namespace Playhouse.Services;

/// <summary>Asks to sign out.</summary>
public sealed class KelvoLogoutSignal : ASignal;
