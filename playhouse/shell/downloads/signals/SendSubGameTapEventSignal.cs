namespace Playhouse.Shell;

/// <summary>A game was opened from a picture menu: the mini-game's name, and that of the tapped object.</summary>
public sealed class SendSubGameTapEventSignal : ASignal<string, string>;
