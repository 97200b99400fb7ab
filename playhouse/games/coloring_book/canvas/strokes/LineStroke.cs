namespace Playhouse.Games.ColoringBook;

/// <summary>A line that a round tip draws along the way of the finger. Where it crosses itself it adds nothing.</summary>
internal sealed class LineStroke : FingerStroke
{
    /// <summary>The width of the soft edge of what is erased, in pixels.</summary>
    private const float ErasedEdge = 2;

    private readonly Sheet _sheet;
    private readonly Ink _ink;
    private readonly float _width;
    private readonly float _fade;

    /// <summary>The only area that it paints, behind its stickers; null for all.</summary>
    private readonly int? _area;

    /// <summary>Whether the stroke began on a sticker, and so only paints stickers.</summary>
    private readonly bool _isOnSticker;
    private readonly StrokeCurve _curve;
    private readonly int[] _row;

    /// <summary>How much of each pixel this stroke has covered; null when it is over.</summary>
    private byte[]? _covered;
    private Vector2 _at;

    /// <param name="width">In pixels.</param>
    /// <param name="fade">The width of its soft edge.</param>
    /// <param name="staysInside">Keeps to the area where it begins, or to stickers.</param>
    public LineStroke(Sheet sheet, Vector2 at, Ink ink, float width, float fade, bool staysInside = false)
    {
        _sheet = sheet;
        _at = at;
        _ink = ink;
        _width = width;
        _fade = fade;
        var (x, y) = sheet.PixelAt(at);
        _isOnSticker = staysInside && (ink.IsEraser ? StickerPaint.IsNear(sheet.Paint, x, y) : StickerPaint.IsAt(sheet.Paint, x, y));
        if (staysInside && !_isOnSticker)
            _area = sheet.Areas[x, y];
        // An eraser leaves no grain of a sticker, nor a wide edge.
        if (_isOnSticker && ink.IsEraser)
            (_ink, _fade) = (new Ink(Color.White), ErasedEdge);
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
                PaintRow(left, y, _row.AsSpan(0, length), covered);
        }
    }

    private void PaintRow(int left, int y, Span<int> covers, byte[] map)
    {
        var covered = map.AsSpan(y * _sheet.Paint.Width + left, covers.Length);
        _ink.Soak(left, y, covers);
        if (_area is { } area)
            KeepTo(area, _sheet.Areas.Row(y).Slice(left, covers.Length), covers);
        else if (_isOnSticker)
            KeepToStickers(_sheet.Paint.Pixels.Slice(y * _sheet.Paint.Width + left, covers.Length), covers);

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
            // What this stroke has left bare takes its share of the color.
            ref var pixel = ref pixels[x - first];
            var paint = PaintAt(left + x, y, pixel.A, map);
            Ink.Lay(ref pixel, paint, (cover - before) * 255 / (255 - before), paint.A);
            covered[x] = (byte)cover;
        }
    }

    /// <summary>What a pixel becomes where the tip covers it wholly.</summary>
    /// <param name="under">How much of it lies under the lines so far, as <see cref="StickerPaint"/> tells.</param>
    private Color32 PaintAt(int x, int y, byte under, byte[] covered)
    {
        var color = _ink.ColorAt(x, y);
        if (_isOnSticker)
        {
            color = _ink.IsEraser
                ? StickerPaint.Erase(_sheet.Paint, x, y, covered)
                : StickerPaint.DrawOn(_sheet.Paint, x, y, color, covered);
        }
        else if (_area != null && under != StickerPaint.Under)
        {
            return StickerPaint.FlowBehind(_sheet.Paint, x, y, color);
        }

        return color with { A = _ink.UnderLines(under) };
    }

    private static void KeepTo(int area, ReadOnlySpan<byte> areas, Span<int> covers)
    {
        for (var x = 0; x < covers.Length; x++)
            if (areas[x] != area)
                covers[x] = 0;
    }

    private static void KeepToStickers(ReadOnlySpan<Color32> pixels, Span<int> covers)
    {
        for (var x = 0; x < covers.Length; x++)
            if (pixels[x].A == StickerPaint.Under)
                covers[x] = 0;
    }
}
