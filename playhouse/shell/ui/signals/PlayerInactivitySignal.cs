namespace Playhouse.Shell;

/// <summary>The last finger has left the screen.</summary>
public sealed class PlayerInactivitySignal : ASignal;
