using System.Runtime.InteropServices;

namespace Stage;

/// <summary>A text as glyphs, ready to be broken into lines at any size and width.</summary>
internal sealed class ShapedText
{
    private readonly List<ShapedGlyph> _glyphs = [];
    private readonly List<TextSpan> _spans = [];

    public ShapedText(string text, bool readMarks, FontFace font)
    {
        Font = font;
        text = new TextMarks(text, readMarks, _spans).Read();
        for (var i = 0; i < _spans.Count; i++)
            Shape(text, i);
    }

    public FontFace Font { get; }
    public ReadOnlySpan<ShapedGlyph> Glyphs => CollectionsMarshal.AsSpan(_glyphs);
    public ReadOnlySpan<TextSpan> Spans => CollectionsMarshal.AsSpan(_spans);

    private void Shape(string text, int span)
    {
        var (start, end) = (_spans[span].Start, _spans[span].End);
        while (true)
        {
            var length = text.AsSpan(start, end - start).IndexOf('\n');
            if (length < 0)
                break;
            Font.Shape(text, start, length, span, _glyphs);
            _glyphs.Add(new ShapedGlyph { Kind = GlyphKind.NewLine, Character = '\n', Span = (ushort)span });
            start += length + 1;
        }
        Font.Shape(text, start, end - start, span, _glyphs);
    }
}
