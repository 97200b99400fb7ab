namespace Playhouse.Services;

/// <summary>Asks to sign in with Apple.</summary>
public sealed class AppleSingUpSignal : ASignal;
