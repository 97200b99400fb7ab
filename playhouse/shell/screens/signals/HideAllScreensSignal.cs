namespace Playhouse.Shell;

/// <summary>Closes all screens, and forgets those that were asked for.</summary>
public sealed class HideAllScreensSignal : ASignal;
