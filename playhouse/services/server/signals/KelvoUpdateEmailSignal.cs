namespace Playhouse.Services;

/// <summary>Asks to give the account this e-mail address.</summary>
public sealed class KelvoUpdateEmailSignal : ASignal<string>;
