namespace Playhouse.Shell;

/// <summary>A rating was begun from the menu's star.</summary>
public sealed class RateFromStarSignal : ASignal;
