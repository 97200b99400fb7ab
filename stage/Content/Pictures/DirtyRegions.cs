namespace Stage;

/// <summary>
/// Where a picture has changed, in a few areas: near changes share one, far ones stay apart, so what lies between isn't uploaded.
/// </summary>
internal sealed class DirtyRegions
{
    private const int Most = 8;

    /// <summary>Uploading one more area takes as long as uploading this many more pixels.</summary>
    private const int PixelsForOneMore = 4096;

    private readonly PixelArea[] _areas = new PixelArea[Most];
    private int _count;
    private int _latest;

    public bool IsEmpty => _count == 0;

    /// <summary>Whether one of the regions covers all of this area.</summary>
    public bool Contains(in PixelArea area)
    {
        foreach (ref readonly var own in _areas.AsSpan(0, _count))
            if (own.Contains(area))
                return true;
        return false;
    }

    public void Add(in PixelArea area)
    {
        // Brushes paint the same rows many times over, and this is asked for each.
        if (_count > 0 && _areas[_latest].Contains(area))
            return;

        if (area.IsEmpty)
            return;
        var (best, least) = (0, int.MaxValue);
        for (var i = 0; i < _count; i++)
            if (Waste(i, area) is var waste && waste < least)
                (best, least) = (i, waste);
        if (least <= PixelsForOneMore || _count == Most)
            Join(_latest = best, area);
        else
            _areas[_latest = _count++] = area;
    }

    /// <summary>They hold until the next change.</summary>
    public ReadOnlySpan<PixelArea> Take()
    {
        for (var i = _count - 1; i > 0; i--)
            for (var other = 0; other < i; other++)
                if (Waste(other, _areas[i]) <= PixelsForOneMore)
                {
                    Join(other, _areas[i]);
                    _areas[i] = _areas[--_count];
                    break;
                }
        var taken = _areas.AsSpan(0, _count);
        _count = 0;
        return taken;
    }

    /// <summary>The pixels that only one area around both would upload.</summary>
    private int Waste(int index, in PixelArea area)
    {
        ref readonly var own = ref _areas[index];
        var both = own.With(area);
        return both.Width * both.Height - own.Width * own.Height - area.Width * area.Height;
    }

    private void Join(int index, in PixelArea area) => _areas[index] = _areas[index].With(area);
}
