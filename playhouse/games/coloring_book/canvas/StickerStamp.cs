namespace Playhouse.Games.ColoringBook;

/// <summary>Carries the chosen sticker, and leaves it where the finger lifts.</summary>
internal sealed class StickerStamp : CanvasBrush
{
    private readonly TexturePixels _stickers = new();

    public override BrushGesture Gesture => BrushGesture.Carry;

    public override FingerStroke Begin(Sheet sheet, LineConfig line, Vector2 at) =>
        new StickerStroke(sheet, at, line.Texture, line.Scale, _stickers);

    public override void ReadAhead(Sprite texture) => _stickers.Of(texture);
}
