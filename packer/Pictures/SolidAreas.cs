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
        // With a margin of one on all sides.
        var isOpaque = new bool[_rows + 2, _columns + 2];
        for (var row = 0; row < _rows + 2; row++)
            for (var column = 0; column < _columns + 2; column++)
                isOpaque[row, column] = IsOpaque((column - 1) * Step, (row - 1) * Step);
        for (var row = 0; row < _rows; row++)
            for (var column = 0; column < _columns; column++)
                _isSolid[row * _columns + column] = IsAmid(isOpaque, column + 1, row + 1);
    }

    private bool IsOpaque(int left, int top)
    {
        for (var y = top; y < top + Step; y++)
        {
            var row = _picture.Row(Within(_picture.Height, y));
            for (var x = left; x < left + Step; x++)
                if (row[Within(_picture.Width, x) * 4 + 3] < byte.MaxValue)
                    return false;
        }
        return true;
    }

    /// <summary>Beyond its edge a picture that repeats begins anew, and any other goes on as it is there.</summary>
    private int Within(int size, int place)
    {
        if (place >= 0 && place < size)
            return place;
        return _picture.Repeats ? (place % size + size) % size : Math.Clamp(place, 0, size - 1);
    }

    private static bool IsAmid(bool[,] isOpaque, int column, int row)
    {
        for (var y = row - 1; y <= row + 1; y++)
            for (var x = column - 1; x <= column + 1; x++)
                if (!isOpaque[y, x])
                    return false;
        return true;
    }

    private SolidArea? TakeLargest()
    {
        if (FindLargest() is not { } area)
            return null;
        for (var row = area.Top; row < area.Bottom; row++)
            _isSolid.AsSpan(row * _columns + area.Left, area.Right - area.Left).Clear();

        var (left, right) = (area.Left * Step, Math.Min(area.Right * Step, _picture.Width));
        var (top, bottom) = (area.Top * Step, Math.Min(area.Bottom * Step, _picture.Height));
        return new SolidArea((ushort)left, (ushort)(_picture.Height - bottom), (ushort)(right - left), (ushort)(bottom - top));
    }

    /// <summary>In steps from the upper left corner.</summary>
    private (int Left, int Right, int Top, int Bottom)? FindLargest()
    {
        (int, int, int, int)? largest = null;
        var largestSize = Smallest - 1;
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
                    if (height * (right - left) <= largestSize)
                        continue;
                    largestSize = height * (right - left);
                    largest = (left, right, row + 1 - height, row + 1);
                }
                rising.Push(right);
            }
            rising.Clear();
        }
        return largest;
    }
}
