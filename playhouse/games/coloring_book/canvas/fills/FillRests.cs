namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Makes a fill wait while what it covers rests from another color: hands that choose and fill in turn must not make a large area flash.
/// </summary>
internal sealed class FillRests
{
    /// <summary>Seconds from a fill to one in another color.</summary>
    private const float Rest = 0.5f;

    private readonly List<(SpreadingFill Fill, float End)> _rests = [];

    /// <summary>Tells how many seconds a new fill has to wait. It takes the place of one that still waits there.</summary>
    public float WaitFor(SpreadingFill fill)
    {
        var now = Clock.Time;
        var start = now;
        for (var i = _rests.Count - 1; i >= 0; i--)
        {
            var (last, end) = _rests[i];
            var isReplaced = last.IsWaiting && fill.Covers(last);
            if (isReplaced)
                last.End();
            if (isReplaced || end <= now)
                _rests.RemoveAt(i);
            else if (fill.Covers(last) && fill.To != last.To)
                start = MathF.Max(start, end);
        }
        _rests.Add((fill, start + Rest));
        return start - now;
    }
}
