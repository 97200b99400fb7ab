using SkiaSharp;

namespace Stage;

internal static unsafe class PictureScaler
{
    /// <summary>Smooth both when a picture grows and when it shrinks. Takes and gives premultiplied rows.</summary>
    public static void Scale(ReadOnlySpan<Color32> rows, int width, int height, Span<Color32> scaled, int newWidth, int newHeight)
    {
        // Smaller copies in between take their time, and only a picture that shrinks needs them.
        var copies = newWidth < width || newHeight < height ? SKMipmapMode.Linear : SKMipmapMode.None;
        fixed (Color32* from = rows, to = scaled)
        {
            using var source = new SKPixmap(Layout(width, height), (nint)from);
            using var result = new SKPixmap(Layout(newWidth, newHeight), (nint)to);
            source.ScalePixels(result, new SKSamplingOptions(SKFilterMode.Linear, copies));
        }
    }

    private static SKImageInfo Layout(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
}
