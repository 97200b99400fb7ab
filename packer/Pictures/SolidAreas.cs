namespace Packer;

/// <summary>
/// Finds the largest rectangles of a picture through which nothing shows. What lies behind them need not be drawn, and they need not be
/// mixed with it.
/// </summary>
internal sealed class SolidAreas
{
    /// <summary>
    /// They are measured in steps of so many pixels, and keep as far from all that is clear: its color runs so far in smaller copies.
    /// </summary>
    private const int Step = 8;

    /// <summary>Smaller ones, in steps, save less than they cost.</summary>
    private const int Smallest = 64;

    private const int Most = 16;

    private readonly Picture _picture;
    private readonly int _columns;
    private readonly int _rows;
    private readonly bool[] _isSolid;

    private SolidAreas(Picture picture)
    {
        _picture = picture;
        (_columns, _rows) = ((picture.Width + Step - 1) / Step, (picture.Height + Step - 1) / Step);
        _isSolid = new bool[_columns * _rows];
    }

    /// <summary>In the picture's pixels from its lower left corner, the largest first.</summary>
    public static SolidArea[] Find(Picture picture)
    {
        var areas = new SolidAreas(picture);
        if (areas._isSolid.Length < Smallest)
            return [];
        areas.FindSolid();
        var found = new List<SolidArea>();
        while (found.Count < Most && areas.TakeLargest() is { } area)
            found.Add(area);
        return [.. found];
    }

    private void FindSolid()
    {
        var isOpaque = new bool[_isSolid.Length];
        for (var row = 0; row < _rows; row++)
            for (var column = 0; column < _columns; column++)
                isOpaque[row * _columns + column] = IsOpaque(column * Step, row * Step);
        for (var row = 0; row < _rows; row++)
            for (var column = 0; column < _columns; column++)
                _isSolid[row * _columns + column] = IsAmid(isOpaque, column, row);
    }

    private bool IsOpaque(int left, int top)
    {
        var right = Math.Min(left + Step, _picture.Width);
        for (var y = top; y < Math.Min(top + Step, _picture.Height); y++)
            for (var x = left; x < right; x++)
                if (_picture.Pixels[(y * _picture.Width + x) * 4 + 3] < byte.MaxValue)
                    return false;
        return true;
    }

    /// <summary>Beyond its edge a picture goes on as it is there.</summary>
    private bool IsAmid(bool[] isOpaque, int column, int row)
    {
        for (var y = Math.Max(row - 1, 0); y <= Math.Min(row + 1, _rows - 1); y++)
            for (var x = Math.Max(column - 1, 0); x <= Math.Min(column + 1, _columns - 1); x++)
                if (!isOpaque[y * _columns + x])
                    return false;
        return true;
    }

    private SolidArea? TakeLargest()
    {
        var best = (Size: Smallest - 1, Left: 0, Right: 0, Top: 0, Bottom: 0);
        var heights = new int[_columns + 1];
        var rising = new Stack<int>();
        for (var row = 0; row < _rows; row++)
        {
            for (var column = 0; column < _columns; column++)
                heights[column] = _isSolid[row * _columns + column] ? heights[column] + 1 : 0;
            // Each column's height ends at the first lower one on either side.
            for (var right = 0; right <= _columns; right++)
            {
                while (rising.TryPeek(out var highest) && heights[highest] >= heights[right])
                {
                    var height = heights[rising.Pop()];
                    var left = rising.TryPeek(out var lower) ? lower + 1 : 0;
                    if (height * (right - left) > best.Size)
                        best = (height * (right - left), left, right, row + 1 - height, row + 1);
                }
                rising.Push(right);
            }
            rising.Clear();
        }
        if (best.Size < Smallest)
            return null;
        for (var row = best.Top; row < best.Bottom; row++)
            _isSolid.AsSpan(row * _columns + best.Left, best.Right - best.Left).Clear();
        return AreaOf(best.Left * Step, best.Top * Step, best.Right * Step, best.Bottom * Step);
    }

    private SolidArea AreaOf(int left, int top, int right, int bottom)
    {
        (right, bottom) = (Math.Min(right, _picture.Width), Math.Min(bottom, _picture.Height));
        return new SolidArea((ushort)left, (ushort)(_picture.Height - bottom), (ushort)(right - left), (ushort)(bottom - top));
    }
}
