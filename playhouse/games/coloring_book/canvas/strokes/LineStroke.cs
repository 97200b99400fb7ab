namespace Playhouse.Games.ColoringBook;

/// <summary>A line that a round tip draws along the way of the finger. Where it crosses itself it adds nothing.</summary>
internal sealed class LineStroke : Stroke
{
    private readonly Sheet _sheet;
    private readonly Ink _ink;
    private readonly float _width;
    private readonly float _fade;
    private readonly int? _area;
    private readonly StrokeCurve _curve;
    private readonly int[] _row;

    /// <summary>How much of each pixel this stroke has covered; null when it is over.</summary>
    private byte[]? _covered;
    private Vector2 _at;

    /// <param name="width">In pixels.</param>
    /// <param name="fade">The width of its soft edge.</param>
    /// <param name="area">The only one that it paints; null for all.</param>
    public LineStroke(Sheet sheet, Vector2 at, Ink ink, float width, float fade, int? area = null)
    {
        (_sheet, _at, _ink, _width, _fade, _area) = (sheet, at, ink, width, fade, area);
        _curve = new StrokeCurve(at);
        _row = new int[RoundTip.RowLength(sheet.Paint.Width)];
        _covered = sheet.TakeMap();
        Sweep(_covered, at, at);
    }

    public override bool IsOver => _covered == null;

    public override void Continue(Vector2 at, float seconds)
    {
        if (_covered == null)
            return;
        _at = at;
        Draw(_covered, _curve.GoTo(at));
    }

    public override void Lift()
    {
        if (_covered == null)
            return;
        Draw(_covered, _curve.End(_at));
        _sheet.GiveBack(_covered);
        _covered = null;
    }

    private void Draw(byte[] covered, List<Vector2> line)
    {
        for (var i = 1; i < line.Count; i++)
            Sweep(covered, line[i - 1], line[i]);
    }

    private void Sweep(byte[] covered, Vector2 from, Vector2 to)
    {
        var tip = new RoundTip(from, to, _width, _fade);
        var width = _sheet.Paint.Width;
        for (var y = Math.Max(0, tip.Bottom); y < Math.Min(_sheet.Paint.Height, tip.Top); y++)
        {
            var length = tip.Cover(y, width, _row, out var left);
            if (length > 0)
                PaintRow(left, y, _row.AsSpan(0, length), covered.AsSpan(y * width + left, length));
        }
    }

    private void PaintRow(int left, int y, Span<int> covers, Span<byte> covered)
    {
        _ink.Soak(left, y, covers);
        if (_area is { } area)
            KeepTo(area, _sheet.Areas.Row(y).Slice(left, covers.Length), covers);

        var first = 0;
        while (first < covers.Length && covers[first] <= covered[first])
            first++;
        var end = covers.Length;
        while (end > first && covers[end - 1] <= covered[end - 1])
            end--;
        if (first == end)
            return;

        var pixels = _sheet.Edit(left + first, y, end - first);
        for (var x = first; x < end; x++)
        {
            int cover = covers[x], before = covered[x];
            if (cover <= before)
                continue;
            // What this stroke has left bare takes its share of the colour.
            ref var pixel = ref pixels[x - first];
            Ink.Lay(ref pixel, _ink.ColorAt(left + x, y), (cover - before) * 255 / (255 - before), _ink.UnderLines(pixel.A));
            covered[x] = (byte)cover;
        }
    }

    private static void KeepTo(int area, ReadOnlySpan<byte> areas, Span<int> covers)
    {
        for (var x = 0; x < covers.Length; x++)
            if (areas[x] != area)
                covers[x] = 0;
    }
}
