namespace Stage;

/// <summary>A sound that any number of sources play at once.</summary>
public sealed class SoundClip : Asset
{
    private Recording _recording = Recording.Silence;
    private string? _fault;

    private SoundClip() { }

    public float Seconds => (float)((double)Samples / Rate);

    /// <summary>Its length in samples of each channel.</summary>
    public int Samples => _recording.Frames;

    /// <summary>Samples a second.</summary>
    public int Rate => _recording.Rate;

    public int Channels => _recording.Channels;

    internal Recording Recording => _recording;

    /// <summary>Works on any thread. A damaged file gives a silent clip and one line in the log.</summary>
    public static SoundClip FromOpus(string name, ReadOnlyMemory<byte> file)
    {
        var clip = new SoundClip { Name = name };
        try
        {
            clip._recording = new Recording(new OpusFile(file)) { Name = name };
        }
        catch (Exception error)
        {
            // The decoder has many ways to stumble over a damaged packet.
            clip._fault = error.Message;
        }
        if (Host.CurrentOrNull is { } host)
            clip.ReportFault(host.Log);
        return clip;
    }

    /// <summary>A sound made by code. Samples lie between -1 and 1, those of two channels side by side.</summary>
    public static SoundClip FromSamples(string name, float[] samples, int rate = Mixer.Rate, int channels = 1)
    {
        if (channels is not (1 or 2) || samples.Length % channels != 0 || rate < 1)
            throw new ArgumentException($"{samples.Length} samples at {rate} a second make no sound of {channels} channels");
        return new SoundClip { Name = name, _recording = new Recording(samples, rate, channels) { Name = name } };
    }

    /// <summary>Plays it once, from code that needs no source.</summary>
    public void PlayOnce(float volume = 1, MixGroup? group = null) => Host.Current.Mixer.PlayOnce(this, volume, group);

    /// <summary>Clips are made on workers, which have no log: the game's thread tells what was wrong, once.</summary>
    internal void ReportFault(Log log)
    {
        if (_fault != null)
            log.Write(new(LogLevel.Error, $"Sound \"{Name}\" is damaged and stays silent: {_fault}"));
        _fault = null;
    }

    protected override void OnRelease() => _recording = Recording.Silence;
}
