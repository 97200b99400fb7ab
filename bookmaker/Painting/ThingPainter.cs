using SkiaSharp;

namespace Bookmaker;

/// <summary>Paints things as they stand when their page opens: what is hidden then is left out.</summary>
/// <param name="language">As in "de"; null for what shows where a language has nothing of its own.</param>
internal sealed partial class ThingPainter(string? language = null)
{
    private readonly List<(int Layer, Action<SKCanvas> Paint)> _strokes = [];

    /// <summary>Lines stand in place of words, so that the picture serves all languages.</summary>
    public bool IsSmall { get; init; }

    /// <param name="around">Where the thing that it stands in lies on the canvas, in pixels of the page with y down.</param>
    public void Add(Thing thing, SKMatrix around) => Add(thing, around, null, Style.OfPage);

    public void Add(Shape shape, SKMatrix place) => Add(layer: 0, canvas =>
    {
        canvas.SetMatrix(place);
        Paint(canvas, shape, Color.White);
    });

    /// <summary>All that was added, as it lies one above the other.</summary>
    public void PaintOn(SKCanvas canvas)
    {
        foreach (var (_, paint) in _strokes.OrderBy(stroke => stroke.Layer))
        {
            canvas.Save();
            paint(canvas);
            canvas.Restore();
        }
    }

    /// <param name="window">Outside of it, nothing shows that is clipped.</param>
    private void Add(Thing thing, SKMatrix around, (SKRect Sides, SKMatrix Place)? window, Style outer)
    {
        if (thing.IsHidden)
            return;
        var style = outer.With(thing);
        var place = around
            .PreConcat(SKMatrix.CreateTranslation(thing.At.X * 100, -thing.At.Y * 100))
            .PreConcat(SKMatrix.CreateRotationDegrees(-thing.Degrees))
            .PreConcat(SKMatrix.CreateScale(thing.Size.X, thing.Size.Y));
        if (thing.Extras["mask"] is Table mask)
            window = (Around(mask.Get("size", Vector2.One) / Page.Unit * 100), place);
        Add(style.Layer, canvas =>
        {
            if (style.IsClipped && window is var (sides, at))
            {
                canvas.SetMatrix(at);
                canvas.ClipRect(sides, antialias: true);
            }
            canvas.SetMatrix(place);
            Paint(canvas, thing, style.Tint.WithAlpha(style.Opacity));
        });
        // A clip holds all looks of its parts, and begins as it is drawn.
        if (thing is not Clip)
            foreach (var child in thing.Children)
                Add(child, place, window, style);
    }

    private void Add(int layer, Action<SKCanvas> paint) => _strokes.Add((layer, paint));

    private void Paint(SKCanvas canvas, Thing thing, Color tint)
    {
        if (thing.Look is BoxLook box)
            Paint(canvas, box, tint);
        else if (thing.Look is TextPanelLook panel)
            Paint(canvas, panel);
        else if (thing.Look is ScrollLook scroll)
            Paint(canvas, scroll, tint);
        else if (IsSmall && thing.Look is TextLook text)
            PaintLines(canvas, text.Text.Usual);
        else if (ShapeOf(thing) is { } shape)
            Paint(canvas, shape, tint);
    }

    private static void Paint(SKCanvas canvas, BoxLook box, Color tint)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = PicturePainter.ColorOf(tint) };
        canvas.DrawRect(Around(new Vector2(box.Width, box.Height) * 100), paint);
    }

    private Shape? ShapeOf(Thing thing) => thing.Look switch
    {
        PictureLook picture => picture.Shape.In(language),
        TextLook text => text.Text.In(language).Shape,
        FramesLook frames => frames.Frames[frames.First - 1],
        ButtonLook button => button.Normal.In(language),
        null when thing is Clip { Figure: var (drawing, _) } => drawing.Flat(),
        _ => null,
    };

    private static void Paint(SKCanvas canvas, Shape shape, Color tint)
    {
        var picture = shape.Picture;
        using var filter = SKColorFilter.CreateBlendMode(PicturePainter.ColorOf(tint.WithAlpha(1)), SKBlendMode.Modulate);
        using var paint = new SKPaint { IsAntialias = true, Color = PicturePainter.ColorOf(tint), ColorFilter = filter };
        var corner = new SKPoint(picture.Corner.X - shape.Pivot.X, picture.Corner.Y - shape.Pivot.Y);
        var size = new SKSize(picture.Width / picture.Scale, picture.Height / picture.Scale);
        PicturePainter.Draw(canvas, picture, SKRect.Create(corner, size), SamplingOf(canvas.TotalMatrix, picture.Scale), paint);
    }

    /// <summary>What is neither turned nor resized keeps its pixels.</summary>
    private static SKSamplingOptions SamplingOf(SKMatrix matrix, float pixels)
    {
        var isStraight = matrix is { SkewX: 0, SkewY: 0, Persp0: 0, Persp1: 0 };
        return isStraight && MathF.Abs(MathF.Abs(matrix.ScaleY) / pixels - 1) < 0.0001f
            ? new SKSamplingOptions(SKFilterMode.Nearest) : new SKSamplingOptions(SKCubicResampler.Mitchell);
    }

    private static SKRect Around(Vector2 size) => SKRect.Create(size.X / -2, size.Y / -2, size.X, size.Y);
}
