namespace Stage;

/// <summary>Remembers for a moment where fingers came down: who taps there again goes on with the same series.</summary>
internal sealed class RecentPresses
{
    /// <summary>Pixels. Small children hit the same thing here and there.</summary>
    private const float Reach = 150;

    /// <summary>Seconds. Who has looked at what came by the last press waits longer.</summary>
    private const float LongestPause = 0.8f;

    private readonly List<(Vector2 Place, double SeenTime, float SeriesBegan)> _presses = [];

    /// <summary>Returns when its series began: now, or with the first of the presses that it goes on with.</summary>
    /// <param name="seenTime">Stands still while there is nothing to look at: behind a loading screen fingers just go on.</param>
    public float Add(Vector2 place, double seenTime, float now)
    {
        _presses.RemoveAll(press => seenTime - press.SeenTime > LongestPause);
        foreach (var press in _presses)
            if (Vector2.Distance(press.Place, place) < Reach)
                now = MathF.Min(now, press.SeriesBegan);
        _presses.Add((place, seenTime, now));
        return now;
    }
}
