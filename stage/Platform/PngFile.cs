using SkiaSharp;

namespace Stage;

internal static class PngFile
{
    /// <summary>What is clear becomes black, as it is in the window.</summary>
    /// <param name="pixels">Four bytes each, premultiplied, the top row first.</param>
    public static byte[] Encode(int width, int height, ReadOnlySpan<byte> pixels)
    {
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        using var image = SKImage.FromPixelCopy(info, pixels);
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
