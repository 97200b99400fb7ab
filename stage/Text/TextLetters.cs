/*
 * Gives each glyph of a text block a letter with its cell and foot in the label's pixels. The
 * first Place after Clear makes the letters; later calls only move them, so a text with other
 * glyphs needs Clear first.
 */
namespace Stage;

/// <summary>All letters of a label at their places, with what code made of them.</summary>
internal sealed class TextLetters
{
    private readonly List<int> _order = [];
    private TextLetter[] _letters = [];
    /// <summary>
    /// At -1 the next Place begins anew, and until then All throws.
    /// </summary>
    private int _count = -1;

    /// <summary>One for each glyph of the text.</summary>
    public Span<TextLetter> All => _letters.AsSpan(0, _count);

    /// <summary>Forgets them all, for another text.</summary>
    public void Clear() => _count = -1;

    public void Place(TextBlock block, Rect area, Alignment alignment)
    {
        var glyphs = block.Text.Glyphs;
        if (_count < 0)
            Begin(glyphs);
        var font = block.Text.Font;
        var place = block.PlaceIn(area, alignment);
        foreach (ref readonly var line in block.Lines)
        {
            var pen = place.X + (place.Width - line.Width) * alignment.Share().X;
            var foot = place.Top - line.Baseline;
            BidiText.Arrange(glyphs, line, _order);
            foreach (var i in _order)
            {
                var size = block.SizeOf(glyphs[i]);
                var width = glyphs[i].Advance * size;
                // Only the place changes; offset, angle, scale and color stay as code set them.
                // Glyphs outside the lines, such as spaces cut from an end, are not reached.
                _letters[i] = _letters[i] with
                {
                    Cell = new Rect(pen, foot - font.Descent * size, width, (font.Ascent + font.Descent) * size),
                    Foot = new Vector2(pen + width / 2, foot),
                };
                pen += width;
            }
        }
    }

    private void Begin(ReadOnlySpan<ShapedGlyph> glyphs)
    {
        _count = glyphs.Length;
        if (_letters.Length < _count)
            _letters = new TextLetter[_count];
        for (var i = 0; i < _count; i++)
        {
            // Without Rest the scale would be 0.
            _letters[i] = new TextLetter { Character = glyphs[i].Character };
            _letters[i].Rest();
        }
    }
}
