/*
 * Builds whole Ogg Opus files in memory for the sound tests. Tone encodes a sine into packets and
 * hands them to File, which puts a head, the tags and then each packet into a page of its own with
 * a matching checksum. Tests can also give File spoilt or random packets: the pages around them
 * stay valid, so a reader gets as far as the packets themselves.
 */
using System.Buffers.Binary;
using System.Text;
using Concentus.Enums;
using Concentus.Structs;

namespace Stage.Tests;

/// <summary>Makes small Opus files, sound ones and such with any fault.</summary>
internal static class OpusWriter
{
    private const int PacketFrames = 960;

    /// <summary>A file of a tone of 440 Hz at half volume.</summary>
    public static byte[] Tone(int frames, int channels = 1, string? tag = null)
    {
        var (packets, skip) = Encode(frames, channels);
        return File(packets, channels, skip, frames, tag);
    }

    public static float ToneAt(int frame) => 0.5f * MathF.Sin(frame * 440 * MathF.Tau / Mixer.Rate);

    public static byte[] File(List<byte[]> packets, int channels, int skip, int frames, string? tag = null)
    {
        var file = new MemoryStream();
        file.Write(Page(0, 0, Head(channels, skip)));
        file.Write(Page(1, 0, Tags(tag)));
        // The sample count of a page includes the skipped start. The cap cuts the padding off the
        // last packet: 4800 frames with a skip of 312 take six packets, or 5760 frames, but end at
        // 5112.
        for (var i = 0; i < packets.Count; i++)
            file.Write(Page(i + 2, Math.Min((i + 1) * PacketFrames, frames + skip), packets[i]));
        return file.ToArray();
    }

    /// <summary>Says that the packet holds two pieces, the first longer than all of it: only decoding finds that out.</summary>
    public static void Scratch(byte[] packet)
    {
        // The fill has to come first, as the next two lines set the bytes that announce two pieces
        // with a length of their own. The 255s behind them then read as a length of 255 + 4 * 255
        // = 1275.
        packet.AsSpan(1).Fill(255);
        packet[0] |= 3;
        packet[1] = 0x82;
    }

    public static byte[] Page(int number, long samples, byte[] packet)
    {
        // 600 bytes give pieces of 255, 255 and 90. 510 bytes still need a third piece, of 0,
        // because only a piece below 255 ends a packet.
        var pieces = packet.Length / 255 + 1;
        var page = new byte[27 + pieces + packet.Length];
        "OggS"u8.CopyTo(page);
        BinaryPrimitives.WriteInt64LittleEndian(page.AsSpan(6), samples);
        BinaryPrimitives.WriteInt32LittleEndian(page.AsSpan(18), number);
        page[26] = (byte)pieces;
        page.AsSpan(27, pieces - 1).Fill(255);
        page[26 + pieces] = (byte)(packet.Length % 255);
        packet.CopyTo(page, 27 + pieces);
        // The checksum covers the whole page with its own field still zero, so it is written last.
        BinaryPrimitives.WriteUInt32LittleEndian(page.AsSpan(22), OggChecksum.Add(0, page));
        return page;
    }

    private static (List<byte[]> Packets, int Skip) Encode(int frames, int channels)
    {
#pragma warning disable CS0618
        var encoder = new OpusEncoder(Mixer.Rate, channels, OpusApplication.OPUS_APPLICATION_AUDIO) { Bitrate = 96000 };
#pragma warning restore CS0618
        var packets = new List<byte[]>();
        var sound = new float[PacketFrames * channels];
        var packet = new byte[1275];
        // The encoder delays the sound by Lookahead frames, so that many more must go in or the
        // end of the tone would be missing.
        for (var start = 0; start < frames + encoder.Lookahead; start += PacketFrames)
        {
            for (var i = 0; i < sound.Length; i++)
                sound[i] = ToneAt(start + i / channels);
            packets.Add(packet[..encoder.Encode(sound, PacketFrames, packet, packet.Length)]);
        }
        return (packets, encoder.Lookahead);
    }

    private static byte[] Head(int channels, int skip)
    {
        var head = new byte[19];
        "OpusHead\u0001"u8.CopyTo(head);
        head[9] = (byte)channels;
        BinaryPrimitives.WriteInt16LittleEndian(head.AsSpan(10), (short)skip);
        return head;
    }

    private static byte[] Tags(string? tag)
    {
        var text = Encoding.UTF8.GetBytes(tag ?? "");
        // There is one comment, empty without a tag. Only the low byte of its length is written,
        // so a tag can have at most 255 bytes.
        return [.. "OpusTags"u8, 0, 0, 0, 0, 1, 0, 0, 0, (byte)text.Length, 0, 0, 0, .. text];
    }
}
