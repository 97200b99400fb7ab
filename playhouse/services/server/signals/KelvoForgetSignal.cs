namespace Playhouse.Services;

/// <summary>Asks for a letter to this e-mail address that helps to a new password.</summary>
public sealed class KelvoForgetSignal : ASignal<string>;
