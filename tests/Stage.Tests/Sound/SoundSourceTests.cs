/*
 * Checks a SoundSource frame by frame: starting, scheduling, pausing, moving, switching off and
 * copying. The clip from Steps holds a rising ramp, so the value of a sample tells which frame of
 * the clip is heard. The constructor puts one source on the object "Radio"; tests change it and
 * then call Render, which is what moves the mixer's time on. Results are therefore exact counts of
 * frames at 48000 a second, and the order of changes and Render calls matters.
 */
namespace Stage.Tests;

public sealed class SoundSourceTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SoundSource _source = new();
    private readonly SceneObject _object;

    public SoundSourceTests()
    {
        _source.Clip = Steps(1000);
        _object = _host.Root.Add("Radio", _source);
    }

    private Mixer Mixer => _host.Host.Mixer;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Scheduled_clips_follow_each_other_without_a_gap()
    {
        var other = new SoundSource { Clip = Steps(1000) };
        _object.Add(other);
        // An odd number of frames first, so that the start doesn't depend on a clock at zero.
        Render(777);
        var start = Mixer.Clock + 0.1;
        _source.PlayAt(start);
        other.PlayAt(start + (double)_source.Clip!.Samples / _source.Clip.Rate);
        Assert.True(_source.IsPlaying && other.IsPlaying);

        var heard = Render(7000);
        // The start lies 0.1 seconds ahead, 4800 frames. Two clips of 1000 frames then fill 4800
        // to 6799, and the ramp begins again at 5800 with no frame between. Both sources count as
        // playing while they still wait.
        for (var i = 0; i < 7000; i++)
            Assert.Equal(i is < 4800 or >= 6800 ? 0 : Step((i - 4800) % 1000), heard[i]);
        Assert.False(_source.IsPlaying || other.IsPlaying);
    }

    [Fact]
    public void Pausing_holds_the_position_and_continuing_goes_on_from_it()
    {
        _source.Play();
        Render(300);
        _source.Pause();
        Assert.True(_source is { IsPlaying: false, IsPaused: true });
        Render(600);
        // The 600 frames rendered during the pause don't move the position.
        Assert.Equal(300 / 48000.0, _source.Position);

        _source.Resume();
        Assert.True(_source is { IsPlaying: true, IsPaused: false });
        Assert.Equal(Step(300 + 299), Render(300)[299]);
        // 600 frames have been heard, so 401 more go one past the end of 1000, and the position
        // returns to 0.
        Render(401);
        Assert.True(_source is { IsPlaying: false, Position: 0 });
    }

    [Fact]
    public void A_start_that_was_paused_keeps_the_rest_of_its_delay()
    {
        _source.PlayAfter(0.01f);
        Render(180);
        _source.Pause();
        Render(1000);
        _source.Resume();
        var heard = Render(400);
        // The delay is 480 frames, of which 180 had passed, so 300 are left. Frame 300 is the
        // ramp's first value, which is 0 as well; only frame 301 shows that it has begun.
        Assert.Equal(0, heard[299]);
        Assert.Equal(Step(1), heard[301]);
    }

    [Fact]
    public void The_position_can_be_set_before_and_while_playing()
    {
        _source.Position = 500 / 48000.0;
        _source.Play();
        Assert.Equal(Step(799), Render(300)[299]);
        _source.Position = 100 / 48000.0;
        Assert.Equal(Step(399), Render(300)[299]);
        // Playing again starts from the beginning, not from the position set before.
        _source.Play();
        Assert.Equal(0, _source.Position);
    }

    [Fact]
    public void Other_clips_play_once_over_the_running_one()
    {
        _source.Play();
        _source.PlayOnce(SoundClip.FromSamples("tap", [0, 0.5f, 0]), 0.5f);
        // The tap's middle sample adds 0.5 * 0.5 = 0.25 to the ramp. The position below is still
        // that of the source's own clip.
        Assert.Equal(Step(1) + 0.25f, Render(10)[1], 0.00001f);
        Assert.Equal(10 / 48000.0, _source.Position);

        _source.Clip = null;
        _source.PlayOnce(Steps(1000));
        // Without a clip of its own, the source counts as playing for as long as the other clip
        // lasts.
        Assert.True(_source.IsPlaying);
        Render(1000);
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void Another_clip_silences_the_one_before()
    {
        _source.Play();
        Render(10);
        _source.Clip = null;
        Assert.False(_source.IsPlaying);
        _source.Play();
        Assert.False(_source.IsPlaying);
        // IsPlaying is false at once, but the mixer is given 300 frames to drop the voice.
        Render(300);
        Assert.Equal(0, Mixer.VoiceCount);
    }

    [Fact]
    public void It_plays_whenever_it_is_switched_on_and_is_silent_when_off()
    {
        _source.PlayOnEnable = true;
        // Both ways of switching off must act alike: starts made while off are lost, and switching
        // on plays from the first frame.
        Action<bool>[] switches = [on => _source.Enabled = on, on => _object.Active = on];
        foreach (var turn in switches)
        {
            turn(false);
            _source.Play();
            _source.PlayOnce(_source.Clip);
            Assert.False(_source.IsPlaying);
            Render(300);
            Assert.Equal(0, Mixer.VoiceCount);

            turn(true);
            Assert.True(_source.IsPlaying);
            Assert.Equal(Step(5), Render(10)[5]);
        }
    }

    [Fact]
    public void Volume_mute_and_pitch_reach_what_already_sounds()
    {
        _source.Loops = true;
        _source.Play();
        Render(10);
        _source.Mute = true;
        // The first 300 frames after muting may still carry sound; the 100 after them may not. The
        // source goes on playing unheard.
        Render(300);
        Assert.All(Render(100), s => Assert.Equal(0, s));
        Assert.True(_source.IsPlaying);

        _source.Pitch = 2;
        var before = _source.Position;
        Render(100);
        // At double pitch, 100 frames of the mix use up 200 of the clip.
        Assert.Equal(before + 200 / 48000.0, _source.Position, 0.0000001);
    }

    [Fact]
    public void What_another_component_starts_while_waking_is_heard()
    {
        var source = new SoundSource { Clip = Steps(1000) };
        // The Ringer is given ahead of the source that it starts, and waking the source must not
        // undo what was started or paused from OnWake.
        _host.Root.Add("Bell", new Ringer { Source = source }, source);
        Assert.True(source.IsPlaying);
        Assert.Equal(Step(5), Render(10)[5]);

        var paused = new SoundSource { Clip = Steps(1000) };
        _host.Root.Add("Held bell", new Ringer { Source = paused, Pauses = true }, paused);
        Assert.True(paused is { IsPlaying: false, IsPaused: true });
        paused.Resume();
        Assert.True(paused.IsPlaying);
    }

    [Fact]
    public void A_copy_has_the_same_settings_and_is_silent()
    {
        _source.Volume = 3;
        _source.Group = Mixer.Master.Add("Music");
        _source.Play();
        Render(10);
        var copy = _object.Copy().Get<SoundSource>()!;
        // The volume of 3 comes out as 1, the highest a source takes.
        Assert.Equal((_source.Clip, 1, _source.Group), (copy.Clip, copy.Volume, copy.Group));
        Assert.True(copy is { IsPlaying: false, Position: 0 });
    }

    /// <summary>
    /// Dividing by a power of two is exact in a float, so tests can compare most samples without a
    /// tolerance. 1000 frames stay below 0.5.
    /// </summary>
    private static float Step(int frame) => frame / 2048f;

    private static SoundClip Steps(int length)
    {
        var samples = new float[length];
        for (var i = 0; i < length; i++)
            samples[i] = Step(i);
        return SoundClip.FromSamples("steps", samples);
    }

    /// <summary>The left channel.</summary>
    private float[] Render(int frames)
    {
        var stereo = new float[frames * 2];
        Mixer.Render(stereo);
        var left = new float[frames];
        for (var i = 0; i < frames; i++)
            left[i] = stereo[2 * i];
        return left;
    }

    private sealed class Ringer : Component
    {
        public SoundSource? Source;
        public bool Pauses;

        protected internal override void OnWake()
        {
            Source!.Play();
            if (Pauses)
                Source.Pause();
        }
    }
}
