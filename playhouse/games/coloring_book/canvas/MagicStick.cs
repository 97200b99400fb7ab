namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Colors the whole touched area behind its stickers, spreading from the finger. On a blank sheet it takes the place of the touched color.
/// A touched sticker stays as it is.
/// </summary>
internal sealed class MagicStick : CanvasBrush
{
    private readonly FloodFill _flood = new();

    public override BrushGesture Gesture => BrushGesture.Tap;

    public override FingerStroke Begin(Sheet sheet, LineConfig line, Vector2 at)
    {
        sheet.FinishFills();
        var (paint, areas, map) = (sheet.Paint, sheet.Areas, sheet.TakeMap());
        var (x, y) = sheet.PixelAt(at);
        if (StickerPaint.IsAt(paint, x, y))
            return new SpreadingFill(sheet, x, y, map, default, line.Color);
        if (!areas.IsBlank)
        {
            areas.Mark(areas[x, y], map);
            return new SpreadingFill(sheet, x, y, map, default, line.Color);
        }
        (x, y) = DominantColor.Find(paint, x, y);
        var color = paint[x, y];
        _flood.Find(paint, x, y, map);
        return new SpreadingFill(sheet, x, y, map, color, line.Color);
    }
}
