using System.Buffers.Binary;
using System.Globalization;
using Concentus.Structs;

namespace Stage;

/// <summary>What an Opus file tells about itself, and where in time its packets lie. Nothing is decoded yet.</summary>
internal sealed class OpusFile
{
    public const int Rate = 48000;
    public const int LongestPacket = Rate * 120 / 1000;

    private const int HeaderPackets = 2;

    private readonly OggFile _ogg;
    private readonly int[] _starts;

    public OpusFile(ReadOnlyMemory<byte> file)
    {
        _ogg = new OggFile(file);
        if (_ogg.Packets.Count < HeaderPackets)
            throw new InvalidDataException("its headers are missing");

        var head = _ogg.Packets[0].Span;
        if (head.Length < 19 || !head.StartsWith("OpusHead"u8) || head[8] > 15)
            throw new InvalidDataException("not an Opus file");
        Channels = head[9];
        if (Channels is not (1 or 2) || head[18] != 0)
            throw new InvalidDataException($"{Channels} channels, where 1 or 2 are played");
        Skip = BinaryPrimitives.ReadUInt16LittleEndian(head[10..]);
        Gain = BinaryPrimitives.ReadInt16LittleEndian(head[16..]);

        _starts = new int[_ogg.Packets.Count - HeaderPackets + 1];
        for (var i = 0; i < PacketCount; i++)
            _starts[i + 1] = checked(_starts[i] + SamplesIn(Packet(i)));
        Frames = (int)Math.Clamp(_ogg.Samples - Skip, 0, Math.Max(0, _starts[^1] - Skip));
        ReadLoop(_ogg.Packets[1].Span);
    }

    public int Channels { get; }

    /// <summary>Samples that the decoder needs to settle; they are not part of the sound.</summary>
    public int Skip { get; }

    /// <summary>How much louder it is played than it was recorded, in 1/256 dB.</summary>
    public int Gain { get; }

    /// <summary>Length of the sound, in samples of each channel.</summary>
    public int Frames { get; }

    /// <summary>It is made to be played on and on.</summary>
    public bool IsLoop { get; private set; }

    public int LoopStart { get; private set; }
    public int LoopEnd { get; private set; }
    public int PacketCount => _starts.Length - 1;

    public ReadOnlySpan<byte> Packet(int index) => _ogg.Packets[index + HeaderPackets].Span;

    /// <summary>The sample at which a packet begins, counted with the skipped ones.</summary>
    public int StartOf(int packet) => _starts[packet];

    /// <summary>The packet in which a sample lies, counted with the skipped ones.</summary>
    public int PacketAt(int sample)
    {
        var found = Array.BinarySearch(_starts, sample);
        return found >= 0 ? found : ~found - 1;
    }

    private static int SamplesIn(ReadOnlySpan<byte> packet)
    {
        var samples = packet.IsEmpty ? 0 : OpusPacketInfo.GetNumSamples(packet, Rate);
        if (samples is < 1 or > LongestPacket)
            throw new InvalidDataException("a packet is damaged");
        return samples;
    }

    private void ReadLoop(ReadOnlySpan<byte> tags)
    {
        if (!tags.StartsWith("OpusTags"u8))
            throw new InvalidDataException("its tags are missing");
        var start = ReadNumber(tags, "LOOPSTART="u8);
        var length = ReadNumber(tags, "LOOPLENGTH="u8);
        IsLoop = length > 0;

        // The decoder runs ahead of the voice by less than a second, and must not overtake it in a short loop.
        var valid = length >= Rate && start <= Frames - length;
        LoopStart = valid ? (int)start : 0;
        LoopEnd = valid ? (int)(start + length) : Frames;
    }

    private static long ReadNumber(ReadOnlySpan<byte> tags, ReadOnlySpan<byte> name)
    {
        var at = tags.IndexOf(name);
        if (at < 0)
            return 0;
        var digits = tags[(at + name.Length)..];
        var end = digits.IndexOfAnyExceptInRange((byte)'0', (byte)'9');
        digits = end < 0 ? digits : digits[..end];
        return int.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
    }
}
