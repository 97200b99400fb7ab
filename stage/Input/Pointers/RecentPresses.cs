namespace Stage;

/// <summary>Remembers for a moment where fingers came down: who taps there again goes on with the same series.</summary>
internal sealed class RecentPresses
{
    /// <summary>Pixels. Small children hit the same thing here and there.</summary>
    private const float Reach = 150;

    /// <summary>Seconds. Who has looked at what came by the last press waits longer.</summary>
    private const float LongestPause = 0.8f;

    /// <summary>The back key has no place in the picture.</summary>
    private static readonly Vector2 _backKey = (-10_000, 0);

    private readonly List<(Vector2 Place, double Time, float SeriesBegan)> _presses = [];
    private double _time;

    /// <param name="seconds">Without those in which nothing could be pressed: behind a loading screen fingers just go on.</param>
    public void Advance(float seconds) => _time += seconds;

    /// <summary>Returns when its series began: now, or with the first of the presses that it goes on with.</summary>
    public float Add(Vector2 place, float now)
    {
        _presses.RemoveAll(press => _time - press.Time > LongestPause);
        foreach (var press in _presses)
            if (Vector2.Distance(press.Place, place) < Reach)
                now = MathF.Min(now, press.SeriesBegan);
        _presses.Add((place, _time, now));
        return now;
    }

    /// <inheritdoc cref="Add"/>
    public float AddBackKey(float now) => Add(_backKey, now);
}
