namespace Playhouse.Shell;

/// <summary>Nothing was touched for a while. It comes again and again as long as that lasts.</summary>
public sealed class PlayerLongInactivitySignal : ASignal;
