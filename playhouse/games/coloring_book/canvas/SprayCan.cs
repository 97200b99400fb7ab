namespace Playhouse.Games.ColoringBook;

/// <summary>Speckles over all areas, denser the longer it is held.</summary>
internal sealed class SprayCan : CanvasBrush
{
    internal float _width = 130;

    public override FingerStroke Begin(Sheet sheet, LineConfig line, Vector2 at) =>
        new SprayStroke(sheet, at, line.Color, _width * line.Scale / 2);
}
