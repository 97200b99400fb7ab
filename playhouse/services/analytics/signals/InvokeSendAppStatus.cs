namespace Playhouse.Services;

/// <summary>Asks for an event of this name that tells the active scene.</summary>
public sealed class InvokeSendAppStatus : ASignal<string>;
