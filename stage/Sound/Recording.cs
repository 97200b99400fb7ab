namespace Stage;

/// <summary>
/// The samples of a clip. Voices hold it by themselves, so that a sound plays on when its clip is released.
/// Of a long file only the beginning is kept, from which a voice starts at once while the decoder gets ahead.
/// </summary>
internal sealed class Recording
{
    public static readonly Recording Silence = new([], OpusFile.Rate, 1);

    private const int LongestWhole = 5 * OpusFile.Rate;
    private const int Beginning = OpusFile.Rate / 4;

    private readonly float[] _samples;
    private int _faults;

    public Recording(float[] samples, int rate, int channels)
    {
        _samples = samples;
        Rate = rate;
        Channels = channels;
        Frames = LoopEnd = samples.Length / channels;
    }

    public Recording(OpusFile file)
    {
        Rate = OpusFile.Rate;
        Channels = file.Channels;
        Frames = file.Frames;
        LoopStart = file.LoopStart;
        LoopEnd = file.LoopEnd;
        if (Frames > LongestWhole)
            Streamed = file;

        _samples = new float[(Streamed == null ? Frames : Beginning) * Channels];
        var reader = new OpusReader(file);
        for (int at = 0, frames; at < _samples.Length; at += frames * Channels)
            if ((frames = reader.Read(_samples.AsSpan(at))) == 0)
                throw new InvalidDataException("it ends too early");
    }

    public string Name { get; init; } = "";
    public int Rate { get; }
    public int Channels { get; }
    public int Frames { get; }
    public int LoopStart { get; }
    public int LoopEnd { get; }

    /// <summary>The file that a long sound is decoded from while it plays; null when all samples are in memory.</summary>
    public OpusFile? Streamed { get; }

    /// <summary>Those in memory, channels side by side.</summary>
    public ReadOnlySpan<float> Samples => _samples;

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
            var run = _samples.AsSpan(first * Channels, Math.Min(into.Length, (end - first) * Channels));
            run.CopyTo(into);
            into = into[run.Length..];
            first += run.Length / Channels;
        }
        into.Clear();
    }
}
