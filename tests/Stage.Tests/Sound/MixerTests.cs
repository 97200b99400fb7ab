/*
 * Checks the mixer by comparing the samples it gives out. Render takes them straight from the
 * mixer without a game frame, while Ask plays the sound device: it feeds a buffer and then runs a
 * frame. When nobody asks, the host's frames move the sounds on themselves, 800 sample frames for
 * each at 48,000 a second. Buffers hold left and right in turn, so they are twice as long as the
 * number of frames, and neighbours on one side are two places apart.
 */
namespace Stage.Tests;

public sealed class MixerTests : IDisposable
{
    private readonly TestHost _host = new();

    private Mixer Mixer => _host.Host.Mixer;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Clips_sound_sample_for_sample_and_add_up()
    {
        SoundClip.FromSamples("left to right", [0.1f, 0, 0, 0.2f], channels: 2).PlayOnce();
        SoundClip.FromSamples("both", [0.3f, 0.3f, 0.3f]).PlayOnce(0.5f);
        // The mono clip gives 0.3 * 0.5 = 0.15 on both sides for three frames. The stereo clip
        // adds 0.1 on the left of the first and 0.2 on the right of the second; the fourth is
        // silent.
        AssertSamples([0.25f, 0.15f, 0.15f, 0.35f, 0.15f, 0.15f, 0, 0], Render(4));
        Assert.Equal(0, Mixer.VoiceCount);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 0)]
    public void A_sound_without_a_source_has_a_pitch_too(float pitch, int left)
    {
        // One frame plays 800 of the 1600 samples at pitch 1 and all of them at pitch 2.
        SoundClip.FromSamples("pop", new float[1600]).PlayOnce(pitch: pitch);
        _host.Frame();
        Assert.Equal(left, Mixer.VoiceCount);
    }

    [Fact]
    public void One_shots_fade_out_and_end_while_a_source_plays_on()
    {
        SoundClip.FromSamples("long", Constant(0.4f, Mixer.Rate)).PlayOnce();
        _host.Root.Add(new SoundSource { Clip = SoundClip.FromSamples("hum", Constant(0.125f, Mixer.Rate)) }).Play();

        SoundClip.FadeOutOneShots(0.2f);

        // Halfway through the fade, about 0.2 of the 0.4 is left on top of the source's 0.125.
        Assert.InRange(Render(Mixer.Rate / 10)[^1], 0.25f, 0.4f);
        // The render comes first in the pair, so the voices are counted after the fade has ended.
        Assert.Equal((0.125f, 1), (Render(Mixer.Rate / 5)[^1], Mixer.VoiceCount));
    }

    [Theory]
    [InlineData(1000, 1)]
    [InlineData(300_000, 1)]
    [InlineData(1000, 2.5f)]
    [InlineData(1000, 0.3f)]
    public void Without_a_device_sounds_last_their_length(int samples, float pitch)
    {
        var voice = Play(SoundClip.FromSamples("long", new float[samples]), pitch: pitch);
        var frames = 0;
        for (; !voice.Ended; frames++)
            _host.Frame();
        // A begun frame counts whole: 1000 samples at pitch 0.3 last 3333 sample frames, which is
        // 4.2 game frames and so 5.
        Assert.Equal((int)Math.Ceiling(samples / pitch / 800), frames);
    }

    [Fact]
    public void The_game_takes_over_a_second_after_the_device_has_fallen_silent_until_it_asks_again()
    {
        var voice = Play(SoundClip.FromSamples("long", Constant(0.5f, 10 * Mixer.Rate)));
        for (var i = 0; i < 90; i++)
            Ask(1000);
        // The device asked for 1000 in each frame instead of 800, and the voice keeps to the
        // device.
        Assert.Equal(90_000, voice.Position);

        _host.Play(0.9f);
        Assert.Equal(90_000, voice.Position);
        _host.Play(1.1f);
        // Of the two silent seconds the first is waited out, so the game has played only about
        // one.
        Assert.InRange(voice.Position, 90_000 + 0.95 * Mixer.Rate, 90_000 + 1.05 * Mixer.Rate);

        var left = voice.Position;
        // Two leading zeros stand for the silence before, so the check below also covers the first
        // samples heard after the return.
        var heard = new List<float> { 0, 0 };
        for (var i = 0; i < 90; i++)
            heard.AddRange(Ask(1000));
        Assert.Equal(left + 90_000, voice.Position);
        for (var i = 2; i < heard.Count; i++)
            Assert.Equal(heard[i - 2], heard[i], 0.0031f);
    }

    [Fact]
    public void Neither_a_pause_nor_a_long_frame_looks_like_a_silent_device()
    {
        var voice = Play(SoundClip.FromSamples("long", new float[10 * Mixer.Rate]));
        Ask(1000);
        // One very long frame and a minute of pause would each be more than the second of silence,
        // but neither may move the voice on.
        _host.Host.Frame(seconds: 60);
        _host.Host.Pause(true);
        _host.Play(60);
        _host.Host.Pause(false);
        _host.Frame();
        Assert.Equal(1000, voice.Position);
    }

    [Fact]
    public void The_listener_hears_what_the_silent_game_would_play()
    {
        var heard = new List<float>();
        Mixer.Listener = samples => heard.AddRange(samples);
        SoundClip.FromSamples("constant", Constant(0.5f, 1000)).PlayOnce();
        _host.Play(2 / 60f);
        // Two frames of 800 on two sides make 3200 samples; the clip fills 1000 of the 1600 on
        // both sides, hence 2000.
        Assert.Equal(3200, heard.Count);
        Assert.Equal(2000, heard.Count(s => s == 0.5f));
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(0.8f)]
    [InlineData(1.37f)]
    [InlineData(2)]
    public void Pitch_keeps_a_tone_pure(float pitch)
    {
        var tone = new float[9600];
        for (var i = 0; i < tone.Length; i++)
            tone[i] = MathF.Sin(i * 0.1f);
        Play(SoundClip.FromSamples("tone", tone), pitch: pitch);
        var heard = Render(4000);
        // Starts at 10 to leave out the beginning. The 0.7 is the volume that Play gives by
        // default, and even at pitch 2 the tone is longer than what is rendered.
        for (var i = 10; i < 4000; i++)
            Assert.Equal(MathF.Sin(i * pitch * 0.1f) * 0.7f, heard[2 * i], 0.001f);
    }

    [Fact]
    public void Other_rates_are_played_at_their_own_speed()
    {
        var voice = Play(SoundClip.FromSamples("slow", new float[24_000], rate: 24_000));
        // 24,000 samples at half the mixer's rate last 48,000 frames, so one frame before that the
        // voice must still be playing.
        Render(47_999);
        Assert.False(voice.Ended);
        Render(1);
        Assert.True(voice.Ended);
    }

    [Fact]
    public void A_long_file_loops_without_a_gap()
    {
        const int length = 245_000;
        var file = OpusWriter.Tone(length, channels: 2);
        var reader = new OpusReader(new OpusFile(file));
        var once = new float[length * 2];
        // Reads piece by piece until nothing is left; a frame has two samples, so the place moves
        // by twice the frames read.
        for (int at = 0, frames; (frames = reader.Read(once.AsSpan(at))) > 0; at += frames * 2) { }

        Play(SoundClip.Read("tune", () => file), loop: true, volume: 1);
        // The last 1000 frames must be the file's beginning again. Volume 1 lets the samples be
        // compared as they were decoded.
        AssertSamples([.. once, .. once[..2000]], Render(length + 1000));
    }

    [Fact]
    public void The_decoding_worker_keeps_ahead_of_a_stream()
    {
        var clip = SoundClip.Read("tune", () => OpusWriter.Tone(250_000));
        using var worker = new StreamDecoder();
        var stream = new SoundStream(clip.SampleData, 0, _host.Host.Log);
        worker.Add(stream);
        var part = new float[1000];
        for (var at = 0; at < 250_000; at += part.Length)
        {
            // Decoding runs on another thread, so each part is tried again for up to ten seconds
            // until it is there.
            Assert.True(SpinWait.SpinUntil(() => stream.Read(at, part), 10_000), $"Nothing decoded at {at}");
            // Opus doesn't keep samples exactly, so the tone is compared only roughly, in the
            // middle of each part.
            Assert.Equal(OpusWriter.ToneAt(at + 500), part[500], 0.05f);
        }
        worker.Remove(stream);
        stream.Close();
    }

    [Fact]
    public void Loudness_changes_ends_and_pauses_do_not_click()
    {
        var group = Mixer.Master.Add("Music", "musicVolume");
        var voice = Play(SoundClip.FromSamples("constant", Constant(0.7f, 48_000)), loop: true);
        voice.Group = group;
        var heard = new List<float>(Render(500));
        Action[] changes =
        [
            () => voice.Volume = 0.1f, () => voice.Volume = 1, () => group.Volume = -80, () => group.Volume = 0,
            () => _host.Host.Pause(true), () => _host.Host.Pause(false), voice.Release,
        ];
        foreach (var change in changes)
        {
            change();
            heard.AddRange(Render(500));
        }
        for (var i = 2; i < heard.Count; i++)
            Assert.Equal(heard[i - 2], heard[i], 0.0031f);
        // The limit above allows a change of 0.7 within about 226 frames, so the 500 after the
        // release are enough to reach silence and drop the voice.
        Assert.Equal(0, heard[^1]);
        Assert.Equal(0, Mixer.VoiceCount);
    }

    [Fact]
    public void While_the_app_is_paused_the_mix_stands_still()
    {
        var voice = Play(SoundClip.FromSamples("constant", Constant(0.5f, 48_000)));
        _host.Host.Pause(true);
        // Gives the fade into the pause time to end before the clock and the position are noted.
        Render(500);
        var (clock, position) = (Mixer.Clock, voice.Position);
        Assert.All(Render(2000), s => Assert.Equal(0, s));
        Assert.Equal((clock, position), (Mixer.Clock, voice.Position));
    }

    [Fact]
    public void Too_many_loud_sounds_stay_within_full_volume()
    {
        for (var i = 0; i < 20; i++)
            SoundClip.FromSamples("loud", [0.05f, 0.9f, -0.9f]).PlayOnce();
        // Twenty times 0.9 would be 18, far beyond full volume.
        Assert.All(Render(3), s => Assert.InRange(s, -1, 1));
    }

    [Fact]
    public void Mixing_makes_no_garbage()
    {
        for (var i = 0; i < 10; i++)
            Play(SoundClip.FromSamples("loop", new float[5000]), pitch: 0.5f + i * 0.1f, loop: true);
        // Made outside of the measured call, so that only the mixer's own allocations count.
        var samples = new float[1600];
        Assert.Equal(0, Garbage.Of(() => Mixer.Render(samples)));
    }

    private Voice Play(SoundClip clip, float pitch = 1, bool loop = false, float volume = 0.7f)
    {
        // Builds the voice itself, so that tests can follow its position and change it while it
        // plays.
        var voice = new Voice(clip.SampleData) { Pitch = pitch, Loops = loop, Volume = volume };
        Mixer.Start(clip, voice);
        return voice;
    }

    /// <summary>A frame in which the sound device has asked for samples.</summary>
    private float[] Ask(int frames)
    {
        var samples = new float[frames * 2];
        Mixer.Feed(samples);
        _host.Frame();
        return samples;
    }

    private float[] Render(int frames)
    {
        var samples = new float[frames * 2];
        Mixer.Render(samples);
        return samples;
    }

    private static float[] Constant(float value, int length)
    {
        var samples = new float[length];
        samples.AsSpan().Fill(value);
        return samples;
    }

    private static void AssertSamples(float[] expected, float[] heard)
    {
        Assert.Equal(expected.Length, heard.Length);
        for (var i = 0; i < expected.Length; i++)
            Assert.Equal(expected[i], heard[i], 0.0001f);
    }
}
