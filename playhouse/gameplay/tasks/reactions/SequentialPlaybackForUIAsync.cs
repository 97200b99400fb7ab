namespace Playhouse.Gameplay;

/// <summary>The same for things on a canvas.</summary>
public sealed class SequentialPlaybackForUIAsync : SequentialPlaybackAsync;
