namespace Packer;

/// <summary>Finds the nearest of some chosen pixels for every pixel of a map, exactly and in a time that grows only with the map.</summary>
internal sealed class NearestPixels
{
    private const int None = -1;

    private readonly int _width;
    private readonly int _height;

    /// <summary>For each pixel the row of the nearest chosen pixel in its own column.</summary>
    private readonly int[] _rows;

    private readonly int[] _nearest;

    private NearestPixels(int width, int height)
    {
        (_width, _height) = (width, height);
        _rows = new int[width * height];
        _nearest = new int[width * height];
    }

    /// <summary>The places of the nearest chosen pixels; -1 when there are none at all.</summary>
    public static int[] Find(int width, int height, Func<int, bool> isChosen)
    {
        var search = new NearestPixels(width, height);
        search.LookAlongColumns(isChosen);
        Parallel.For(0, height, search.LookAlongRow);
        return search._nearest;
    }

    /// <summary>Gives each pixel with a negative number that of the nearest other one.</summary>
    public static int[] Spread(int width, int[] map)
    {
        var nearest = Find(width, map.Length / width, i => map[i] >= 0);
        return nearest[0] == None ? map : Array.ConvertAll(nearest, place => map[place]);
    }

    private void LookAlongColumns(Func<int, bool> isChosen)
    {
        for (var y = 0; y < _height; y++)
            for (var x = 0; x < _width; x++)
                _rows[y * _width + x] = isChosen(y * _width + x) ? y : y > 0 ? _rows[(y - 1) * _width + x] : None;

        for (var y = _height - 2; y >= 0; y--)
            for (var x = 0; x < _width; x++)
            {
                var (above, below) = (_rows[y * _width + x], _rows[(y + 1) * _width + x]);
                if (above == None || (below != None && below - y < y - above))
                    _rows[y * _width + x] = below;
            }
    }

    /// <summary>
    /// Each column's pixel is the nearest one along a stretch of the row. The stretches are found from the left: a new column takes
    /// those that it wins from their beginning on.
    /// </summary>
    private void LookAlongRow(int y)
    {
        Span<(int Column, int From)> stretches = new (int, int)[_width];
        var count = 0;
        for (var column = 0; column < _width; column++)
        {
            if (_rows[y * _width + column] == None)
                continue;
            var from = 0;
            while (count > 0 && (from = FirstWonBy(column, stretches[count - 1].Column, y)) <= stretches[count - 1].From)
                count--;
            if (count == 0)
                from = 0;
            if (from < _width)
                stretches[count++] = (column, from);
        }

        for (var x = _width - 1; x >= 0; x--)
        {
            while (count > 0 && stretches[count - 1].From > x)
                count--;
            _nearest[y * _width + x] = count == 0 ? None : NearestIn(stretches[count - 1].Column);
        }

        int NearestIn(int column) => _rows[y * _width + column] * _width + column;
    }

    /// <summary>Where along the row a column's pixel begins to be nearer than that of a column further left.</summary>
    private int FirstWonBy(int column, int left, int y)
    {
        var (own, other) = (_rows[y * _width + column] - y, _rows[y * _width + left] - y);
        var twice = column * column - left * left + own * own - other * other;
        return Math.Max(0, (int)Math.Floor(twice / (2.0 * (column - left))) + 1);
    }
}
