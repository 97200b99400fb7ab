namespace Playhouse.Services;

/// <summary>Asks to sign in with an e-mail address and a password.</summary>
public sealed class KelvoLoginSignal : ASignal<string, string>;
