using System.Runtime.InteropServices;

namespace Stage;

/// <summary>A text as glyphs in the order of reading, ready to be broken into lines at any size and width.</summary>
internal sealed class ShapedText
{
    private readonly List<ShapedGlyph> _glyphs = [];
    private readonly List<TextSpan> _spans = [];

    public ShapedText(string text, bool readMarks, FontFace font)
    {
        Font = font;
        text = new TextMarkup(text, readMarks, _spans).Read();
        var levels = BidiText.LevelsOf(text);
        for (var i = 0; i < _spans.Count; i++)
            Shape(text, levels, i);
    }

    public FontFace Font { get; }
    public ReadOnlySpan<ShapedGlyph> Glyphs => CollectionsMarshal.AsSpan(_glyphs);
    public ReadOnlySpan<TextSpan> Spans => CollectionsMarshal.AsSpan(_spans);

    /// <summary>Shapes a span in pieces that run one way and hold no end of a line.</summary>
    private void Shape(string text, byte[] levels, int span)
    {
        var (next, end) = (_spans[span].Start, _spans[span].End);
        while (next < end)
        {
            var start = next++;
            if (text[start] == '\n')
            {
                _glyphs.Add(new ShapedGlyph { Kind = GlyphKind.NewLine, Character = '\n', Start = start, Span = (ushort)span });
                continue;
            }
            while (next < end && text[next] != '\n' && levels[next] == levels[start])
                next++;
            Font.Shape(text, start, next - start, span, levels[start], _glyphs);
        }
    }
}
