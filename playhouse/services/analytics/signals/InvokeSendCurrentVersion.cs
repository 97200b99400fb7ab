namespace Playhouse.Services;

/// <summary>Asks for the event of an update.</summary>
public sealed class InvokeSendCurrentVersion : ASignal;
