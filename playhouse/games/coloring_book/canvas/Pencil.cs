namespace Playhouse.Games.ColoringBook;

/// <summary>A thin line, over all areas.</summary>
internal sealed class Pencil : CanvasBrush
{
    internal float _width = 10;
    internal float _softEdge = 2;

    private readonly PaperGrain _paper = new();

    public override FingerStroke Begin(Sheet sheet, LineConfig line, Vector2 at) =>
        new LineStroke(sheet, at, new PencilInk(line.Color, _paper), _width * line.Scale, _softEdge);
}
