namespace Stage;

/// <summary>Plays clips without states: one at a time, on the figure that it sits on.</summary>
public sealed class ClipPlayer : FigurePlayer
{
    private readonly Playback[] _playback = [new()];

    /// <summary>The clips that <see cref="Play(string)"/> finds by name, besides the ready movements.</summary>
    public Clip[] Clips { get; set; } = [];

    /// <summary>Played when the component wakes. It needn't be among <see cref="Clips"/>.</summary>
    public Clip? First { get; set; }

    /// <summary>The clip that is being played or whose last pose is held.</summary>
    public string? Current => _playback[0].Clip?.Name;

    public bool IsPlaying => _playback[0].IsPlaying;

    /// <summary>The share of the present clip that was played; the whole part counts the rounds.</summary>
    public float Progress => _playback[0].Progress;

    private protected override ReadOnlySpan<Playback> Playbacks => _playback;

    /// <summary>Plays a clip from its beginning. False, with a line in the log, when there is none of this name.</summary>
    public bool Play(string name)
    {
        if ((Array.Find(Clips, c => c.Name == name) ?? Movements.Find(name)) is not { } clip)
        {
            SceneObject.Host.Animators.ReportUnknown(this, Clips, "clip", name);
            return false;
        }
        Play(clip);
        return true;
    }

    public void Play(Clip clip, float blend = 0.12f) => _playback[0].Start(clip, 0, blend);

    /// <summary>Returns to the rest pose.</summary>
    public void Stop() => _playback[0].Start(null, 0, 0.12f);

    internal override void Enter()
    {
        base.Enter();
        if (First != null && Current == null)
            Play(First);
    }
}
