namespace Playhouse.Tests.Games;

/// <summary>Notes every spoken line, by the recording that plays: "number-1.de".</summary>
internal sealed class VoiceLog : Component
{
    /// <summary>Seconds at a recording's end in which nothing is said any more.</summary>
    private const double Tail = 0.1;

    /// <summary>The frame in which one line ends another is no talking over.</summary>
    private const int Handover = 1;

    private readonly List<Line> _lines = [];

    public IEnumerable<string> Said => _lines.Select(line => line.Clip.Name);

    /// <summary>The lines that have not been heard to their end, at full volume and with no other beside them.</summary>
    public IEnumerable<string> Spoiled =>
        _lines.Where(line => line.IsTalkedOver || line.Heard < line.Clip.Seconds - Tail).Select(line => line.Clip.Name);

    protected override void OnLateFrame()
    {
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

    public override string ToString() => string.Join('\n', _lines);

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
