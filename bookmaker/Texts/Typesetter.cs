using Packer;
using SkiaSharp;

namespace Bookmaker;

/// <summary>Sets words as a picture, in calm lines around the middle.</summary>
internal sealed class Typesetter
{
    /// <summary>Pixels of the picture for one of the page, so that letters stay sharp on large screens.</summary>
    public const int Sharpness = 2;

    /// <summary>Letters that are hard to fit may be so much smaller.</summary>
    private const float Smallest = 44f / 48;

    /// <summary>From the dots of a capital letter down to the tail of a "g", in shares of the size.</summary>
    private const float Ascent = 0.95f;
    private const float Descent = 0.25f;
    public const float LineHeight = Ascent + Descent;

    /// <summary>Pixels around the words, for letters that reach out of their box.</summary>
    public const int Margin = 6;

    private readonly FontFace _font = BookFont.Open();
    private readonly List<ShapedGlyph> _glyphs = [];

    /// <summary>Null when the words don't fit.</summary>
    /// <param name="first">The number of a word that begins a line.</param>
    public SetText? Set(string[] words, TextBox box, int first = 0)
    {
        var widths = Array.ConvertAll(words, Measure);
        var space = Measure(" ");
        for (var size = box.Size; size >= box.Size * Smallest; size--)
            if (LineBreaker.Break(words, widths, space, box.Width * 100 / size, box.Lines, first) is { } lines)
                return Draw(words, widths, space, lines, size * box.Sharpness, box);
        return null;
    }

    private float Measure(string text)
    {
        Shape(text);
        return _glyphs.Sum(glyph => glyph.Advance);
    }

    private void Shape(string text)
    {
        _glyphs.Clear();
        _font.Shape(text, 0, text.Length, 0, 0, _glyphs);
    }

    private SetText Draw(string[] words, float[] widths, float space, List<Range> lines, float size, TextBox box)
    {
        var lengths = lines.ConvertAll(line => widths[line].Sum() + space * (widths[line].Length - 1));
        var width = (int)MathF.Ceiling(lengths.Max() * size) + 2 * Margin;
        var height = (int)MathF.Ceiling(lines.Count * LineHeight * size) + 2 * Margin;

        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var bitmap = new SKBitmap(info);
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true, Color = PicturePainter.ColorOf(box.Color) };
        var boxes = new List<WordBox>();
        foreach (var (i, line) in lines.Index())
        {
            var x = (width - lengths[i] * size) / 2;
            var top = Margin + i * LineHeight * size;
            foreach (var word in words[line])
            {
                var start = x;
                Shape(word);
                foreach (var glyph in _glyphs)
                {
                    using var outline = _font.Outline(glyph.Id, size);
                    if (outline != null)
                    {
                        canvas.Save();
                        canvas.Translate(x + glyph.X * size, top + (Ascent - glyph.Y) * size);
                        canvas.DrawPath(outline, paint);
                        canvas.Restore();
                    }
                    x += glyph.Advance * size;
                }
                boxes.Add(new WordBox(start - Margin, top, x + Margin, top + LineHeight * size));
                x += space * size;
            }
        }

        var picture = new Picture(width, height, bitmap.GetPixelSpan().ToArray()) { Scale = box.Sharpness, Repeats = true };
        return new SetText(new Shape(picture, (width / 2f / box.Sharpness, height / 2f / box.Sharpness)), boxes);
    }
}
