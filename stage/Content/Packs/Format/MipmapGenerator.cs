using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Makes the smaller copies of a page, each half as large as the one before. Workers do it, as some graphics drivers need
/// a tenth of a second for it, in which the picture would stand still.
/// </summary>
internal static class MipmapGenerator
{
    /// <param name="half">Half as wide and half as high, but at least a pixel.</param>
    // It runs a few times at a scene's start, too seldom to be made quick by and by.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Halve(ReadOnlySpan<byte> pixels, int width, Span<byte> half)
    {
        var from = MemoryMarshal.Cast<byte, uint>(pixels);
        var to = MemoryMarshal.Cast<byte, uint>(half);
        // A side of one pixel is its own neighbor.
        var (right, below) = (width > 1 ? 1 : 0, from.Length > width ? width : 0);
        var halfWidth = Math.Max(1, width / 2);
        for (int i = 0, row = 0; i < to.Length; row += 2 * width)
            for (int at = row, end = i + halfWidth; i < end; i++, at += 2)
                to[i] = Average(from[at], from[at + right], from[at + below], from[at + below + right]);
    }

    /// <summary>Two channels at a time, which leaves each room for its sum.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Average(uint a, uint b, uint c, uint d)
    {
        const uint Two = 0x00ff00ff, Half = 0x00020002;
        var low = ((a & Two) + (b & Two) + (c & Two) + (d & Two) + Half) >> 2 & Two;
        var high = ((a >> 8 & Two) + (b >> 8 & Two) + (c >> 8 & Two) + (d >> 8 & Two) + Half) >> 2 & Two;
        return low | high << 8;
    }
}
