using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

/// <summary>
/// A room with an audio kit. The sounds "a" to "e" of the group "test" have a steady level of their own, so that the mix tells which of
/// them are heard.
/// </summary>
internal sealed class SoundRig : IDisposable
{
    private const string Sounds = "abcde";
    private const float Level = 1 / 64f;

    /// <summary>The lengths of the sounds.</summary>
    private static readonly int[] _milliseconds = [100, 200, 300, 1, 5];

    private readonly List<float> _mix = [];

    public SoundRig()
    {
        Host.Host.Mixer.Listener = samples => _mix.AddRange(samples);
        Host.Root.Add("Services", new DependencesBuilderProxy());
        var kit = Room.AddAudioKit(("test", [.. Sounds.Select(sound => (NamedSound)$"{sound}"), ("missing", "?")]), ("other", ["a"]));
        kit.Get<DependencyContainer>()!._clipProvider = kit.Add(Clips);
        Library = kit.Get<SoundDataProvider>()!._library;
    }

    public TestHost Host { get; } = new();

    public SceneObject Room { get; } = new("Room");

    public SoundLibrary Library { get; }

    public TestClips Clips { get; } = new();

    /// <summary>Warnings and errors.</summary>
    public IEnumerable<string> Faults => Host.Entries.Where(entry => entry.Level >= LogLevel.Warning).Select(entry => entry.Text);

    /// <summary>
    /// What was heard since it was last asked, in milliseconds, such as "a100 -50 ab20" for "a", a pause, and "a" with "b". Silence at
    /// the end doesn't count.
    /// </summary>
    public string Heard
    {
        get
        {
            var runs = new List<(float Level, int Samples)>();
            for (var i = 0; i < _mix.Count; i += 2)
                if (runs.Count > 0 && runs[^1].Level == _mix[i])
                    runs[^1] = (_mix[i], runs[^1].Samples + 1);
                else
                    runs.Add((_mix[i], 1));
            _mix.Clear();
            if (runs is [.., (0, _)])
                runs.RemoveAt(runs.Count - 1);
            return string.Join(' ', runs.Select(run => $"{NameOf(run.Level)}{run.Samples / 48f:0.##}"));
        }
    }

    /// <summary>The loudness at the end of what was heard; that of "a" is 1.</summary>
    public float Loudness => _mix.Count == 0 ? 0 : _mix[^1] / Level;

    public static int LengthOf(char sound) => _milliseconds[Sounds.IndexOf(sound)];

    public static SequenceSoundItem[] Sequence(string sounds) => [.. sounds.Select(sound => new SequenceSoundItem("test", $"{sound}"))];

    public static SoundClip Tone(char sound)
    {
        var samples = new float[48 * LengthOf(sound)];
        samples.AsSpan().Fill(Level * (1 << Sounds.IndexOf(sound)));
        return SoundClip.FromSamples($"{sound}", samples);
    }

    public void Dispose() => Host.Dispose();

    /// <summary>Adds a component to the room, which wakes with the first one, and lets it start.</summary>
    public T Start<T>(T player) where T : Component
    {
        Room.Add(player);
        if (Room.Parent == null)
            Host.Root.Add(Room);
        Host.Frame();
        _ = Heard;
        return player;
    }

    public void Frame() => Host.Frame();

    public void Play(float seconds) => Host.Play(seconds);

    public void PlayToEnd(Task playing)
    {
        for (var frames = 0; !playing.IsCompleted; frames++)
        {
            Assert.True(frames < 2000, "It never ends");
            Host.Frame();
        }
    }

    private static string NameOf(float level)
    {
        var bits = level / Level;
        return bits == 0 ? "-" : bits % 1 != 0 ? "~" : string.Concat(Sounds.Where((_, i) => ((int)bits >> i & 1) != 0));
    }

    internal sealed class TestClips : AudioClipProviderAsync
    {
        private readonly Dictionary<string, SoundClip> _clips = [];

        /// <summary>While set, clips come only when it is done.</summary>
        public TaskCompletionSource? Gate { get; set; }

        public int Loads { get; private set; }

        /// <summary>Lent and not handed back.</summary>
        public int Lent { get; private set; }

        public override async Task<SoundClip?> Get(ISoundIdentifier soundIdentifier)
        {
            var clip = await base.Get(soundIdentifier);
            Lent += clip == null ? 0 : 1;
            return clip;
        }

        public override void Dispose(SoundClip clip)
        {
            Lent--;
            base.Dispose(clip);
        }

        protected override async Task<SoundClip?> Load(string assetReference)
        {
            Loads++;
            if (Gate != null)
                await Gate.Task;
            if (!_clips.TryGetValue(assetReference, out var clip) && Sounds.Contains(assetReference))
                _clips[assetReference] = clip = Tone(assetReference[0]);
            return clip;
        }
    }
}
