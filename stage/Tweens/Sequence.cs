namespace Stage;

/// <summary>
/// Several tweens as one, behind and beside each other. Its ease, loops and kind of time count for the whole; a new
/// loop starts from the values of the first one.
/// </summary>
public sealed class Sequence : Tween
{
    // By the time at which they begin, then in the order in which they were added.
    private readonly List<SequencePart> _parts = [];
    private double _at;
    private float _lastStart;

    public Sequence() : base(null, 0) => Settings.Ease(Ease.Linear);

    internal override bool? HasLostTarget
    {
        get
        {
            bool? all = null;
            foreach (var part in _parts)
            {
                if (part.Tween.HasLostTarget is not { } lost)
                    continue;
                if (!lost)
                    return false;
                all = true;
            }
            return all;
        }
    }

    /// <summary>Behind everything that is there.</summary>
    public Sequence Append(Tween tween) => Insert(Length, tween);

    /// <summary>Together with what was added last.</summary>
    public Sequence Join(Tween tween) => Insert(_lastStart, tween);

    /// <summary>At a time counted from the beginning.</summary>
    public Sequence Insert(float seconds, Tween tween)
    {
        if (tween.Settings.IsEndless)
        {
            Log.Warn("An endless tween in a sequence plays once: make the sequence endless instead");
            tween.Settings.Loops = 1;
        }
        tween.BecomePart();
        var at = _parts.Count;
        while (at > 0 && _parts[at - 1].Start > seconds)
            at--;
        _parts.Insert(at, new SequencePart(seconds, tween));
        _lastStart = seconds;
        Length = Math.Max(Length, seconds + (float)tween.FullLength);
        return this;
    }

    /// <summary>A rest behind everything that is there.</summary>
    public Sequence Interval(float seconds) => Append(new IntervalTween(seconds));

    /// <summary>Calls the action when everything before has ended; never on the way back.</summary>
    public Sequence Call(Action action) => InsertCall(Length, action);

    /// <summary>Calls the action at a time counted from the beginning.</summary>
    public Sequence InsertCall(float seconds, Action action) => Insert(seconds, new IntervalTween(0).OnDone(action));

    internal override void Mute(bool muted)
    {
        base.Mute(muted);
        foreach (var part in _parts)
            part.Tween.Mute(muted);
    }

    private protected override void ReadStart(bool goesOn)
    {
        if (!Settings.IsRelative)
            return;
        foreach (var part in _parts)
            part.Tween.Settings.IsRelative = true;
    }

    private protected override void Show(float share, int pass)
    {
        var to = Calc.Clamp01(share) * (double)Length;
        var run = Run;
        if (to >= _at)
        {
            for (var i = 0; i < _parts.Count && run == Run; i++)
                _parts[i].Tween.Follow(to - _parts[i].Start);
        }
        else
        {
            for (var i = _parts.Count - 1; i >= 0 && run == Run; i--)
                _parts[i].Tween.FollowBack(to - _parts[i].Start);
        }
        if (run == Run)
            _at = to;
    }

    /// <summary>The last part first, so that the earliest start value of each thing stays.</summary>
    private protected override void Return(bool goesOn)
    {
        for (var i = _parts.Count - 1; i >= 0; i--)
            _parts[i].Tween.Rewind(goesOn);
        _at = 0;
    }

    private protected override void OnNextPass()
    {
        if (Settings.Loop != Loop.BackAndForth)
            Return(goesOn: Settings.Loop == Loop.Incremental);
    }

    private protected override void OnPassBefore()
    {
        if (Settings.Loop == Loop.BackAndForth)
            return;
        Mute(true);
        Show(1, 0);
        Mute(false);
    }

    private protected override void OnEnd()
    {
        foreach (var part in _parts)
            part.Tween.End();
    }

    private readonly record struct SequencePart(double Start, Tween Tween);
}
