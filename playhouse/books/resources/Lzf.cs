namespace Playhouse.Books;

/// <summary>
/// Unpacks the compact form in which books are stored: runs of plain bytes, and references to bytes that came up to 8 KB before.
/// </summary>
public static class Lzf
{
    private const int ShortestCopy = 2;

    /// <summary>
    /// Damaged data is an <see cref="InvalidDataException"/>, and so is what would have more than <see cref="AssetRequest.MaxBytes"/>.
    /// </summary>
    public static byte[] Decompress(ReadOnlySpan<byte> packed)
    {
        var unpacked = new List<byte>((int)Math.Min(packed.Length * 4L, AssetRequest.MaxBytes));
        while (!packed.IsEmpty)
        {
            int control = Take(ref packed);
            if (control < 32)
                unpacked.AddRange(Take(ref packed, control + 1));
            else
                Repeat(unpacked, control, ref packed);
            if (unpacked.Count > AssetRequest.MaxBytes)
                throw new InvalidDataException($"The packed data holds more than {AssetRequest.MaxBytes >> 20} MB");
        }
        return [.. unpacked];
    }

    /// <summary>The copy may run into what it has just written, as it does for rows of equal bytes.</summary>
    private static void Repeat(List<byte> unpacked, int control, ref ReadOnlySpan<byte> packed)
    {
        var length = (control >> 5) + ShortestCopy;
        if (length == 7 + ShortestCopy)
            length += Take(ref packed);
        var from = unpacked.Count - 1 - ((control & 31) << 8 | Take(ref packed));
        if (from < 0)
            throw new InvalidDataException("The packed data is damaged: it refers to what lies before its beginning");
        for (; length > 0; length--)
            unpacked.Add(unpacked[from++]);
    }

    private static byte Take(ref ReadOnlySpan<byte> packed) => Take(ref packed, 1)[0];

    private static ReadOnlySpan<byte> Take(ref ReadOnlySpan<byte> packed, int count)
    {
        if (count > packed.Length)
            throw new InvalidDataException("The packed data ends too early");
        var taken = packed[..count];
        packed = packed[count..];
        return taken;
    }
}
