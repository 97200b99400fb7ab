namespace Stage;

/// <summary>Where a caret stands in a text of one line, in pixels from the text's left end.</summary>
internal sealed class CaretPlaces
{
    private readonly List<int> _order = [];
    private float[] _lefts = [];
    private float[] _places = [0];

    /// <summary>The place before the letter of this number.</summary>
    public float this[int letter] => _places[letter];

    /// <summary>The place behind the last letter.</summary>
    public float End => _places[^1];

    public void Fill(ShapedText text, int length, float size)
    {
        var glyphs = text.Glyphs;
        if (_lefts.Length < glyphs.Length)
            _lefts = new float[glyphs.Length * 2];
        BidiText.Arrange(glyphs, new TextLine(0, glyphs.Length, 0, 0, 0), _order);
        var pen = 0f;
        foreach (var i in _order)
        {
            _lefts[i] = pen;
            pen += glyphs[i].Advance * size;
        }

        _places = new float[length + 1];
        for (int first = 0, end; first < glyphs.Length; first = end)
        {
            // Accents are glyphs of their own, and several letters may be drawn as one.
            for (end = first + 1; end < glyphs.Length && glyphs[end].Start == glyphs[first].Start;)
                end++;
            FillLetters(glyphs, first, end, end < glyphs.Length ? glyphs[end].Start : length, size);
        }
    }

    public int Nearest(float x)
    {
        var nearest = 0;
        for (var i = 1; i < _places.Length; i++)
            if (MathF.Abs(_places[i] - x) < MathF.Abs(_places[nearest] - x))
                nearest = i;
        return nearest;
    }

    private void FillLetters(ReadOnlySpan<ShapedGlyph> glyphs, int first, int end, int endLetter, float size)
    {
        float left = float.PositiveInfinity, right = 0;
        for (var i = first; i < end; i++)
        {
            left = MathF.Min(left, _lefts[i]);
            right = MathF.Max(right, _lefts[i] + glyphs[i].Advance * size);
        }
        if (glyphs[first].Level % 2 == 1)
            (left, right) = (right, left);
        var start = glyphs[first].Start;
        for (var letter = start; letter <= endLetter; letter++)
            _places[letter] = Calc.Lerp(left, right, (letter - start) / (float)(endLetter - start));
    }
}
