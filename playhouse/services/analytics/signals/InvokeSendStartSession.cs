namespace Playhouse.Services;

/// <summary>Asks for the event that tells how often the app has started.</summary>
public sealed class InvokeSendStartSession : ASignal;
