namespace Playhouse.Services;

/// <summary>Asks for the event that tells the version which the user began with.</summary>
public sealed class InvokeSendStartVersion : ASignal;
