namespace Playhouse.Services;

/// <summary>Asks for an event for each of the publisher's other apps on the device.</summary>
public sealed class InvokeSendInstalledAppEvent : ASignal;
