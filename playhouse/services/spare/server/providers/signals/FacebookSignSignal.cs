namespace Playhouse.Services;

/// <summary>Asks to sign in with Facebook.</summary>
public sealed class FacebookSignSignal : ASignal;
