using Packer;
using SkiaSharp;

namespace Bookmaker;

/// <summary>Paints things as they stand when their page opens: hidden ones and further variants are left out.</summary>
/// <param name="language">As in "de"; null for what all languages show that have nothing of their own.</param>
internal sealed class ThingPainter(SKCanvas canvas, string? language = null)
{
    private readonly List<(int Layer, Action Paint)> _strokes = [];

    /// <param name="thing">From what it stands in, whose point is at the canvas's own: units of 100 pixels, y up.</param>
    public void Add(Thing thing) => Add(thing, Style.OfPage, canvas.TotalMatrix);

    /// <summary>Paints all that were added, as they lie one above the other.</summary>
    public void Paint()
    {
        foreach (var (_, paint) in _strokes.OrderBy(stroke => stroke.Layer))
            paint();
        _strokes.Clear();
    }

    private void Add(Thing thing, Style around, SKMatrix from)
    {
        if (thing.IsHidden)
            return;
        var style = around.With(thing);
        var matrix = from.PreConcat(SKMatrix.CreateTranslation(thing.At.X * 100, -thing.At.Y * 100))
            .PreConcat(SKMatrix.CreateRotationDegrees(-thing.Degrees - thing.Swing))
            .PreConcat(SKMatrix.CreateScale(thing.Size.X, thing.Size.Y));
        if (thing.Look is BoxLook box)
            _strokes.Add((style.Layer, () => Paint(box, style, matrix)));
        else if (ShapeOf(thing.Look) is { } shape)
            _strokes.Add((style.Layer, () => Paint(shape, style, matrix)));
        foreach (var child in thing.Children)
            Add(child, style, matrix);
    }

    private Shape? ShapeOf(Look? look) => look switch
    {
        PictureLook picture => Choose(picture.Shape),
        ButtonLook button => Choose(button.Normal),
        TextLook text => Choose(text.Text).Shape,
        FramesLook frames => frames.Frames[frames.First - 1],
        FilmLook film => film.Shape,
        _ => null,
    };

    private T Choose<T>(InEachLanguage<T> value) =>
        language != null && value.Others.TryGetValue(language, out var own) ? own : value.Usual;

    private void Paint(BoxLook box, Style style, SKMatrix matrix)
    {
        using var paint = new SKPaint { Color = ColorOf(style), IsAntialias = true };
        canvas.SetMatrix(matrix);
        canvas.DrawRect(-box.Width * 50, -box.Height * 50, box.Width * 100, box.Height * 100, paint);
    }

    private void Paint(Shape shape, Style style, SKMatrix matrix)
    {
        var (picture, pivot, _) = shape;
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var image = SKImage.FromPixelCopy(info, picture.Pixels);
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(ColorOf(style), SKBlendMode.Modulate) };
        canvas.SetMatrix(matrix);
        var (left, top) = (picture.Corner.X - pivot.X, picture.Corner.Y - pivot.Y);
        var place = SKRect.Create(left, top, picture.Width / picture.Scale, picture.Height / picture.Scale);
        canvas.DrawImage(image, place, SamplingOf(matrix, picture.Scale), paint);
    }

    /// <summary>What is neither turned nor resized keeps its pixels.</summary>
    private static SKSamplingOptions SamplingOf(SKMatrix matrix, float pixels)
    {
        var isTurned = matrix.SkewX != 0 || matrix.SkewY != 0;
        var size = MathF.Abs(matrix.ScaleY) / pixels;
        return !isTurned && MathF.Abs(size - 1) < 0.0001f ? new SKSamplingOptions(SKFilterMode.Nearest)
            : isTurned || size > 0.6f ? new SKSamplingOptions(SKCubicResampler.Mitchell)
            : new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
    }

    private static SKColor ColorOf(Style style)
    {
        Color32 tint = style.Tint;
        return new SKColor(tint.R, tint.G, tint.B, (byte)MathF.Round(255 * style.Opacity));
    }
}
