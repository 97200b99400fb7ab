namespace Playhouse.Games.Garage;

/// <summary>A sticker that was carried is let go, wherever it is.</summary>
public sealed class StickerDragEndSignal : ASignal;
