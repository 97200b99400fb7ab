using System.Runtime.CompilerServices;
using Stage;

namespace Director;

/// <summary>Notes all that is heard, by the recording that plays: "munch", or for a spoken line "number-1.de".</summary>
internal sealed class SoundLog : Component
{
    /// <summary>Seconds at a recording's end in which nothing is said any more.</summary>
    private const double Tail = 0.1;

    /// <summary>The frame in which one line ends another is no talking over.</summary>
    private const int Handover = 1;

    private readonly List<Line> _lines = [];

    /// <summary>Whether music plays: every tune is longer than any spoken text.</summary>
    public static bool IsTuneHeard => Scenes.FindAll<Playlist>().Exists(static list => list.IsPlaying)
        || Scenes.FindAll<SoundSource>().Exists(static source => source is { IsPlaying: true, Volume: > 0, Clip.Seconds: > 20 });

    /// <summary>Every sound, spoken lines too.</summary>
    public HashSet<string> Heard { get; } = [];

    /// <summary>The spoken lines in their order.</summary>
    public IEnumerable<string> Said => _lines.Select(line => line.Clip.Name);

    /// <summary>The lines that have not been heard to their end, at full volume and with no other beside them.</summary>
    public IEnumerable<string> Spoiled =>
        _lines.Where(line => line.IsTalkedOver || line.Heard < line.Clip.Seconds - Tail).Select(line => line.Clip.Name);

    protected internal override void OnLateFrame()
    {
        foreach (var sound in VoicesOf(Host.Current.Mixer))
            if (sound.Volume > 0)
                Heard.Add(sound.Name);

        var voices = Scenes.FindAll<SoundSource>().FindAll(source => source is { IsPlaying: true, Volume: 1, Clip.Name: [.., '.', _, _] });
        foreach (var voice in voices)
        {
            var line = _lines.FindLast(line => line.Source == voice);
            if (line == null || line.Clip != voice.Clip || voice.Position < line.Heard)
                _lines.Add(line = new Line(voice, voice.Clip!));
            line.Heard = voice.Position;
            if (voices.Count > 1)
                line.SharedFrames++;
        }
    }

    /// <summary>Those of these sounds that have not been heard.</summary>
    public IEnumerable<string> Missing(params string[] sounds) => sounds.Except(Heard);

    public override string ToString() => string.Join('\n', _lines);

    /// <summary>Only the mixer knows sounds that play once.</summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_voices")]
    private static extern ref List<Voice> VoicesOf(Mixer mixer);

    private sealed record Line(SoundSource Source, SoundClip Clip)
    {
        private readonly double _begin = Clock.Time;

        public double Heard { get; set; }

        public int SharedFrames { get; set; }

        public bool IsTalkedOver => SharedFrames > Handover;

        public override string ToString() =>
            $"{_begin,5:0.0} s  {Clip.Name}: {Heard:0.0} of {Clip.Seconds:0.0} s{(IsTalkedOver ? ", talked over" : "")}";
    }
}
