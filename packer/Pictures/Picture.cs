using System.Runtime.InteropServices;

namespace Packer;

/// <summary>Premultiplied pixels, four bytes each, top row first, and where they stand in their drawing.</summary>
internal sealed class Picture(int width, int height, byte[] pixels)
{
    public int Width => width;
    public int Height => height;
    public byte[] Pixels => pixels;

    /// <summary>Its upper left corner in the drawing, in the drawing's own coordinates.</summary>
    public (float X, float Y) Corner { get; init; }

    /// <summary>Its pixels for one of the drawing's.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Sides that keep their size when stretched, in its own pixels: left, top, right, bottom.</summary>
    public float[] Slice { get; set; } = [0, 0, 0, 0];

    /// <summary>Goes on without end when it scrolls, so it has a page of its own.</summary>
    public bool Repeats { get; set; }

    /// <summary>Every piece and hole of it can be touched by itself, so the outline leaves out no small ones.</summary>
    public bool IsZone { get; init; }

    /// <summary>The lines around what is opaque.</summary>
    public (ushort X, ushort Y)[][] Outline => field ??= OutlineTracer.Trace(this);

    /// <summary>Its place in the atlas; set by <see cref="Atlas"/>.</summary>
    public int Page { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    /// <summary>As four bytes in one, to be compared.</summary>
    public ReadOnlySpan<uint> Colors => MemoryMarshal.Cast<byte, uint>(pixels);

    /// <summary>The pixels around are all of its color, so it lies on no edge.</summary>
    public bool IsFlat(int x, int y)
    {
        var (left, right) = (Math.Max(0, x - 1), Math.Min(width, x + 2));
        var color = Colors[y * width + x];
        for (var row = Math.Max(0, y - 1); row < Math.Min(height, y + 2); row++)
            if (Colors[(row * width + left)..(row * width + right)].ContainsAnyExcept(color))
                return false;
        return true;
    }

    public Span<byte> Row(int y) => pixels.AsSpan(y * width * 4, width * 4);

    /// <summary>Lays one pixel over another.</summary>
    public static void Cover(Span<byte> pixel, ReadOnlySpan<byte> above)
    {
        for (var i = 0; i < 4; i++)
            pixel[i] = (byte)(above[i] + (pixel[i] * (255 - above[3]) + 127) / 255);
    }
}
