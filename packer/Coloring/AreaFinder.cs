namespace Packer;

/// <summary>Parts a page into the areas between its lines. What lies under a line belongs to the nearest area.</summary>
internal sealed class AreaFinder
{
    /// <summary>In pixels across. An area without room for it is a speck that no fingertip can hit, and joins the nearest one.</summary>
    private const float SmallestCircle = 40;

    /// <summary>A line, which belongs to no area yet.</summary>
    private const int None = -1;

    /// <summary>Between lines, in an area that is still to be found.</summary>
    private const int Open = -2;

    private readonly int _width;
    private readonly int _height;
    private readonly int[] _map;
    private int _count;

    private AreaFinder(int width, int height, Func<int, bool> isLine)
    {
        (_width, _height) = (width, height);
        _map = new int[width * height];
        for (var i = 0; i < _map.Length; i++)
            _map[i] = isLine(i) ? None : Open;
    }

    /// <summary>For each pixel the number of its area, from 0 on, in the order in which the areas begin.</summary>
    public static (int[] Map, int Count) Find(int width, int height, Func<int, bool> isLine)
    {
        var finder = new AreaFinder(width, height, isLine);
        for (var i = 0; i < finder._map.Length; i++)
            if (finder._map[i] == Open)
                finder.Flood(i, finder._count++);
        finder.JoinSpecks();
        return (NearestPixels.Spread(finder._width, finder._map), finder._count);
    }

    private void Flood(int start, int area)
    {
        var open = new Stack<int>();
        Take(start);
        while (open.TryPop(out var place))
        {
            var x = place % _width;
            if (x > 0)
                Take(place - 1);
            if (x < _width - 1)
                Take(place + 1);
            if (place >= _width)
                Take(place - _width);
            if (place < _map.Length - _width)
                Take(place + _width);
        }

        void Take(int place)
        {
            if (_map[place] != Open)
                return;
            _map[place] = area;
            open.Push(place);
        }
    }

    private void JoinSpecks()
    {
        var circles = WidestCircles.Find(_width, _map, _count, i => _map[i] == None);
        var numbers = new int[_count];
        _count = 0;
        for (var area = 0; area < numbers.Length; area++)
            numbers[area] = circles[area].Radius * 2 >= SmallestCircle ? _count++ : None;
        if (_count == 0)
            return;

        var nearest = NearestPixels.Find(_width, _height, i => _map[i] != None && numbers[_map[i]] != None);
        var joined = Array.ConvertAll(circles, circle => numbers[_map[nearest[circle.Middle]]]);
        for (var i = 0; i < _map.Length; i++)
            if (_map[i] != None)
                _map[i] = joined[_map[i]];
    }
}
