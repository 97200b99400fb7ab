namespace Stage;

/// <summary>Poses all figures, then calls the events of their clips.</summary>
internal sealed class AnimatorRunner(Host host)
{
    private readonly List<FigurePlayer?> _players = [];
    private readonly List<(FigurePlayer Player, ClipCall Call)> _calls = [];
    private readonly HashSet<(object, int)> _unknown = [];
    private readonly HashSet<(string, string)> _lost = [];
    private int _gaps;
    private float _share;

    public void Add(FigurePlayer player)
    {
        player.RunnerSlot = _players.Count;
        _players.Add(player);
    }

    public void Remove(FigurePlayer player)
    {
        _players[player.RunnerSlot] = null;
        player.RunnerSlot = -1;
        _gaps++;
    }

    public void Advance()
    {
        Compact();
        var seconds = host.Clock.FrameTime;
        for (int i = 0, count = _players.Count; i < count; i++)
            if (_players[i] is { } player)
                Advance(player, seconds);
        RunCalls();
    }

    /// <summary>Remembers a clip's event until all figures stand.</summary>
    public void Call(FigurePlayer player, ClipCall call) => _calls.Add((player, call));

    /// <summary>Lets figures that rest side by side breathe out of step: another one for each, the same in every run.</summary>
    public float NextShare() => _share = (_share + 0.618f) % 1;

    /// <summary>One line for each name that a machine doesn't know.</summary>
    public void ReportUnknown(FigurePlayer player, object? machine, string kind, NameId name)
    {
        if (_unknown.Add((machine ?? this, name.Value)))
            host.Log.Write(new(LogLevel.Warning, $"{player} has no {kind} \"{name}\""));
    }

    /// <summary>
    /// One line for each figure in which a clip finds nothing of what it names. The ready <see cref="Movements"/> may find nothing.
    /// </summary>
    public void ReportLost(Transform figure, Clip clip)
    {
        if (Movements.All.Contains(clip))
            return;
        var parts = clip.Numbers.Select(static track => track.Part).Union(clip.DiscreteTracks.Select(static track => track.Part)).ToList();
        if (parts.Count == 0 || !_lost.Add((clip.Name, figure.SceneObject.Name)))
            return;
        host.Log.Write(new(LogLevel.Error, $"The clip \"{clip}\" moves nothing: \"{figure.SceneObject.Path}\" has no "
            + $"{string.Join(", ", parts)} of its own. A drawing within a drawing, and what has an animator or a touch reaction, "
            + "needs a clip for itself"));
    }

    private void Advance(FigurePlayer player, float seconds)
    {
        try
        {
            player.Advance(seconds);
            player.Show();
        }
        catch (Exception error)
        {
            host.Log.Failed(player, "a movement", error);
        }
    }

    private void RunCalls()
    {
        for (var i = 0; i < _calls.Count; i++)
        {
            var (player, call) = _calls[i];
            if (player.IsGone)
                continue;
            try
            {
                call.Call(player);
            }
            catch (Exception error)
            {
                host.Log.Failed(player, "the event of a clip", error);
            }
        }
        _calls.Clear();
    }

    private void Compact()
    {
        if (_gaps == 0)
            return;
        _gaps = 0;
        _players.RemoveAll(static p => p == null);
        for (var i = 0; i < _players.Count; i++)
            _players[i]!.RunnerSlot = i;
    }
}
