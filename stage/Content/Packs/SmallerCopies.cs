using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Makes the smaller copies of a page, each half as large as the one before. Workers do it, as some graphics drivers need
/// a tenth of a second for it, in which the picture would stand still.
/// </summary>
internal static class SmallerCopies
{
    public static byte[][] Of(byte[] pixels, int width, int height)
    {
        var copies = new byte[int.Log2(Math.Max(width, height))][];
        var from = pixels;
        for (var i = 0; i < copies.Length; i++)
        {
            var (halfWidth, halfHeight) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
            copies[i] = GC.AllocateUninitializedArray<byte>(halfWidth * halfHeight * 4);
            Halve(MemoryMarshal.Cast<byte, uint>(from), width, height, MemoryMarshal.Cast<byte, uint>(copies[i].AsSpan()), halfWidth);
            (from, width, height) = (copies[i], halfWidth, halfHeight);
        }
        return copies;
    }

    // It runs a few times at the app's start, too seldom to be made quick by and by.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Halve(ReadOnlySpan<uint> from, int width, int height, Span<uint> to, int halfWidth)
    {
        // A side of one pixel is its own neighbour.
        var (right, below) = (width > 1 ? 1 : 0, height > 1 ? width : 0);
        for (var i = 0; i < to.Length; i++)
        {
            var at = i / halfWidth * 2 * width + i % halfWidth * 2;
            to[i] = Average(from[at], from[at + right], from[at + below], from[at + below + right]);
        }
    }

    /// <summary>Two channels at a time, which leaves each room for its sum.</summary>
    private static uint Average(uint a, uint b, uint c, uint d)
    {
        const uint Two = 0x00ff00ff, Half = 0x00020002;
        var low = ((a & Two) + (b & Two) + (c & Two) + (d & Two) + Half) >> 2 & Two;
        var high = ((a >> 8 & Two) + (b >> 8 & Two) + (c >> 8 & Two) + (d >> 8 & Two) + Half) >> 2 & Two;
        return low | high << 8;
    }
}
