namespace Playhouse.Services;

/// <summary>Asks for the event that describes the device.</summary>
public sealed class InvokeSendAppInstall : ASignal;
