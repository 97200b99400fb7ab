using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Packs the pixels of texture pages. Drawings are mostly flat, so a page is told as runs: go on with the last pixel,
/// copy the row above, or take new pixels. That unpacks several times faster than the usual picture files.
/// </summary>
internal static class PageCodec
{
    private const int Same = 0;
    private const int Above = 1;
    private const int New = 2;

    /// <summary>Longer runs tell the rest in further bytes, seven bits each.</summary>
    private const int ShortRun = 63;

    public static byte[] Pack(ReadOnlySpan<byte> bytes, int width)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(bytes);
        var runs = new List<byte>();
        var fresh = new MemoryStream();
        var start = 0;
        for (var i = 0; i < pixels.Length;)
        {
            var same = CommonLength(pixels[i..], i > 0 ? pixels[i - 1] : 0);
            var above = i < width ? 0 : pixels[i..].CommonPrefixLength(pixels[(i - width)..^width]);
            if (same == 0 && above == 0)
            {
                i++;
                continue;
            }
            AddNew(pixels[start..i]);
            AddRun(runs, above >= same ? Above : Same, Math.Max(above, same));
            i += Math.Max(above, same);
            start = i;
        }
        AddNew(pixels[start..]);

        var packed = new MemoryStream();
        packed.Write(BitConverter.GetBytes(runs.Count));
        packed.Write(BitConverter.GetBytes((int)fresh.Length));
        using (var deflate = new DeflateStream(packed, CompressionLevel.SmallestSize, leaveOpen: true))
        {
            deflate.Write(CollectionsMarshal.AsSpan(runs));
            deflate.Write(fresh.GetBuffer(), 0, (int)fresh.Length);
        }
        return packed.ToArray();

        void AddNew(ReadOnlySpan<uint> run)
        {
            if (run.Length == 0)
                return;
            AddRun(runs, New, run.Length);
            fresh.Write(MemoryMarshal.AsBytes(run));
        }
    }

    /// <summary>Fills all of <paramref name="bytes"/>; what doesn't fit in them exactly is an <see cref="InvalidDataException"/>.</summary>
    public static void Unpack(Stream packed, Span<byte> bytes, int width)
    {
        Span<byte> head = stackalloc byte[8];
        packed.ReadExactly(head);
        var runCount = BitConverter.ToInt32(head);
        var freshCount = BitConverter.ToInt32(head[4..]);
        if (runCount < 0 || freshCount < 0 || runCount > bytes.Length || freshCount > bytes.Length)
            throw new InvalidDataException("The pixels of a page are damaged");

        using var told = new NativeBytes(runCount + freshCount);
        using (var deflate = new DeflateStream(packed, CompressionMode.Decompress))
            deflate.ReadExactly(told.Span);

        var runs = told.Span[..runCount];
        ReadOnlySpan<byte> fresh = told.Span[runCount..];
        var pixels = MemoryMarshal.Cast<byte, uint>(bytes);
        var at = 0;
        while (runs.Length > 0)
        {
            var kind = runs[0] >> 6;
            var count = TakeRun(ref runs);
            if (count > pixels.Length - at || (kind == Above && at < width) || (kind == New && count * 4 > fresh.Length))
                throw new InvalidDataException("The pixels of a page are damaged");

            var run = pixels.Slice(at, count);
            if (kind == Same)
                run.Fill(at > 0 ? pixels[at - 1] : 0);
            else if (kind == Above)
                CopyAbove(pixels, at, count, width);
            else
                fresh[..(count * 4)].CopyTo(MemoryMarshal.AsBytes(run));

            if (kind == New)
                fresh = fresh[(count * 4)..];
            at += count;
        }
        if (at != pixels.Length)
            throw new InvalidDataException("The pixels of a page end early");
    }

    private static int CommonLength(ReadOnlySpan<uint> pixels, uint value)
    {
        var other = pixels.IndexOfAnyExcept(value);
        return other < 0 ? pixels.Length : other;
    }

    private static void AddRun(List<byte> runs, int kind, int count)
    {
        var rest = count - 1;
        runs.Add((byte)(kind << 6 | Math.Min(rest, ShortRun)));
        if (rest < ShortRun)
            return;
        for (rest -= ShortRun; rest >= 128; rest >>= 7)
            runs.Add((byte)(rest | 128));
        runs.Add((byte)rest);
    }

    private static int TakeRun(ref Span<byte> runs)
    {
        var count = runs[0] & ShortRun;
        var used = 1;
        if (count == ShortRun)
        {
            var shift = 0;
            byte next;
            do
            {
                if (used == runs.Length || shift > 21)
                    throw new InvalidDataException("The pixels of a page are damaged");
                next = runs[used++];
                count += (next & 127) << shift;
                shift += 7;
            }
            while (next >= 128);
        }
        runs = runs[used..];
        return count + 1;
    }

    /// <summary>Row by row, since a long run copies rows that it has only just made.</summary>
    private static void CopyAbove(Span<uint> pixels, int at, int count, int width)
    {
        for (var end = at + count; at < end; at += width)
        {
            var part = Math.Min(width, end - at);
            pixels.Slice(at - width, part).CopyTo(pixels[at..]);
        }
    }
}
