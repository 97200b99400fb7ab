/*
 * Checks that SoundFile.Read makes a clip from the bytes of a WAV, Ogg, MP3 or Opus file and
 * refuses bad ones with InvalidDataException. The bytes come from small files next to the tests,
 * from OpusWriter, or from headers put together here. Good input is judged by the samples it
 * gives; bad input is made by cutting, flipping or rewriting bytes, and no other exception may
 * come out.
 */
using System.Buffers.Binary;

namespace Stage.Tests;

public sealed class SoundFileTests
{
    private const int Rate = 22050;

    /// <summary>A quarter of a second of a tone, as other programs write it.</summary>
    [Theory]
    [InlineData("tone.wav")]
    [InlineData("tone.ogg")]
    [InlineData("tone.mp3")]
    public void Files_of_each_kind_give_their_sound(string file)
    {
        var clip = SoundFile.Read("tone", FileOf(file));
        var samples = new float[clip.Samples];
        clip.SampleData.Read(0, loops: false, laterRound: false, samples);

        Assert.Equal((Rate, 1), (clip.Rate, clip.Channels));
        Assert.InRange(clip.Seconds, 0.24f, 0.35f);
        // The peak proves the scale, and the count of upward passes through 0.25 proves the pitch:
        // 440 a second make 110 in a quarter of a second.
        Assert.Equal(0.5f, samples.Max(), 0.05f);
        // A tone of 440 Hz rises that often.
        Assert.InRange(samples.Zip(samples.Skip(1)).Count(pair => pair.First < 0.25f && pair.Second >= 0.25f), 105, 115);
    }

    [Fact]
    public void A_long_tune_takes_little_memory_while_it_is_read()
    {
        var tune = Enumerable.Repeat(FileOf("tone.mp3"), 200).SelectMany(bytes => bytes).ToArray();

        // The tune is built before the count starts, so only reading is measured. The count
        // includes memory already freed again; a float for each sample takes 4 of the bytes
        // allowed.
        var before = GC.GetAllocatedBytesForCurrentThread();
        var clip = SoundFile.Read("tune", tune);
        var taken = GC.GetAllocatedBytesForCurrentThread() - before;

        Assert.True(clip.Seconds > 40);
        Assert.InRange(taken / clip.Samples, 0, 12);
    }

    [Fact]
    public void A_small_file_with_hours_of_silence_is_refused()
    {
        // At 48000 Hz, in stereo.
        byte[] frame = [0xFF, 0xFB, 0x14, .. new byte[93]];
        // Each frame has 96 bytes and stands for 1152 samples per channel. The 150000 frames are
        // 14.4 MB of file, but 172.8 million samples per channel once decoded.
        var hour = Enumerable.Repeat(frame, 3600 * 48000 / 1152).SelectMany(bytes => bytes).ToArray();
        Assert.Contains("128 MB", Assert.Throws<InvalidDataException>(() => SoundFile.Read("silence", hour)).Message);
    }

    [Fact]
    public void A_small_file_that_promises_billions_of_comments_is_refused()
    {
        var tone = FileOf("tone.ogg");
        // The search starts at 1 to pass over the first page and find the second, which holds the
        // comments. The spans are views of the tone array, so writing to them changes the file
        // itself.
        var start = tone.AsSpan(1).IndexOf("OggS"u8) + 1;
        var page = tone.AsSpan(start, OggPage.Read(tone.AsSpan(start)).Length);
        var comments = page[(page.IndexOf("\x03vorbis"u8) + 7)..];
        // The maker's text comes first, as a length of 4 bytes and then the text; the number of
        // comments follows it.
        BinaryPrimitives.WriteInt32LittleEndian(comments[(4 + BinaryPrimitives.ReadInt32LittleEndian(comments))..], int.MaxValue);
        // The checksum is made anew over a cleared field. Otherwise the page could be refused for
        // its checksum before the comments are looked at.
        page.Slice(22, 4).Clear();
        BinaryPrimitives.WriteUInt32LittleEndian(page[22..], OggChecksum.Add(0, page));
        Assert.Contains("comments", Assert.Throws<InvalidDataException>(() => SoundFile.Read("tone", tone)).Message);
    }

    [Fact]
    public void Opus_is_known_by_its_content() => Assert.Equal(9600, SoundFile.Read("tone", OpusWriter.Tone(9600)).Samples);

    /// <summary>
    /// Samples of 8 bits are unsigned around 128, so 192 gives (192 - 128) / 128 = 0.5. The wider
    /// ones are signed: -0x400000 / 0x800000 = -0.5. Kind 3 holds the bits of a float, and
    /// 0x3f000000 is 0.5.
    /// </summary>
    [Theory]
    [InlineData(1, 8, 192, 0.5f)]
    [InlineData(1, 16, 0x4000, 0.5f)]
    [InlineData(1, 24, -0x400000, -0.5f)]
    [InlineData(1, 32, 0x40000000, 0.5f)]
    [InlineData(3, 32, 0x3f000000, 0.5f)]
    public void Plain_samples_come_in_all_sizes(short kind, short bits, int sample, float expected)
    {
        var file = new byte[44 + bits / 8];
        "RIFF    WAVEfmt "u8.CopyTo(file);
        file[16] = 16;
        BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(20), kind);
        file[22] = 1;
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(24), Rate);
        BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(34), bits);
        "data"u8.CopyTo(file.AsSpan(36));
        // The header promises 255 bytes though just one sample follows, and that sample must still
        // be read.
        file[40] = 255;
        BitConverter.GetBytes(sample).AsSpan(0, bits / 8).CopyTo(file.AsSpan(44));

        var read = new float[1];
        SoundFile.Read("one", file).SampleData.Read(0, loops: false, laterRound: false, read);
        Assert.Equal(expected, read[0], 0.001f);
    }

    [Theory]
    [InlineData("tone.wav")]
    [InlineData("tone.ogg")]
    [InlineData("tone.mp3")]
    public void Damaged_files_say_so_or_give_what_is_left(string file)
    {
        var whole = FileOf(file);
        for (var length = 0; length < whole.Length; length += 37)
            Survives(whole[..length]);
        for (var at = 0; at < whole.Length; at += 23)
        {
            var damaged = (byte[])whole.Clone();
            damaged[at] ^= 0x55;
            Survives(damaged);
        }
        Assert.Throws<InvalidDataException>(() => SoundFile.Read("none", []));
    }

    /// <summary>
    /// Passes if some sound is left or the file is refused with InvalidDataException. An empty clip
    /// or another exception fails the test.
    /// </summary>
    private static void Survives(byte[] file)
    {
        try
        {
            Assert.NotEqual(0, SoundFile.Read("damaged", file).Samples);
        }
        catch (InvalidDataException)
        {
        }
    }

    private static byte[] FileOf(string name) => File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sound", "files", name));
}
