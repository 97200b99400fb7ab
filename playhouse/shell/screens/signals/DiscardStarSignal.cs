namespace Playhouse.Shell;

/// <summary>A grown-up has followed the menu's star, which is not needed any more.</summary>
public sealed class DiscardStarSignal : ASignal;
