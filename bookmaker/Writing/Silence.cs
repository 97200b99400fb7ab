using System.Buffers.Binary;

namespace Bookmaker;

/// <summary>Makes Opus sounds in which nothing is heard.</summary>
internal static class Silence
{
    /// <summary>What a packet holds, in samples: 20 ms.</summary>
    private const int PacketSamples = 960;

    private const int PageHeader = 27;

    /// <summary>A page of an Ogg file counts the pieces of its packets in one byte.</summary>
    private const int PacketsOnPage = 255;

    private static readonly byte[] _packet = [0xF8, 0xFF, 0xFE];

    public static byte[] Make(float seconds)
    {
        var file = new MemoryStream();
        // Version 1, one channel, nothing to skip, 48000 samples a second, as loud as it is.
        file.Write(Page(0, 0, [[.. "OpusHead"u8, 1, 1, 0, 0, 0x80, 0xBB, 0, 0, 0, 0, 0]]));
        file.Write(Page(1, 0, [[.. "OpusTags"u8, 0, 0, 0, 0, 0, 0, 0, 0]]));
        var (samples, number) = (0L, 2);
        foreach (var packets in Enumerable.Repeat(_packet, (int)(seconds * 48000 / PacketSamples) + 1).Chunk(PacketsOnPage))
            file.Write(Page(number++, samples += packets.Length * PacketSamples, packets));
        return file.ToArray();
    }

    /// <param name="samples">The sound's length at the end of the page.</param>
    /// <param name="packets">Each shorter than 255 bytes.</param>
    private static byte[] Page(int number, long samples, byte[][] packets)
    {
        byte[] page = [.. new byte[PageHeader], .. packets.Select(packet => (byte)packet.Length), .. packets.SelectMany(packet => packet)];
        "OggS"u8.CopyTo(page);
        BinaryPrimitives.WriteInt64LittleEndian(page.AsSpan(6), samples);
        BinaryPrimitives.WriteInt32LittleEndian(page.AsSpan(18), number);
        page[PageHeader - 1] = (byte)packets.Length;
        BinaryPrimitives.WriteUInt32LittleEndian(page.AsSpan(22), OggChecksum.Add(0, page));
        return page;
    }
}
