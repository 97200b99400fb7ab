namespace Playhouse.Shell;

/// <summary>From now on <see cref="PlayerActivity"/> watches, and counts the time anew.</summary>
public sealed class EnablePlayerActivityTimerSignal : ASignal;
