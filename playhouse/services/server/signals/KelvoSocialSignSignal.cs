namespace Playhouse.Services;

/// <summary>Asks to sign in with the data of another provider: its name, the e-mail address, the data.</summary>
public sealed class KelvoSocialSignSignal : ASignal<string, string, object?>;
