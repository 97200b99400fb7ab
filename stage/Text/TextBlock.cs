using System.Runtime.InteropServices;

namespace Stage;

/// <summary>A text broken into lines. Sizes and places are in pixels.</summary>
internal sealed class TextBlock
{
    private const int SmallestSize = 8;

    private readonly List<TextLine> _lines = [];
    private float _size;
    private float _lineSpacing;

    public ShapedText Text { get; private set; } = null!;

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(_lines);

    /// <summary>The width of its longest line.</summary>
    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>1, or less when it was shrunk to fit.</summary>
    public float Shrinkage { get; private set; }

    /// <summary>Whether a word is longer than the width and goes on in the next line.</summary>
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
        Fits(MathF.Min(fitting, largest));

        bool Fits(float size)
        {
            Fill(text, size, size / largest, wraps ? room.X : float.PositiveInfinity, lineSpacing);
            return !BreaksWords && Width <= room.X && Height <= room.Y;
        }
    }

    /// <summary>Breaks a text into lines, at spaces and hyphens where it can.</summary>
    /// <param name="size">Of the font.</param>
    /// <param name="shrinkage">Changes the sizes that marks in the text state.</param>
    /// <param name="width">Infinite for lines that end only where the text says so.</param>
    public void Fill(ShapedText text, float size, float shrinkage, float width, float lineSpacing)
    {
        Text = text;
        _size = size;
        Shrinkage = shrinkage;
        _lineSpacing = lineSpacing;
        _lines.Clear();
        Width = Height = 0;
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
    }

    public float SizeOf(in ShapedGlyph glyph) => Text.Spans[glyph.Span].Size is > 0 and var own ? own * Shrinkage : _size;

    /// <summary>Where the text stands in a rectangle; it may reach out of it.</summary>
    public Rect PlaceIn(Rect area, Alignment alignment)
    {
        var share = alignment.Share();
        return new Rect(area.X + (area.Width - Width) * share.X, area.Y + (area.Height - Height) * share.Y, Width, Height);
    }

    private void EndLine(int first, int end)
    {
        var glyphs = Text.Glyphs;
        // An empty line is as high as the letters around it.
        var largest = end < glyphs.Length ? SizeOf(glyphs[end]) : _size;
        while (end > first && glyphs[end - 1].Kind == GlyphKind.Space)
            end--;

        var width = 0f;
        for (var i = first; i < end; i++)
        {
            var size = SizeOf(glyphs[i]);
            width += glyphs[i].Advance * size;
            largest = i == first ? size : MathF.Max(largest, size);
        }
        Add(first, end, width, Text.Font.Ascent * largest, Text.Font.Descent * largest);
    }

    private void Add(int first, int end, float width, float ascent, float descent)
    {
        var baseline = _lines.Count == 0 ? ascent : _lines[^1].Baseline + (_lines[^1].Descent + ascent) * _lineSpacing;
        _lines.Add(new TextLine(first, end, width, baseline, descent));
        Width = MathF.Max(Width, width);
        Height = baseline + descent;
    }
}
