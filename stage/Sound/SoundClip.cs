namespace Stage;

/// <summary>A sound that any number of sources play at once.</summary>
public sealed class SoundClip : Asset
{
    /// <summary>In seconds. Most of what is longer is speech, which would take much memory for being heard once.</summary>
    private const int LongestWhole = 2;

    /// <summary>In seconds. Decoding makes garbage, and that of a short loop would never end.</summary>
    private const int LongestWholeLoop = 5;

    private string? _fault;

    private SoundClip() { }

    public float Seconds => (float)((double)Samples / Rate);

    /// <summary>Its length in samples of each channel.</summary>
    public int Samples => SampleData.Frames;

    /// <summary>Samples a second.</summary>
    public int Rate => SampleData.Rate;

    public int Channels => SampleData.Channels;

    internal SampleData SampleData { get; private set; } = SampleData.Silence;

    /// <summary>Works on any thread. A damaged file, or one that can't be read, gives a silent clip and one line in the log.</summary>
    /// <param name="decodesNow">Or else when it is first heard.</param>
    internal static SoundClip Read(string name, Func<ReadOnlyMemory<byte>> file, bool decodesNow = true)
    {
        var clip = new SoundClip { Name = name };
        try
        {
            var opus = new OpusFile(file());
            clip.SampleData = new SampleData(opus, opus.IsLoop ? LongestWholeLoop : LongestWhole, decodesNow) { Name = name };
        }
        catch (Exception error)
        {
            // The decoder has many ways to stumble over a damaged packet.
            clip._fault = error.Message;
        }
        if (Host.CurrentOrNull != null)
            clip.ReportFault();
        return clip;
    }

    /// <summary>A clip that plays these samples and has their name.</summary>
    internal static SoundClip From(SampleData samples) => new() { Name = samples.Name, SampleData = samples };

    /// <summary>A sound made by code. Samples lie between -1 and 1, those of two channels side by side.</summary>
    public static SoundClip FromSamples(string name, float[] samples, int rate = Mixer.Rate, int channels = 1) =>
        From(new SampleData(Array.ConvertAll(samples, SampleData.Keep), rate, channels) { Name = name });

    /// <summary>Plays it once, from code that needs no source.</summary>
    /// <param name="pitch">Another one each time keeps a sound fresh that is heard by the dozen.</param>
    public void PlayOnce(float volume = 1, MixGroup? group = null, float pitch = 1) =>
        Host.Current.Mixer.Start(this, SourcelessVoice(volume, group, pitch));

    /// <summary>
    /// Plays it once at a point of the world: the farther the main camera is, the softer, and silent from <paramref name="reach"/> on.
    /// </summary>
    public void PlayOnceAt(Vector2 point, float reach, float volume = 1, MixGroup? group = null, float pitch = 1) =>
        Host.Current.Mixer.Start(this, new SpatialSound(SourcelessVoice(volume, group, pitch), volume, point, reach));

    /// <summary>Ends all that <see cref="PlayOnce"/> and <see cref="PlayOnceAt"/> have begun, which no scene change does.</summary>
    public static void FadeOutOneShots(float seconds) => Host.Current.Mixer.FadeOutSourceless(seconds);

    /// <summary>Clips are made on workers, which have no log: the game's thread tells what was wrong, once.</summary>
    internal void ReportFault()
    {
        if (_fault != null)
            Log.Error($"Sound \"{Name}\" is damaged and stays silent: {_fault}");
        _fault = null;
    }

    protected override void OnRelease() => SampleData = SampleData.Silence;

    private Voice SourcelessVoice(float volume, MixGroup? group, float pitch) =>
        new(SampleData) { Volume = volume, Pitch = pitch, Group = group, IsSourceless = true };
}
