namespace Stage;

/// <summary>Moves one value of a target to an end.</summary>
internal class ValueTween<TTarget, TValue, TInterpolator>(
    TTarget target, Func<TTarget, TValue> read, Action<TTarget, TValue> write, TValue end, float seconds) : Tween(target, seconds)
    where TTarget : class
    where TInterpolator : struct, IInterpolator<TValue>
{
    private TValue _start = default!;
    private TValue _way = default!;

    // The sum of start and way misses a given end by its rounding.
    private TValue _end = end;

    private protected override void ReadStart(bool goesOn)
    {
        _start = read(target);
        if (!goesOn)
            _way = Settings.IsRelative ? _end : TInterpolator.Way(_start, _end);
        if (goesOn || Settings.IsRelative)
            _end = TInterpolator.At(_start, _way, 1);
    }

    private protected override void Show(float share, int pass)
    {
        if (Settings.Loop == Loop.Incremental)
            share += pass;
        write(target, At(share));
    }

    private protected virtual TValue At(float share) => share == 1 ? _end : TInterpolator.At(_start, _way, share);
}
