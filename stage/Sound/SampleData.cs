namespace Stage;

/// <summary>
/// The samples of a clip, kept in two bytes each. Voices hold it by themselves, so that a sound plays on when its clip is released.
/// Of a long file only the beginning is kept, from which a voice starts at once while the decoder gets ahead.
/// </summary>
internal sealed class SampleData
{
    public static readonly SampleData Silence = new([], OpusFile.Rate, 1);

    private const int Beginning = OpusFile.Rate / 4;

    /// <summary>One step of a kept sample. Decoders reach a little beyond 1, so there is room up to 2.</summary>
    private const float Unit = 1f / (1 << 14);

    private readonly Lazy<short[]> _samples;
    private int _faults;

    /// <param name="samples">As <see cref="Keep"/> gives them, those of two channels side by side.</param>
    public SampleData(short[] samples, int rate, int channels)
    {
        if (channels is not (1 or 2) || samples.Length % channels != 0 || rate < 1)
            throw new ArgumentException($"{samples.Length} samples at {rate} a second make no sound of {channels} channels");
        _samples = new Lazy<short[]>(samples);
        Rate = rate;
        Channels = channels;
        Frames = LoopEnd = samples.Length / channels;
    }

    /// <param name="longestWhole">In seconds. What is longer is decoded while it plays.</param>
    /// <param name="decodesNow">Or else when it is first heard.</param>
    public SampleData(OpusFile file, int longestWhole = 5, bool decodesNow = true)
    {
        Rate = OpusFile.Rate;
        Channels = file.Channels;
        Frames = file.Frames;
        LoopStart = file.LoopStart;
        LoopEnd = file.LoopEnd;
        if (Frames > longestWhole * OpusFile.Rate)
            Streamed = file;

        var kept = Streamed == null ? Frames : Beginning;
        _samples = new Lazy<short[]>(() => Decode(file, kept));
        if (decodesNow)
            _ = _samples.Value;
    }

    public string Name { get; init; } = "";
    public int Rate { get; }
    public int Channels { get; }
    public int Frames { get; }
    public int LoopStart { get; }
    public int LoopEnd { get; }

    /// <summary>The file that a long sound is decoded from while it plays; null when all samples are in memory.</summary>
    public OpusFile? Streamed { get; }

    /// <summary>How many samples of each channel are in memory, from the beginning on.</summary>
    public int KeptFrames => _samples.Value.Length / Channels;

    /// <summary>A decoded sample, which lies between -1 and 1, in two bytes.</summary>
    public static short Keep(float sample) => (short)Math.Clamp(MathF.Round(sample / Unit), short.MinValue, short.MaxValue);

    /// <summary>A long file may turn out damaged while it plays, on any thread; the log hears of it once.</summary>
    public void ReportFault(Log log, string fault)
    {
        if (Interlocked.Increment(ref _faults) == 1)
            log.Write(new(LogLevel.Error, $"Sound \"{Name}\" is damaged and falls silent: {fault}"));
    }

    /// <summary>Copies samples in the order in which they play, with silence around the sound.</summary>
    /// <param name="first">May lie one before the sound's start, or before the loop's start in later rounds.</param>
    public void Read(int first, bool loops, bool laterRound, Span<float> into)
    {
        var end = loops ? LoopEnd : Frames;
        if (laterRound && first < LoopStart)
            first = LoopEnd - 1;
        if (first < 0)
        {
            into[..Channels].Clear();
            into = into[Channels..];
            first = 0;
        }

        while (into.Length > 0)
        {
            if (first >= end)
            {
                if (!loops || end == LoopStart)
                    break;
                first = LoopStart;
            }
            var run = _samples.Value.AsSpan(first * Channels, Math.Min(into.Length, (end - first) * Channels));
            for (var i = 0; i < run.Length; i++)
                into[i] = run[i] * Unit;
            into = into[run.Length..];
            first += run.Length / Channels;
        }
        into.Clear();
    }

    private static short[] Decode(OpusFile file, int frames)
    {
        var samples = new short[frames * file.Channels];
        var reader = new OpusReader(file);
        var decoded = new float[OpusFile.Rate / 50 * file.Channels];
        for (var at = 0; at < samples.Length;)
        {
            var read = reader.Read(decoded.AsSpan(0, Math.Min(decoded.Length, samples.Length - at)));
            if (read == 0)
                throw new InvalidDataException("it ends too early");
            foreach (var sample in decoded.AsSpan(0, read * file.Channels))
                samples[at++] = Keep(sample);
        }
        return samples;
    }
}
