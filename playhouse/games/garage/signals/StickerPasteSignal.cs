namespace Playhouse.Games.Garage;

/// <summary>A sticker was put on the vehicle.</summary>
public sealed class StickerPasteSignal : ASignal;
