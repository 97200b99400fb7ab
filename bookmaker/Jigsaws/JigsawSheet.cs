using SkiaSharp;

namespace Bookmaker;

/// <summary>
/// The outlines of pieces, as the player's shader wants them: how solid they are in alpha, how much of the picture's light is left at
/// their lower right edges in red, and how much of its color at their shining upper left ones in green.
/// </summary>
internal sealed class JigsawSheet(int width, int height)
{
    /// <summary>Pixels over which an edge is round.</summary>
    private const float Roundness = 2.4f;

    private const float Shade = 1.5f;
    private const float Shine = 1.9f;

    private readonly byte[] _pixels = new byte[width * height * 4];

    public int Width => width;

    public int Height => height;

    public void Draw(SKPath outline, SKRectI frame, SKPointI to)
    {
        var solid = Rasterize(outline, frame, blur: 0);
        var round = Rasterize(outline, frame, Roundness);
        for (var y = 0; y < frame.Height; y++)
            for (var x = 0; x < frame.Width; x++)
            {
                var alpha = solid[y * frame.Width + x];
                if (alpha == 0)
                    continue;
                // Rises towards the lower right where the light falls on the edge.
                var slope = (At(x + 1, y) - At(x - 1, y) + At(x, y + 1) - At(x, y - 1)) / 255f;
                var pixel = _pixels.AsSpan(((to.Y + y) * width + to.X + x) * 4, 4);
                pixel[0] = (byte)(alpha * (1 - Math.Clamp(-slope * Shade, 0, 0.5f)));
                pixel[1] = (byte)(alpha * (1 - Math.Clamp(slope * Shine, 0, 0.7f)));
                pixel[2] = pixel[3] = alpha;
            }

        int At(int x, int y) => round[Math.Clamp(y, 0, frame.Height - 1) * frame.Width + Math.Clamp(x, 0, frame.Width - 1)];
    }

    public unsafe byte[] Encode()
    {
        fixed (byte* pixels = _pixels)
        {
            using var pixmap = new SKPixmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)pixels);
            using var file = pixmap.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 70))
                ?? throw new BookError($"The outlines of a puzzle, {width} x {height} pixels, can't be written as WebP");
            return file.ToArray();
        }
    }

    private static byte[] Rasterize(SKPath outline, SKRectI frame, float blur)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(frame.Width, frame.Height, SKColorType.Alpha8));
        using var canvas = new SKCanvas(bitmap);
        using var filter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, MaskFilter = filter };
        canvas.Clear();
        canvas.Translate(-frame.Left, -frame.Top);
        canvas.DrawPath(outline, paint);
        canvas.Flush();
        var rows = new byte[frame.Width * frame.Height];
        for (var y = 0; y < frame.Height; y++)
            bitmap.GetPixelSpan().Slice(y * bitmap.RowBytes, frame.Width).CopyTo(rows.AsSpan(y * frame.Width));
        return rows;
    }
}
