using System.Buffers.Binary;
using NLayer;
using NVorbis;

namespace Stage;

/// <summary>Reads the bytes of sound files. Workers may do it.</summary>
public static class SoundFile
{
    /// <summary>128 MB in memory, which is eleven minutes in stereo. A small file can hold hours of silence.</summary>
    private const int MaxSamples = 1 << 26;

    /// <summary>
    /// An Opus, Vorbis, MP3 or WAV sound, whatever its file is called. Only a long Opus file is decoded while it plays, all others at once.
    /// Anything else and a damaged one are an <see cref="InvalidDataException"/> that says so.
    /// </summary>
    public static SoundClip Read(string name, byte[] file)
    {
        try
        {
            if (file.AsSpan().StartsWith("RIFF"u8))
                return WavFile.Read(name, file);
            if (!file.AsSpan().StartsWith("OggS"u8))
                return ReadMp3(name, file);
            return IsOpus(file) ? SoundClip.From(new SampleData(new OpusFile(file)) { Name = name }) : ReadVorbis(name, file);
        }
        catch (Exception error) when (error is not InvalidDataException)
        {
            // Decoders have many ways to stumble over damaged data.
            throw new InvalidDataException($"These {file.Length} bytes are no sound that can be played: {error.Message}", error);
        }
    }

    private static bool IsOpus(byte[] ogg) => ogg.AsSpan(0, Math.Min(ogg.Length, 64)).IndexOf("OpusHead"u8) >= 0;

    private static SoundClip ReadVorbis(string name, byte[] file)
    {
        CheckComments(new OggFile(file).Packets[1].Span);
        using var reader = new VorbisReader(new MemoryStream(file));
        return Make(name, reader.SampleRate, reader.Channels, reader.ReadSamples);
    }

    /// <summary>The decoder makes room for as many comments as a file promises, and this may be billions.</summary>
    private static void CheckComments(ReadOnlySpan<byte> header)
    {
        var maker = header["?vorbis".Length..];
        var comments = maker[(sizeof(int) + BinaryPrimitives.ReadInt32LittleEndian(maker))..];
        if (BinaryPrimitives.ReadUInt32LittleEndian(comments) > comments.Length / sizeof(int))
            throw new InvalidDataException("The sound promises more comments than it has");
    }

    private static SoundClip ReadMp3(string name, byte[] file)
    {
        using var reader = new MpegFile(new MemoryStream(file));
        return Make(name, reader.SampleRate, reader.Channels, reader.ReadSamples);
    }

    private static SoundClip Make(string name, int rate, int channels, Func<float[], int, int, int> read)
    {
        var samples = new List<short>();
        // A second, whatever a file says of its rate.
        var piece = new float[Math.Min(rate, OpusFile.Rate) * channels];
        while (read(piece, 0, piece.Length) is > 0 and var count)
        {
            if (samples.Count + count > MaxSamples)
                throw new InvalidDataException("The sound takes more than 128 MB: such a long one has to be an Opus file");
            foreach (var sample in piece.AsSpan(0, count))
                samples.Add(SampleData.Keep(sample));
        }
        if (samples.Count == 0)
            throw new InvalidDataException("There is no sound in the file");
        return SoundClip.From(new SampleData([.. samples], rate, channels) { Name = name });
    }
}
