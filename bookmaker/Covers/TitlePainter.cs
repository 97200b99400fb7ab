/*
 * Paints a laid-out title onto a canvas in two passes: first the edge around all letters, then
 * each letter's fill, shade and trim. With the edges all beneath, no letter's edge can cover its
 * neighbor's face. The shapes come from TitleLayout, but Paint disposes of them once both passes
 * are done.
 */
using SkiaSharp;

namespace Bookmaker;

/// <summary>Letters the title on a cover, as its illustrator would.</summary>
internal sealed class TitlePainter(SKCanvas canvas, CoverTitle title)
{
    private readonly SKColor _edge = SKColor.Parse(title.Edge);

    public void Paint(string[] words)
    {
        var letters = new TitleLayout().Place(words, title);
        // The largest letter sets the edge's width, so it is equally thick around small lines. Max
        // throws if there are no letters.
        Surround(letters.ConvertAll(letter => letter.Shape), letters.Max(letter => letter.Size));
        // Colors go by letter across words and lines: with two colors, letters 0, 2 and 4 take the
        // first.
        foreach (var (i, (shape, size)) in letters.Index())
            Fill(shape, size, SKColor.Parse(title.Colors[i % title.Colors.Length]));
        foreach (var (shape, _) in letters)
            shape.Dispose();
    }

    /// <summary>Paints the edge around the letters, which is thicker below them.</summary>
    private void Surround(List<SKPath> letters, float size)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = _edge,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = size * 0.17f,
            StrokeJoin = SKStrokeJoin.Round,
        };
        foreach (var letter in letters)
        {
            canvas.DrawPath(letter, paint);
            canvas.Save();
            // Half the stroke lies outside the letter, so at size 100 the edge is 8.5 pixels wide,
            // and this second copy makes it 15.5 below.
            canvas.Translate(0, size * 0.07f);
            canvas.DrawPath(letter, paint);
            canvas.Restore();
        }
    }

    private void Fill(SKPath shape, float size, SKColor color)
    {
        // The darker mix stays visible only at the lower right, where the shifted copy below
        // doesn't reach.
        using var paint = new SKPaint { IsAntialias = true, Color = Mix(color, _edge, 0.3f) };
        canvas.DrawPath(shape, paint);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);

        // The light comes from the upper left.
        paint.Color = color;
        canvas.Translate(-size * 0.03f, -size * 0.045f);
        canvas.DrawPath(shape, paint);
        // Undoes the shift but keeps the clip, so the trim lies true on the letter and can't spill
        // over it.
        canvas.Translate(size * 0.03f, size * 0.045f);
        Adorn(shape, size);
        canvas.Restore();
    }

    private void Adorn(SKPath shape, float size)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, StrokeCap = SKStrokeCap.Round };
        switch (title.Trim)
        {
            case LetterTrim.Snow:
                using (var above = new SKPath(shape))
                {
                    // Taking away a copy moved down leaves only strips under the upper edges, at
                    // most 0.13 of the size deep.
                    above.Transform(SKMatrix.CreateTranslation(0, size * 0.13f));
                    using var snow = shape.Op(above, SKPathOp.Difference);
                    canvas.DrawPath(snow, paint);
                }
                break;
            case LetterTrim.Stitches:
                using (var seam = Inner(shape, size * 0.05f))
                using (var dashes = SKPathEffect.CreateDash([size * 0.07f, size * 0.06f], 0))
                {
                    paint.Style = SKPaintStyle.Stroke;
                    paint.StrokeWidth = size * 0.022f;
                    paint.PathEffect = dashes;
                    canvas.DrawPath(seam, paint);
                }
                break;
        }
    }

    /// <summary>
    /// The shape made narrower all around: half of a stroke twice as wide as the margin lies
    /// inside, and is cut off.
    /// </summary>
    private static SKPath Inner(SKPath shape, float by)
    {
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = by * 2, StrokeJoin = SKStrokeJoin.Round };
        using var rim = pen.GetFillPath(shape)!;
        return shape.Op(rim, SKPathOp.Difference);
    }

    private static SKColor Mix(SKColor from, SKColor to, float share) => new(
        (byte)(from.Red + (to.Red - from.Red) * share),
        (byte)(from.Green + (to.Green - from.Green) * share),
        (byte)(from.Blue + (to.Blue - from.Blue) * share));
}
