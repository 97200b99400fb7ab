namespace Playhouse.Games.ColoringBook;

/// <summary>What a tip leaves on the paper. By default it covers with one color.</summary>
internal class Ink(Color32 color)
{
    /// <summary>Turns how hard the tip presses on each pixel of a row, from 0 to 255, into how much the paint covers there.</summary>
    public virtual void Soak(int x, int y, Span<int> pressure) { }

    public virtual Color32 ColorAt(int x, int y) => color;

    /// <summary>Whether it is the eraser.</summary>
    public bool IsEraser => StickerPaint.IsEraser(color);

    /// <inheritdoc cref="StickerPaint.Decorate"/>
    public byte UnderLines(byte before) => StickerPaint.Decorate(color, before);

    /// <summary>Lays paint over a pixel. It is opaque, whatever its alpha.</summary>
    /// <param name="cover">From 0 to 255.</param>
    /// <param name="under">How much of it lies under the lines, as <see cref="StickerPaint"/> tells.</param>
    public static void Lay(ref Color32 pixel, Color32 paint, int cover, byte under = StickerPaint.Under)
    {
        pixel.R = Mix(pixel.R, paint.R, cover);
        pixel.G = Mix(pixel.G, paint.G, cover);
        pixel.B = Mix(pixel.B, paint.B, cover);
        pixel.A = Mix(pixel.A, under, cover);
    }

    private static byte Mix(int under, int over, int cover) => (byte)((under * (255 - cover) + over * cover + 127) / 255);
}
