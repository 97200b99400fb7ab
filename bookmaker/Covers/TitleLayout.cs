using SkiaSharp;

namespace Bookmaker;

/// <summary>Parts a title into lines that fill its place with the largest letters, and gives each letter its shape.</summary>
internal sealed class TitleLayout
{
    /// <summary>From one line to the next, in shares of the letters' size.</summary>
    private const float LineHeight = 0.98f;
    private const float CapHeight = 0.72f;
    private const float Tail = 0.22f;

    /// <summary>How much larger than the smallest line another one may be.</summary>
    private const float Contrast = 1.3f;

    /// <summary>What a pixel of difference between lines counts against the letters' size: it decides among equals.</summary>
    private const float Unevenness = 0.001f;

    // Also in shares of the letters' size.
    private const float Fat = 0.022f;
    private const float Round = 0.06f;
    private const float Spacing = 0.04f;
    private const float Hop = 0.02f;

    /// <summary>In radians.</summary>
    private const float Lean = 0.04f;

    private readonly FontFace _font = BookFont.Open();

    /// <summary>The shapes of the letters on the cover, in the order of reading, with the size of each.</summary>
    public List<(SKPath Shape, float Size)> Place(string[] words, CoverTitle title)
    {
        var best = Enumerable.Range(0, 1 << (words.Length - 1)).Select(breaks => Fit(LinesOf(words, breaks), title))
            .MaxBy(lines => lines.Min(line => line.Size) + lines.Average(line => line.Size) / 2 - Unevenness * Difference(lines));
        return Place(best!, title);
    }

    /// <summary>In pixels, from the shortest to the longest line.</summary>
    private float Difference((string Text, float Size)[] lines)
    {
        var widths = Array.ConvertAll(lines, line => WidthOf(line.Text) * line.Size);
        return widths.Max() - widths.Min();
    }

    /// <param name="breaks">A bit for each gap between words.</param>
    private static string[] LinesOf(string[] words, int breaks)
    {
        var lines = new List<string> { words[0] };
        for (var i = 1; i < words.Length; i++)
            if ((breaks & 1 << (i - 1)) != 0)
                lines.Add(words[i]);
            else
                lines[^1] += " " + words[i];
        return [.. lines];
    }

    private (string Text, float Size)[] Fit(string[] lines, CoverTitle title)
    {
        var sizes = Array.ConvertAll(lines, line => title.Width / WidthOf(line));
        var most = sizes.Min() * Contrast;
        sizes = Array.ConvertAll(sizes, size => Math.Min(size, most));
        var shrink = Math.Min(1, (title.Height - title.Arch) / HeightOf(sizes));
        return [.. lines.Zip(sizes, (line, size) => (line, size * shrink))];
    }

    private static float HeightOf(float[] sizes) => sizes[0] * CapHeight + sizes.Skip(1).Sum() * LineHeight + sizes[^1] * Tail;

    private List<(SKPath Shape, float Size)> Place((string Text, float Size)[] lines, CoverTitle title)
    {
        var letters = new List<(SKPath Shape, float Size)>();
        var baseline = 0f;
        foreach (var (text, size) in lines)
        {
            baseline += size * LineHeight;
            var x = -WidthOf(text) * size / 2;
            foreach (var glyph in Shape(text))
            {
                using var outline = _font.Outline(glyph.Id, size);
                if (outline != null)
                {
                    // Letters dance a little, each the other way than the one before it.
                    var lean = letters.Count % 2 == 0 ? -1 : 1;
                    var (width, middle) = (glyph.Advance * size, size * CapHeight / 2);
                    var bend = (x + width / 2) / (title.Width / 2);
                    var slope = bend * title.Arch * 2 / (title.Width / 2);
                    var letter = Soften(outline, size);
                    letter.Transform(SKMatrix.CreateTranslation(-width / 2, middle)
                        .PostConcat(SKMatrix.CreateRotation(slope + lean * Lean))
                        .PostConcat(SKMatrix.CreateTranslation(
                            x + width / 2, baseline - middle + bend * bend * title.Arch + lean * Hop * size)));
                    letters.Add((letter, size));
                }
                x += (glyph.Advance + Spacing) * size;
            }
        }
        Center(letters.ConvertAll(letter => letter.Shape), title.Middle);
        return letters;
    }

    private static void Center(List<SKPath> letters, (float X, float Y) middle)
    {
        var boxes = letters.ConvertAll(letter => letter.TightBounds);
        var way = SKMatrix.CreateTranslation(
            middle.X - (boxes.Min(box => box.Left) + boxes.Max(box => box.Right)) / 2,
            middle.Y - (boxes.Min(box => box.Top) + boxes.Max(box => box.Bottom)) / 2);
        foreach (var letter in letters)
            letter.Transform(way);
    }

    /// <summary>Round corners, and a little fatter.</summary>
    private static SKPath Soften(SKPath outline, float size)
    {
        using var corners = SKPathEffect.CreateCorner(size * Round);
        using var round = new SKPaint { PathEffect = corners, Style = SKPaintStyle.Fill };
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = size * Fat * 2, StrokeJoin = SKStrokeJoin.Round };
        using var soft = round.GetFillPath(outline) ?? new SKPath(outline);
        using var rim = pen.GetFillPath(soft)!;
        return soft.Op(rim, SKPathOp.Union);
    }

    private float WidthOf(string text) => Shape(text).Sum(glyph => glyph.Advance + Spacing) - Spacing;

    private List<ShapedGlyph> Shape(string text)
    {
        var glyphs = new List<ShapedGlyph>();
        _font.Shape(text, 0, text.Length, 0, 0, glyphs);
        return glyphs;
    }
}
