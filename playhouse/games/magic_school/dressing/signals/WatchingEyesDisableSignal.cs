namespace Playhouse.Games.Dressing;

/// <summary>All heroes look ahead again, at once.</summary>
public sealed class WatchingEyesDisableSignal : ASignal;
