/*
 * Checks Opus sound on its way from file to mixer, with files that OpusWriter makes in memory.
 * Some tests take samples straight from an OpusReader and compare them with the tone or with a
 * full read. Others play a SoundClip in a TestHost and look at the mix and the log. Damage must
 * not surface as an exception there, but as silence and a single error.
 */
using System.Diagnostics;

namespace Stage.Tests;

public sealed class SoundClipTests
{
    [Theory]
    [InlineData(4800, 1)]
    [InlineData(48001, 2)]
    [InlineData(260_000, 2)]
    public void A_file_gives_exactly_the_samples_that_went_in(int frames, int channels)
    {
        var reader = new OpusReader(new OpusFile(OpusWriter.Tone(frames, channels)));
        var clip = SoundClip.Read("tone", () => OpusWriter.Tone(frames, channels));
        var samples = ReadAll(reader);

        Assert.Equal(frames * channels, samples.Length);
        Assert.Equal((frames, channels, 48000), (clip.Samples, clip.Channels, clip.Rate));
        // Opus is lossy, so values are compared roughly and away from both ends, while the length
        // above must be exact. The index picks the first channel of each frame.
        for (var frame = 1000; frame < frames - 1000; frame++)
            Assert.Equal(OpusWriter.ToneAt(frame), samples[frame * channels], 0.05f);
    }

    [Fact]
    public void A_long_file_can_be_read_from_anywhere()
    {
        var reader = new OpusReader(new OpusFile(OpusWriter.Tone(300_000)));
        var whole = ReadAll(reader);
        var part = new float[100];
        // From 299950 only 50 of the 300000 frames are left for a buffer of 100, which is why the
        // loop goes by what Read returned.
        foreach (var start in (int[])[0, 47_999, 48_000, 150_123, 299_950])
        {
            reader.MoveTo(start);
            var read = reader.Read(part);
            for (var i = 0; i < read; i++)
                Assert.Equal(whole[start + i], part[i], 0.01f);
        }
    }

    /// <summary>
    /// A loop has to end inside the 300000 frames: 96000 + 100000 = 196000 does, 250000 + 100000 =
    /// 350000 does not. Without a usable loop, start and end span the whole sound.
    /// </summary>
    [Theory]
    [InlineData("LOOPSTART=96000\0LOOPLENGTH=100000", 96_000, 196_000)]
    [InlineData("LOOPSTART=250000\0LOOPLENGTH=100000", 0, 300_000)]
    [InlineData("LOOPSTART=1\0LOOPLENGTH=99999999999999", 0, 300_000)]
    [InlineData(null, 0, 300_000)]
    public void Loop_tags_count_when_they_lie_inside_the_sound(string? tags, int start, int end)
    {
        var file = new OpusFile(OpusWriter.Tone(300_000, tag: tags));
        Assert.Equal((start, end), (file.LoopStart, file.LoopEnd));
    }

    [Fact]
    public void Damaged_files_give_a_silent_clip_and_one_line_in_the_log()
    {
        using var host = new TestHost();
        var file = OpusWriter.Tone(9600);
        var flipped = (byte[])file.Clone();
        flipped[^20] ^= 1;
        // The first page has 27 + 1 + 19 = 47 bytes, so file[47..] lacks just the head, and
        // file[..60] breaks off within the second page. A byte too many or a second file behind
        // the first counts as damage too.
        byte[][] damaged = [[], file[..^1], file[..60], file[47..], flipped, [.. file, 0], [.. file, .. file], new byte[10_000]];
        foreach (var bytes in damaged)
        {
            host.Entries.Clear();
            var clip = SoundClip.Read("broken", () => bytes);
            clip.PlayOnce();
            Assert.Equal(0, clip.Samples);
            Assert.Contains("Sound \"broken\" is damaged", Assert.Single(host.Errors));
        }
    }

    [Fact]
    public void What_a_worker_found_damaged_is_logged_when_it_is_first_played()
    {
        using var host = new TestHost();
        SoundClip? clip = null;
        // Reading on the worker must leave the log empty. The clip keeps what was found until
        // PlayOnce, and the second call adds no line.
        var worker = new Thread(() => clip = SoundClip.Read("broken", () => new byte[5]));
        worker.Start();
        worker.Join();
        Assert.Empty(host.Errors);
        clip!.PlayOnce();
        clip.PlayOnce();
        Assert.Single(host.Errors);
    }

    [Fact]
    public void A_long_file_that_is_damaged_further_on_falls_silent_there()
    {
        using var host = new TestHost();
        var file = new OggFile(OpusWriter.Tone(300_000));
        // The first two packets are the head and the tags, which File writes anew. The 312 given
        // to it below stands for the encoder's skip.
        var packets = file.Packets.Skip(2).Select(p => p.ToArray()).ToList();
        OpusWriter.Scratch(packets[100]);
        var clip = SoundClip.Read("scratched", () => OpusWriter.File(packets, 1, 312, 300_000));

        var samples = new float[2 * 300_000];
        for (var round = 0; round < 2; round++)
        {
            clip.PlayOnce();
            host.Host.Mixer.Render(samples);
        }
        // Packet 100 starts at frame 100 * 960 - 312 = 95688, index 191376 of the stereo mix. So
        // the tone must be heard before 180000 and be gone from 200000 on. Both rounds together
        // may log only one error.
        Assert.Contains(samples[..180_000], s => s > 0.4f);
        Assert.DoesNotContain(samples[200_000..], s => s != 0);
        Assert.Contains("Sound \"scratched\" is damaged", Assert.Single(host.Errors));
    }

    [Fact]
    public void Hostile_packets_behind_right_checksums_do_no_harm()
    {
        using var host = new TestHost();
        var random = new Random(7);
        var watch = Stopwatch.StartNew();
        // The fixed seed draws the same data in each run, with empty packets and channel counts of
        // 0 and 3 within its range. An exception or a run of 20 seconds fails the test.
        for (var round = 0; round < 100; round++)
        {
            var packets = new List<byte[]>();
            for (var i = 0; i < 20; i++)
            {
                packets.Add(new byte[random.Next(0, 300)]);
                random.NextBytes(packets[i]);
            }
            var clip = SoundClip.Read("hostile", () => OpusWriter.File(packets, random.Next(0, 4), 300, random.Next(20_000)));
            clip.PlayOnce();
            host.Host.Mixer.Render(new float[4800]);
        }
        Assert.True(watch.Elapsed.TotalSeconds < 20, $"It took {watch.Elapsed}");
    }

    private static float[] ReadAll(OpusReader reader)
    {
        // Room for 100 frames more than the file promises lets a reader that gives too many show
        // up in the length.
        var samples = new float[(reader.File.Frames + 100) * reader.File.Channels];
        int length = 0, frames;
        while ((frames = reader.Read(samples.AsSpan(length))) > 0)
            length += frames * reader.File.Channels;
        return samples[..length];
    }
}
