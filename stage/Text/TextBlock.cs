using System.Runtime.InteropServices;

namespace Stage;

/// <summary>A text broken into lines.</summary>
internal sealed class TextBlock
{
    private const int SmallestSize = 8;

    private readonly List<TextLine> _lines = [];
    private ShapedText _text = null!;
    private float _size;
    private float _markScale;

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(_lines);

    /// <summary>Of its longest line.</summary>
    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>Some word is longer than the width and goes on in the next line.</summary>
    public bool BreaksWords { get; private set; }

    /// <summary>Fills itself at the largest size, in whole pixels, at which the text keeps within the room and breaks no word.</summary>
    public void FillLargest(ShapedText text, float largest, Vector2 room, bool wraps, float lineSpacing)
    {
        if (Fits(largest))
            return;
        int fitting = SmallestSize, tooLarge = (int)MathF.Ceiling(largest);
        while (tooLarge - fitting > 1)
        {
            var middle = (fitting + tooLarge) / 2;
            if (Fits(middle))
                fitting = middle;
            else
                tooLarge = middle;
        }
        Fits(fitting);

        bool Fits(float size)
        {
            Fill(text, size, size / largest, wraps ? room.X : float.PositiveInfinity, lineSpacing);
            return !BreaksWords && Width <= room.X && Height <= room.Y;
        }
    }

    /// <summary>Breaks a text into lines, at spaces and hyphens where it can.</summary>
    /// <param name="size">Of the font, in pixels.</param>
    /// <param name="markScale">Changes the sizes that marks in the text state.</param>
    /// <param name="width">Infinite for lines that end only where the text says so.</param>
    public void Fill(ShapedText text, float size, float markScale, float width, float lineSpacing)
    {
        (_text, _size, _markScale) = (text, size, markScale);
        _lines.Clear();
        BreaksWords = false;

        var glyphs = text.Glyphs;
        int first = 0, breakAt = 0;
        float used = 0, usedAtBreak = 0;
        for (var i = 0; i < glyphs.Length; i++)
        {
            ref readonly var glyph = ref glyphs[i];
            if (glyph.Kind == GlyphKind.NewLine)
            {
                EndLine(first, i);
                first = breakAt = i + 1;
                used = usedAtBreak = 0;
                continue;
            }
            var advance = glyph.Advance * SizeOf(glyph);
            while (glyph.Kind != GlyphKind.Space && used + advance > width && i > first)
            {
                if (breakAt == first)
                {
                    (breakAt, usedAtBreak) = (i, used);
                    BreaksWords = true;
                }
                EndLine(first, breakAt);
                first = breakAt;
                used -= usedAtBreak;
                usedAtBreak = 0;
            }
            used += advance;
            if (glyph.Kind != GlyphKind.Letter)
                (breakAt, usedAtBreak) = (i + 1, used);
        }
        EndLine(first, glyphs.Length);
        Measure(lineSpacing);
    }

    public float SizeOf(in ShapedGlyph glyph) => _text.Spans[glyph.Span].Size is > 0 and var own ? own * _markScale : _size;

    private void EndLine(int first, int end)
    {
        var glyphs = _text.Glyphs;
        var line = glyphs[first..end];
        var trimmed = line.Length;
        while (trimmed > 0 && line[trimmed - 1].Kind == GlyphKind.Space)
            trimmed--;

        float width = 0, largest = 0;
        foreach (ref readonly var glyph in line[..trimmed])
        {
            var size = SizeOf(glyph);
            width += glyph.Advance * size;
            largest = Math.Max(largest, size);
        }
        if (largest == 0)
            largest = end < glyphs.Length ? SizeOf(glyphs[end]) : _size;
        _lines.Add(new TextLine(first, first + trimmed, width, _text.Font.Ascent * largest, _text.Font.Descent * largest));
    }

    private void Measure(float lineSpacing)
    {
        Width = 0;
        Height = _lines[0].Ascent + _lines[^1].Descent;
        for (var i = 0; i < _lines.Count; i++)
        {
            Width = Math.Max(Width, _lines[i].Width);
            if (i > 0)
                Height += _lines[i].DistanceFrom(_lines[i - 1], lineSpacing);
        }
    }
}
