namespace Playhouse.Services;

/// <summary>Asks for a new account with an e-mail address and a password.</summary>
public sealed class KelvoSignUpSignal : ASignal<string, string>;
