/*
 * Renders a page's opening view off screen with SkiaSharp and returns it as a smaller picture. The
 * public Draw makes a painter, and Add walks the tree of things, handing place, mask and style
 * down and queuing one action for each visible thing in _drawn. Once the tree is queued, the
 * private Draw runs the actions by layer on a canvas, and Shrink averages the pixels.
 */
using Packer;
using SkiaSharp;

namespace Bookmaker;

/// <summary>Draws a page as it looks when it opens, before anything moves. The paper below, with its text, is left out.</summary>
internal sealed partial class PagePainter
{
    private const int Width = 1920;
    /// <summary>
    /// The page's middle lies at row 540, so 540 rows above it are kept but just 260 below.
    /// </summary>
    private const int Height = 800;

    /// <summary>The middle of the page.</summary>
    private static readonly SKMatrix _middle = SKMatrix.CreateTranslation(960, 540);

    /// <summary>
    /// Filled by Add in tree order, parents before their children. The sort by layer is stable, so
    /// this order decides within a layer.
    /// </summary>
    private readonly List<(int Layer, Action<SKCanvas> Draw)> _drawn = [];

    /// <param name="shrink">How many pixels of the page become one, on each side.</param>
    public static Picture Draw(Page page, int shrink)
    {
        var painter = new PagePainter();
        // The camera with all that stays on the screen is the first node of its page.
        foreach (var thing in page.Things.OrderBy(thing => thing != page.Screen))
            painter.Add(thing, _middle, null, Style.OfPage);
        return painter.Draw(Color.Parse(page.Background), shrink);
    }

    /// <param name="around">Where the thing that it stands in lies on the page.</param>
    /// <param name="window">Outside of it, nothing shows that is clipped.</param>
    private void Add(Thing thing, SKMatrix around, (SKRect Sides, SKMatrix Place)? window, Style outer)
    {
        // Leaves out the children too, since they are reached from here alone.
        if (thing.IsHidden)
            return;
        var style = outer.With(thing);
        // Units of 100 pixels with y up become pixels with y down, so y and the angle change sign:
        // a thing at (2, 1) directly on the page lands at 960 + 200, 540 - 100. A point is scaled
        // first, then turned, then moved.
        var place = around
            .PreConcat(SKMatrix.CreateTranslation(thing.At.X * 100, -thing.At.Y * 100))
            .PreConcat(SKMatrix.CreateRotationDegrees(-thing.Degrees))
            .PreConcat(SKMatrix.CreateScale(thing.Size.X, thing.Size.Y));
        // An inner mask takes the place of an outer one rather than narrowing it, and is handed on
        // to the children of this thing.
        if (thing.Extras["mask"] is Table mask)
            window = (Around(mask.Get("size", Vector2.One) / Page.Unit * 100), place);
        _drawn.Add((style.Layer, canvas =>
        {
            canvas.Save();
            if (style.IsClipped && window is var (sides, at))
            {
                // The clip is set under the mask's own matrix. Skia keeps it in canvas pixels, so
                // it stays in place when the next matrix replaces this one.
                canvas.SetMatrix(at);
                canvas.ClipRect(sides, antialias: true);
            }
            canvas.SetMatrix(place);
            Draw(canvas, thing, style);
            canvas.Restore();
        }));
        // A clip holds all looks of its parts, and begins as it is drawn.
        if (thing is not Clip)
            foreach (var child in thing.Children)
                Add(child, place, window, style);
    }

    private Picture Draw(Color background, int shrink)
    {
        var info = new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var bitmap = new SKBitmap(info);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(ColorOf(background));
        foreach (var (_, draw) in _drawn.OrderBy(drawn => drawn.Layer))
            draw(canvas);
        return Shrink(bitmap.GetPixelSpan(), shrink);
    }

    private static void Draw(SKCanvas canvas, Thing thing, Style style)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = ColorOf(style.Tint.WithAlpha(style.Opacity)) };
        switch (thing.Look)
        {
            case BoxLook box:
                canvas.DrawRect(Around(new Vector2(box.Width, box.Height) * 100), paint);
                break;
            case PictureLook picture:
                Draw(canvas, picture.Shape.Usual, paint);
                break;
            case TextLook text:
                Draw(canvas, text.Text.Usual.Shape, paint);
                break;
            case FilmLook film:
                Draw(canvas, film.Shape, paint);
                break;
            case FramesLook frames:
                Draw(canvas, frames.Frames[frames.First - 1], paint);
                break;
            case ButtonLook button:
                Draw(canvas, button.Normal.Usual, paint);
                break;
            case TextPanelLook panel:
                Draw(canvas, panel, paint);
                break;
            case ScrollLook scroll:
                Draw(canvas, scroll, paint);
                break;
            case null when thing is Clip { Figure: var (drawing, _) }:
                Draw(canvas, drawing.Flat(), paint);
                break;
        }
    }

    private static unsafe void Draw(SKCanvas canvas, Shape shape, SKPaint paint)
    {
        var picture = shape.Picture;
        fixed (byte* pixels = picture.Pixels)
        {
            var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            // The image uses the pinned bytes without copying them, so the flush has to come
            // before the pin ends.
            using var image = SKImage.FromPixels(info, (nint)pixels);
            // Opacity already lies in the paint's alpha; a tint with the same alpha would fade the
            // picture twice.
            using var tint = SKColorFilter.CreateBlendMode(paint.Color.WithAlpha(byte.MaxValue), SKBlendMode.Modulate);
            paint.ColorFilter = tint;
            var corner = new SKPoint(picture.Corner.X - shape.Pivot.X, picture.Corner.Y - shape.Pivot.Y);
            var size = new SKSize(picture.Width / picture.Scale, picture.Height / picture.Scale);
            canvas.DrawImage(image, SKRect.Create(corner, size), new SKSamplingOptions(SKFilterMode.Linear), paint);
            canvas.Flush();
        }
    }

    private static SKRect Around(Vector2 size) => SKRect.Create(size.X / -2, size.Y / -2, size.X, size.Y);

    /// <summary>Each pixel is the mean of those that it stands for, so that fine lines stay calm.</summary>
    private static Picture Shrink(ReadOnlySpan<byte> pixels, int by)
    {
        // Width must be a multiple of the divisor, or the last columns would reach past the sums;
        // rows left over at the bottom are dropped. A divisor of 4 gives 480 by 200.
        var small = new Picture(Width / by, Height / by, new byte[Width / by * (Height / by) * 4]);
        Span<int> sums = stackalloc int[small.Width * 4];
        for (var y = 0; y < small.Height; y++)
        {
            sums.Clear();
            foreach (var row in Enumerable.Range(y * by, by))
            {
                // With a divisor of 4, byte 21 of a row is channel 1 of pixel 5, and adds to index
                // 1 * 4 + 1 = 5.
                var line = pixels.Slice(row * Width * 4, Width * 4);
                for (var x = 0; x < line.Length; x++)
                    sums[x / 4 / by * 4 + x % 4] += line[x];
            }
            var shrunk = small.Row(y);
            // Half the divisor is added to round: with 16 pixels, a sum of 1000 gives 1008 / 16 =
            // 63, not 62.
            for (var x = 0; x < shrunk.Length; x++)
                shrunk[x] = (byte)((sums[x] + by * by / 2) / (by * by));
        }
        return small;
    }

    private static SKColor ColorOf(Color color)
    {
        var bytes = (Color32)color;
        return new SKColor(bytes.R, bytes.G, bytes.B, bytes.A);
    }
}
