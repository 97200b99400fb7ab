/*
 * Compresses bytes in the LZF format in a single pass. Pack looks up where the next three bytes
 * last stood, and bytes without a match gather between plain and at. AddPlain writes these before
 * AddCopy writes the match, so the output keeps the order of the data.
 */
namespace Bookmaker;

/// <summary>Packs bytes as runs of plain ones, and references to such as came up to 8 KB before.</summary>
internal static class LzfWriter
{
    private const int LongestRun = 32;
    private const int ShortestCopy = 3;
    /// <summary>
    /// The length takes at most 7 + 255 in its two fields, plus the 2 that Pack subtracts.
    /// </summary>
    private const int LongestCopy = 264;
    private const int Farthest = 8192;

    public static byte[] Pack(ReadOnlySpan<byte> data)
    {
        var packed = new List<byte>(data.Length / 2);
        var latest = new Dictionary<int, int>();
        var plain = 0;
        for (var at = 0; at < data.Length;)
        {
            var length = 0;
            var from = 0;
            if (at + ShortestCopy <= data.Length)
            {
                var key = data[at] << 16 | data[at + 1] << 8 | data[at + 2];
                if (latest.TryGetValue(key, out from) && at - from <= Farthest)
                    length = Math.Min(data[from..].CommonPrefixLength(data[at..]), LongestCopy);
                latest[key] = at;
            }
            if (length < ShortestCopy)
            {
                at++;
                continue;
            }
            AddPlain(packed, data[plain..at]);
            AddCopy(packed, length - 2, at - from - 1);
            plain = at += length;
        }
        AddPlain(packed, data[plain..]);
        return [.. packed];
    }

    private static void AddPlain(List<byte> packed, ReadOnlySpan<byte> plain)
    {
        for (; !plain.IsEmpty; plain = plain[Math.Min(plain.Length, LongestRun)..])
        {
            var run = plain[..Math.Min(plain.Length, LongestRun)];
            packed.Add((byte)(run.Length - 1));
            packed.AddRange(run);
        }
    }

    private static void AddCopy(List<byte> packed, int length, int distance)
    {
        // A copy of 10 bytes from 300 back arrives as 8 and 299, and becomes 225, 1, 43. The
        // length is at least 1, so the first byte is 32 or more, which tells it from a plain run.
        packed.Add((byte)(Math.Min(length, 7) << 5 | distance >> 8));
        if (length >= 7)
            packed.Add((byte)(length - 7));
        packed.Add((byte)distance);
    }
}
