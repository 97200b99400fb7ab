namespace Playhouse.Games.ColoringBook;

/// <summary>Covers evenly, within the area or on the stickers where it began.</summary>
internal sealed class PaintBrush : CanvasBrush
{
    internal float _width = 70;
    internal float _softEdge = 3;

    public override FingerStroke Begin(Sheet sheet, LineConfig line, Vector2 at) =>
        new LineStroke(sheet, at, new Ink(line.Color), _width * line.Scale, _softEdge, staysInside: true);
}
