namespace Stage;

/// <summary>Running tweens in the order in which they were made.</summary>
internal sealed class TweenList
{
    private Tween?[] _tweens = new Tween?[256];
    private int _count;

    public void Add(Tween tween)
    {
        if (_count == _tweens.Length)
            Array.Resize(ref _tweens, _count * 2);
        _tweens[_count++] = tween;
        tween.List = this;
    }

    public void Advance(float gameSeconds, float realSeconds)
    {
        // Those made during the pass stand behind this count and begin with the next one.
        var count = _count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var tween = _tweens[i]!;
            if (Holds(tween))
                tween.Advance(gameSeconds, realSeconds);
            _tweens[i] = null;
            if (Holds(tween))
                _tweens[kept++] = tween;
            else if (tween.List == this)
                tween.List = null;
        }
        if (kept == count)
            return;
        Array.Copy(_tweens, count, _tweens, kept, _count - count);
        Array.Clear(_tweens, _count - (count - kept), count - kept);
        _count -= count - kept;
    }

    /// <summary>For all that run now and match; the action may make and end tweens.</summary>
    public void ForEach(object? targetOrId, Action<Tween> action)
    {
        for (int i = 0, count = _count; i < count; i++)
            if (_tweens[i] is { } tween && Holds(tween) && (targetOrId == null || tween.Matches(targetOrId)))
                action(tween);
    }

    /// <summary>Ended ones, and those that a sequence or another list took over, only wait to be dropped.</summary>
    private bool Holds(Tween tween) => tween.IsRunning && tween.List == this;
}
