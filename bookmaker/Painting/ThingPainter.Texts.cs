/*
 * Draws text panels, scrolls and, for small pictures, texts, with bars of ink in place of words on
 * panels and texts. The Paint that takes a Thing picks the method, on a canvas already set to the
 * thing's own place. Each may scale, move or clip it, as PaintOn restores it after every stroke.
 */
using SkiaSharp;

namespace Bookmaker;

// Longer texts. Nobody could read them at this size.
internal sealed partial class ThingPainter
{
    private const float Corner = 45;
    private const float LineHeight = 42;
    private const float Thickness = 16;
    private const float Margin = 35;

    private static readonly SKColor _ink = new(0x5b, 0x40, 0x48, 0xa0);

    /// <summary>Its paper, with lines in place of the words.</summary>
    private static void Paint(SKCanvas canvas, TextPanelLook panel)
    {
        using var paint = new SKPaint { IsAntialias = true };
        var sides = Around(panel.Size * 100);
        paint.Color = PicturePainter.ColorOf(panel.Paper);
        canvas.DrawRoundRect(SKRect.Inflate(sides, Margin / 2, Margin / 2), Corner, Corner, paint);
        paint.Color = _ink;
        // Rounded down: a panel 200 high gets 4 lines, 50 apart, and one below 42 gets none.
        var count = (int)(sides.Height / LineHeight);
        for (var line = 0; line < count; line++)
        {
            // Lines of a text are of different lengths.
            var length = (sides.Width - 3 * Margin) * (1 - line * 7 % 5 * 0.06f);
            var top = sides.Top + (line + 0.5f) * sides.Height / count - Thickness / 2;
            canvas.DrawRoundRect(SKRect.Create(sides.Left + Margin, top, length, Thickness), Thickness / 2, Thickness / 2, paint);
        }
    }

    /// <summary>One for each word.</summary>
    private static void PaintLines(SKCanvas canvas, SetText text)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = _ink };
        var (picture, pivot, _) = text.Shape;
        // Words are measured in the picture's pixels but the pivot in the page's, so after scaling
        // it must be multiplied by Scale.
        canvas.Scale(1 / picture.Scale);
        canvas.Translate(-pivot.X * picture.Scale, -pivot.Y * picture.Scale);
        foreach (var word in text.Words)
        {
            var height = word.Bottom - word.Top;
            var line = SKRect.Create(word.Left + height / 8, word.Top + height * 0.4f, word.Right - word.Left - height / 4, height / 3);
            canvas.DrawRoundRect(line, height / 6, height / 6, paint);
        }
    }

    /// <summary>The upper end of the picture.</summary>
    private static void Paint(SKCanvas canvas, ScrollLook scroll, Color tint)
    {
        var shape = scroll.Picture.Usual;
        // Clipped before the shift, so that only the picture moves, not its window.
        canvas.ClipRect(Around(new Vector2(scroll.Width, scroll.Height) * 100));
        // With the pivot in its middle, a picture 900 high moves down 200 in a window of 500: its
        // top goes from -450 to -250.
        canvas.Translate(0, (shape.Picture.Height / shape.Picture.Scale - scroll.Height * 100) / 2);
        Paint(canvas, shape, tint);
    }
}
