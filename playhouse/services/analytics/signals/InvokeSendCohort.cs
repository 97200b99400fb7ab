namespace Playhouse.Services;

/// <summary>Asks for the event that tells today's day, week and month.</summary>
public sealed class InvokeSendCohort : ASignal;
