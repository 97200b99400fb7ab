namespace Playhouse.Gameplay;

/// <summary>Plays the pieces of a reaction on a canvas one after the other.</summary>
public sealed class SequentialPlaybackForUIAsync : SequentialPlaybackAsync;
