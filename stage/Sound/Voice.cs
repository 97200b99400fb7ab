namespace Stage;

/// <summary>
/// One clip while it sounds. The game's thread may set volume, pitch, loop and group at any time;
/// all else happens inside the mixer's lock.
/// </summary>
internal sealed class Voice(SampleData sampleData, double position = 0, long start = 0)
{
    private const double FastestStep = 16;

    public volatile float Volume = 1;
    public volatile float Pitch = 1;
    public volatile bool Loops;
    public volatile bool Ended;

    /// <summary>Null for the mix's master.</summary>
    public volatile MixGroup? Group;

    private SoundStream? _stream;
    private GainRamp _gain;
    private double _position = position;
    private long _streamed;
    private float _fade = 1;
    private float _fadeStep;
    private bool _hasBegun;
    private bool _inLaterRound;
    private volatile bool _isReleased;

    /// <summary>Samples that one block needs at most.</summary>
    public static int LongestWindow(int frames) => 2 * Resampler.Reach(1, FastestStep, frames);

    /// <summary>The volume of a one-shot beside its source's.</summary>
    public float OwnVolume { get; init; } = 1;

    /// <summary>A clip played it by itself, so no scene takes it along.</summary>
    public bool IsSourceless { get; init; }

    /// <summary>The name of its clip.</summary>
    public string Name => sampleData.Name;

    /// <summary>When it begins on the mixer's clock, in samples; in the past when it began at once.</summary>
    public long Start => start;

    /// <summary>Where in its clip it is, in samples, with the share of the way to the next one.</summary>
    public double Position => Volatile.Read(ref _position);

    private double Step => Pitch > 0 ? Math.Min((double)Pitch * sampleData.Rate / Mixer.Rate, FastestStep) : 0;

    /// <summary>Fades out and ends.</summary>
    public void Release()
    {
        _isReleased = true;
        Ended = true;
    }

    /// <summary>Gets softer for so many samples, and ends.</summary>
    public void FadeOut(long frames) => _fadeStep = 1f / Math.Max(1, frames);

    /// <summary>Adds its next samples to the mix; false when it has ended.</summary>
    public bool Mix(Span<float> mix, long clock, Mixer mixer)
    {
        mix = mix[(2 * FramesUntilStart(mix.Length / 2, clock))..];
        var step = Step;
        if (!Loops && step > 0)
            mix = mix[..Math.Min(mix.Length, 2 * FramesUntilEnd(step))];
        if (mix.IsEmpty)
            return !_isReleased && !HasPlayed;

        SetGain(step, mixer);
        var frames = mix.Length / 2;
        var offset = _position - Math.Floor(_position);
        var window = mixer.Window.AsSpan(0, Resampler.Reach(offset, step, frames) * sampleData.Channels);
        if (!Read(window, mixer))
            return !_isReleased;

        var samples = mixer.VoiceSamples.AsSpan(0, mix.Length);
        Resampler.Run(window, sampleData.Channels, offset, step, samples);
        _gain.Add(samples, mix);
        Move(frames * step);
        Fade(frames);
        return !HasPlayed && !(_isReleased && _gain.IsSilent);
    }

    /// <summary>Goes on in time without a sound; false when it has ended.</summary>
    public bool Skip(int frames, long clock, StreamDecoder? decoder)
    {
        CloseStream(decoder);
        _gain.JumpTo(0);
        Move((frames - FramesUntilStart(frames, clock)) * Step);
        Fade(frames);
        return !_isReleased && !HasPlayed;
    }

    /// <summary>Called once, when the mixer has dropped it.</summary>
    public void Close(StreamDecoder? decoder)
    {
        Ended = true;
        CloseStream(decoder);
    }

    private bool HasPlayed => !Loops && _position >= sampleData.Frames;

    private int FramesUntilStart(int frames, long clock) => (int)Math.Clamp(start - clock, 0, frames);

    private int FramesUntilEnd(double step) =>
        (int)Math.Clamp(Math.Ceiling((sampleData.Frames - _position) / step), 0, int.MaxValue / 2);

    private void CloseStream(StreamDecoder? decoder)
    {
        if (_stream == null)
            return;
        decoder?.Remove(_stream);
        _stream.Close();
        _stream = null;
    }

    private void SetGain(double step, Mixer mixer)
    {
        var isHeard = !_isReleased && step > 0 && Volume > 0;
        var gain = isHeard ? Volume * _fade * (Group ?? mixer.Master).Gain : 0;

        // A sound's own beginning is heard as it is; from the middle on it fades in.
        if (!_hasBegun && _position == 0)
            _gain.JumpTo(gain);
        else
            _gain.MoveTo(gain);
        _hasBegun = true;
    }

    private bool Read(Span<float> window, Mixer mixer)
    {
        if (sampleData.Streamed == null)
        {
            sampleData.Read((int)_position - 1, Loops, _inLaterRound, window);
            return true;
        }
        if (_stream == null)
        {
            _stream = mixer.OpenStream(sampleData, (int)_position);
            _streamed = 0;
        }
        _stream.Loops = Loops;
        while (!_stream.Read(_streamed - 1, window))
            if (mixer.HasDecoder || !_stream.Fill())
                return false;
        return true;
    }

    private void Fade(int frames)
    {
        _fade -= frames * _fadeStep;
        if (_fade <= 0)
            Release();
    }

    private void Move(double way)
    {
        var next = _position + way;
        _streamed += (long)next - (long)_position;
        var length = sampleData.LoopEnd - sampleData.LoopStart;
        if (Loops && next >= sampleData.LoopEnd && length > 0)
        {
            next = sampleData.LoopStart + (next - sampleData.LoopStart) % length;
            _inLaterRound = true;
        }
        Volatile.Write(ref _position, next);
    }
}
