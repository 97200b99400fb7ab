namespace Playhouse.Games.ColoringBook;

/// <summary>Lays bare a pattern that is fixed to the page, within the area or on the stickers where it began.</summary>
internal sealed class PatternRoller : CanvasBrush
{
    internal float _width = 90;
    internal float _softEdge = 2;

    private readonly TexturePixels _patterns = new();

    public override FingerStroke Begin(Sheet sheet, LineConfig line, Vector2 at)
    {
        var ink = line.Texture is { } pattern ? new TiledPatternInk(_patterns.Of(pattern)) : new Ink(line.Color);
        return new LineStroke(sheet, at, ink, _width * line.Scale, _softEdge, staysInside: true);
    }

    public override void ReadAhead(Sprite texture) => _patterns.Of(texture);
}
