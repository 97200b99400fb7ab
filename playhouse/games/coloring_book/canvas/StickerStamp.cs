namespace Playhouse.Games.ColoringBook;

/// <summary>Carries the chosen sticker, and leaves it where the finger lifts.</summary>
internal sealed class StickerStamp : PaintBrush;
