namespace Stage;

/// <summary>
/// How a picture is cut from left to right, or from below, to fill a length: its borders keep their size, and what lies
/// between them is stretched or repeated.
/// </summary>
internal readonly struct Slices
{
    private readonly Slice _first;
    private readonly Slice _inside;
    private readonly Slice _last;
    private readonly float _step;

    /// <param name="low">Width of the first border, in the source's pixels; <paramref name="high"/> is the last one's.</param>
    /// <param name="scale">From the source's pixels to the length that is filled.</param>
    public Slices(Slice whole, float low, float high, float scale, SpriteMode mode)
    {
        // Borders that don't fit are drawn smaller.
        var borders = (low + high) * scale;
        var borderScale = borders > whole.Length ? scale * MathF.Max(0, whole.Length / borders) : scale;
        _first = new Slice(whole.From, whole.From + low * borderScale, whole.SourceFrom, whole.SourceFrom + low);
        _last = new Slice(whole.To - high * borderScale, whole.To, whole.SourceTo - high, whole.SourceTo);
        _inside = new Slice(_first.To, _last.From, _first.SourceTo, _last.SourceFrom);

        if (mode == SpriteMode.Tiled && _inside.SourceLength > 0)
        {
            _step = _inside.SourceLength * scale;
            // What only rounding leaves over is no piece of its own.
            Count = 2 + (int)MathF.Ceiling(_inside.Length / _step - 0.001f);
            return;
        }
        _step = _inside.Length;
        Count = 3;
        // It is cut rather than squeezed, which would blur it.
        var cut = MathF.Max(0, _inside.SourceLength - _inside.Length / scale) / 2;
        _inside = _inside with { SourceFrom = _inside.SourceFrom + cut, SourceTo = _inside.SourceTo - cut };
    }

    public int Count { get; }

    /// <summary>The pieces in their order along the side. Some have no length.</summary>
    public Slice this[int index]
    {
        get
        {
            if (index == 0)
                return _first;
            if (index == Count - 1)
                return _last;
            var from = _inside.From + (index - 1) * _step;
            var to = index == Count - 2 ? _inside.To : from + _step;
            return new Slice(from, to, _inside.SourceFrom, _inside.SourceFrom + _inside.SourceLength * (to - from) / _step);
        }
    }
}
