namespace Playhouse.Games.ColoringBook;

/// <summary>Grainy like the paper, and denser with each stroke, within the area or on the stickers where it began.</summary>
internal sealed class Crayon : CanvasBrush
{
    internal float _width = 40;
    internal float _softEdge = 12;

    private readonly PaperGrain _paper = new();

    public override FingerStroke Begin(Sheet sheet, LineConfig line, Vector2 at) =>
        new LineStroke(sheet, at, new WaxInk(line.Color, _paper), _width * line.Scale, _softEdge, staysInside: true);
}
