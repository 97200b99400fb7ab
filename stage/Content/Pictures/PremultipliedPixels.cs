using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Converts plain colors, which are painted and saved, to colors multiplied with their alpha, which the graphics card mixes without dark
/// edges, and back.
/// </summary>
internal static class PremultipliedPixels
{
    public static void Make(ReadOnlySpan<Color32> plain, Span<Color32> premultiplied)
    {
        var to = MemoryMarshal.Cast<Color32, uint>(premultiplied);
        var from = MemoryMarshal.Cast<Color32, uint>(plain);
        for (var i = 0; i < from.Length; i++)
        {
            var pixel = from[i];
            to[i] = pixel >= 0xff000000 ? pixel : Multiply(pixel);
        }
    }

    public static void Undo(ReadOnlySpan<Color32> premultiplied, Span<Color32> plain)
    {
        for (var i = 0; i < premultiplied.Length; i++)
        {
            var pixel = premultiplied[i];
            plain[i] = pixel.A is 0 or 255
                ? pixel.A == 0 ? default : pixel
                : new Color32(Divide(pixel.R, pixel.A), Divide(pixel.G, pixel.A), Divide(pixel.B, pixel.A), pixel.A);
        }
    }

    /// <summary>Two channels at a time; exact, as if each were multiplied, divided by 255 and rounded.</summary>
    private static uint Multiply(uint pixel)
    {
        const uint Two = 0x00ff00ff, Half = 0x00800080;
        var alpha = pixel >> 24;
        var redAndBlue = (pixel & Two) * alpha + Half;
        var greenAndAlpha = (pixel >> 8 & 0xff | 0x00ff0000) * alpha + Half;
        redAndBlue = redAndBlue + (redAndBlue >> 8 & Two) >> 8 & Two;
        greenAndAlpha = greenAndAlpha + (greenAndAlpha >> 8 & Two) & ~Two;
        return redAndBlue | greenAndAlpha;
    }

    /// <summary>Cameras can give more color than alpha, where light was added.</summary>
    private static byte Divide(byte channel, byte alpha) => (byte)Math.Min(255, (channel * 255 + alpha / 2) / alpha);
}
