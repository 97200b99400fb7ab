using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;
using Buffer = HarfBuzzSharp.Buffer;

namespace Stage;

/// <summary>One font: turns letters into glyphs and glyphs into outlines. Its measures are shares of the font size.</summary>
internal sealed class FontFace
{
    private readonly SKTypeface _typeface;
    private readonly Font? _shaper;
    private readonly Buffer _buffer = new();
    private readonly float _unit;

    public FontFace(SKTypeface typeface)
    {
        _typeface = typeface;
        using var font = new SKFont(typeface, 1);
        Ascent = -font.Metrics.Ascent;
        Descent = font.Metrics.Descent + font.Metrics.Leading;

        // The system's default font may be none at all, on machines without fonts.
        if (typeface.UnitsPerEm <= 0 || typeface.GlyphCount == 0)
            return;
        _unit = 1f / typeface.UnitsPerEm;
        using var blob = typeface.OpenStream(out var index).ToHarfBuzzBlob();
        using var face = new Face(blob, index) { UnitsPerEm = typeface.UnitsPerEm };
        _shaper = new Font(face);
        _shaper.SetScale(typeface.UnitsPerEm, typeface.UnitsPerEm);
        _shaper.SetFunctionsOpenType();
    }

    /// <summary>How high letters reach above the baseline.</summary>
    public float Ascent { get; }

    /// <summary>How far it is from the baseline down to the top of the next line.</summary>
    public float Descent { get; }

    /// <summary>Adds the glyphs of a part of a text that runs one way, in the order of reading.</summary>
    public void Shape(string text, int start, int length, int span, byte level, List<ShapedGlyph> glyphs)
    {
        if (_shaper == null)
            return;
        _buffer.ClearContents();
        _buffer.AddUtf16(text, start, length);
        _buffer.Direction = level % 2 == 1 ? Direction.RightToLeft : Direction.LeftToRight;
        _buffer.GuessSegmentProperties();
        _shaper.Shape(_buffer);
        // They come as they are seen, from the left; but lines are broken as they are read.
        if (_buffer.Direction == Direction.RightToLeft)
            _buffer.Reverse();

        var infos = _buffer.GetGlyphInfoSpan();
        var positions = _buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
        {
            var letterAt = (int)infos[i].Cluster;
            var letter = text[letterAt];
            glyphs.Add(new ShapedGlyph
            {
                Id = (ushort)infos[i].Codepoint,
                Span = (ushort)span,
                Level = level,
                Character = letter,
                Start = letterAt,
                Kind = letter switch
                {
                    ' ' => GlyphKind.Space,
                    '-' or '\u2013' or '\u200B' => GlyphKind.Hyphen,
                    _ => GlyphKind.Letter,
                },
                Advance = positions[i].XAdvance * _unit,
                X = positions[i].XOffset * _unit,
                Y = positions[i].YOffset * _unit,
            });
        }
    }

    /// <summary>Null for glyphs without a shape, like spaces.</summary>
    /// <param name="size">In pixels, y down.</param>
    public SKPath? Outline(ushort glyph, float size)
    {
        using var font = new SKFont(_typeface, size) { Hinting = SKFontHinting.None, Subpixel = true };
        return font.GetGlyphPath(glyph) is { IsEmpty: false } path ? path : null;
    }
}
