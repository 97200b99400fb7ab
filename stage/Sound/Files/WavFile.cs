/*
 * Turns a WAV file into a clip of 16-bit samples. Read looks up the format and the data with
 * Chunk, and ReaderOf picks a converter for the samples' kind and width. Each sample first becomes
 * a fraction around 0, which SampleData.Keep turns into a short.
 */
using System.Buffers.Binary;

namespace Stage;

/// <summary>Reads plain samples, of whole numbers or fractions.</summary>
internal static class WavFile
{
    private const int WholeNumbers = 1;
    private const int Fractions = 3;

    /// <summary>Says that the kind of the samples stands further behind.</summary>
    private const int Extended = 0xfffe;

    public static SoundClip Read(string name, ReadOnlySpan<byte> file)
    {
        var format = Chunk(file, "fmt "u8);
        var samples = Chunk(file, "data"u8);
        if (format.Length < 16 || samples.IsEmpty)
            throw new InvalidDataException("The sound file ends too early");
        int kind = Number(format), channels = Number(format[2..]), bits = Number(format[14..]);
        // The real kind stands at byte 24; in a shorter chunk it stays 0xfffe, for which there is
        // no reader.
        if (kind == Extended && format.Length >= 26)
            kind = Number(format[24..]);
        var rate = BinaryPrimitives.ReadInt32LittleEndian(format[4..]);
        if (channels is not (1 or 2) || rate < 1 || ReaderOf(kind, bits) is not { } read)
        {
            throw new InvalidDataException(
                $"The sound file has {channels} channels of {bits} bits in the format {kind}, which can't be played");
        }

        var size = bits / 8;
        // Rounds down to whole frames: 10 bytes of 16-bit stereo give 2 frames, so 4 samples.
        var kept = new short[samples.Length / (size * channels) * channels];
        for (var i = 0; i < kept.Length; i++)
            kept[i] = SampleData.Keep(read(samples.Slice(i * size, size)));
        return SoundClip.From(new SampleData(kept, rate, channels) { Name = name });
    }

    /// <summary>What is cut off at the end of the file is left out.</summary>
    private static ReadOnlySpan<byte> Chunk(ReadOnlySpan<byte> file, ReadOnlySpan<byte> name)
    {
        for (var rest = file[12..]; rest.Length >= 8;)
        {
            // Cut to what is left while still unsigned, so that a huge length can't turn negative
            // as an int.
            var length = (int)Math.Min(BinaryPrimitives.ReadUInt32LittleEndian(rest[4..]), (uint)rest.Length - 8);
            if (rest.StartsWith(name))
                return rest.Slice(8, length);
            // Chunks are padded to even lengths: behind one of 5 bytes comes a filler, so 14 are
            // passed.
            rest = rest[Math.Min(8 + length + (length & 1), rest.Length)..];
        }
        return default;
    }

    private static int Number(ReadOnlySpan<byte> bytes) => BinaryPrimitives.ReadUInt16LittleEndian(bytes);

    /// <summary>
    /// 24 bits go into the top three bytes, so that their sign becomes that of the int: 00 00 80
    /// gives -1. 8 bits have no sign and rest at 128.
    /// </summary>
    private static Func<ReadOnlySpan<byte>, float>? ReaderOf(int kind, int bits) => (kind, bits) switch
    {
        (WholeNumbers, 8) => static bytes => (bytes[0] - 128) / 128f,
        (WholeNumbers, 16) => static bytes => BinaryPrimitives.ReadInt16LittleEndian(bytes) / 32768f,
        (WholeNumbers, 24) => static bytes => (bytes[0] << 8 | bytes[1] << 16 | bytes[2] << 24) / 2147483648f,
        (WholeNumbers, 32) => static bytes => BinaryPrimitives.ReadInt32LittleEndian(bytes) / 2147483648f,
        (Fractions, 32) => BinaryPrimitives.ReadSingleLittleEndian,
        _ => null,
    };
}
