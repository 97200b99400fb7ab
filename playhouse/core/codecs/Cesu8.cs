using System.Text;

namespace Playhouse.Core;

/// <summary>
/// UTF-8 whose longest characters, such as emoji, are written as two halves of three bytes each. Whole ones of four bytes are
/// read as well.
/// </summary>
internal static class Cesu8
{
    /// <summary>The most bytes that a character takes. Half of an emoji always takes as many.</summary>
    public const int MaxBytes = 3;

    public static string Read(ReadOnlySpan<byte> bytes)
    {
        var half = FindHalf(bytes);
        if (half < 0)
            return Encoding.UTF8.GetString(bytes);

        var text = new StringBuilder(bytes.Length);
        for (; half >= 0; half = FindHalf(bytes))
        {
            text.Append(Encoding.UTF8.GetString(bytes[..half]));
            text.Append((char)(0xD000 | (bytes[half + 1] & 0x3F) << 6 | (bytes[half + 2] & 0x3F)));
            bytes = bytes[(half + MaxBytes)..];
        }
        return text.Append(Encoding.UTF8.GetString(bytes)).ToString();
    }

    /// <summary>Answers how many bytes it took.</summary>
    public static int Write(string text, Span<byte> bytes)
    {
        var end = 0;
        foreach (var c in text)
        {
            if (c < 0x80)
            {
                bytes[end++] = (byte)c;
                continue;
            }
            if (c < 0x800)
            {
                bytes[end++] = (byte)(0xC0 | c >> 6);
            }
            else
            {
                bytes[end++] = (byte)(0xE0 | c >> 12);
                bytes[end++] = (byte)(0x80 | (c >> 6 & 0x3F));
            }
            bytes[end++] = (byte)(0x80 | (c & 0x3F));
        }
        return end;
    }

    private static int FindHalf(ReadOnlySpan<byte> bytes)
    {
        for (var i = 0; i + MaxBytes <= bytes.Length; i++)
        {
            if (bytes[i] == 0xED && bytes[i + 1] is >= 0xA0 and <= 0xBF && bytes[i + 2] is >= 0x80 and <= 0xBF)
                return i;
        }
        return -1;
    }
}
