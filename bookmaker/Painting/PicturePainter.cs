/*
 * Lends a canvas over a bitmap and returns what was painted as a Picture, or draws a Picture onto
 * a canvas; both take pixels as RGBA bytes with alpha already multiplied in.
 */
using Packer;
using SkiaSharp;

namespace Bookmaker;

/// <summary>Paints new pictures, and others on them.</summary>
internal static class PicturePainter
{
    public static Picture Paint(int width, int height, Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        paint(canvas);
        // Copied, since the bitmap's own memory goes when this returns.
        return new Picture(width, height, bitmap.GetPixelSpan().ToArray());
    }

    public static unsafe void Draw(SKCanvas canvas, Picture picture, SKRect box, SKSamplingOptions sampling, SKPaint? paint = null)
    {
        // The image borrows these bytes without copying, so they stay pinned until it is drawn and
        // disposed.
        fixed (byte* pixels = picture.Pixels)
        {
            var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var image = SKImage.FromPixels(info, (nint)pixels);
            canvas.DrawImage(image, box, sampling, paint);
        }
    }

    public static SKColor ColorOf(Color32 color) => new(color.R, color.G, color.B, color.A);
}
