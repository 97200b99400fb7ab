namespace Packer;

/// <summary>One texture that many pictures share, filled from below along a skyline.</summary>
internal sealed class Page(string folder, int mostWidth, int mostHeight)
{
    /// <summary>Pixels that repeat a picture's edge around it, so that smaller copies of the page don't mix neighbors.</summary>
    private const int Edge = 4;

    private readonly List<(int X, int Y, int Width)> _skyline = [(0, 0, mostWidth)];
    private readonly List<Picture> _pictures = [];
    private int _edge = Edge;

    /// <summary>The path in the pack of the folder that its pictures come from.</summary>
    public string Folder => folder;

    public IReadOnlyList<Picture> Pictures => _pictures;

    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>False for the page of one large picture, which gets no smaller copies.</summary>
    public bool Mipmaps => mostHeight <= Atlas.PageSize;

    /// <summary>Its one picture meets itself at the edges.</summary>
    public bool Repeats => _edge == 0;

    /// <summary>For many pictures, of which this is the first.</summary>
    public static Page With(string folder, Picture first, int width)
    {
        var page = new Page(folder, width, Atlas.PageSize);
        page.TryAdd(first);
        return page;
    }

    public static Page Large(string folder, Picture picture)
    {
        var page = new Page(folder, PackFormat.LargestPage, PackFormat.LargestPage);
        page.TryAdd(picture);
        return page;
    }

    public static Page Repeating(string folder, Picture repeating)
    {
        var page = new Page(folder, 0, 0) { Width = repeating.Width, Height = repeating.Height, _edge = 0 };
        page._pictures.Add(repeating);
        return page;
    }

    /// <summary>False when there is no room.</summary>
    public bool TryAdd(Picture picture)
    {
        var (width, height) = (Cell(picture.Width), Cell(picture.Height));
        var best = (Index: -1, X: 0, Y: int.MaxValue);
        for (var i = 0; i < _skyline.Count; i++)
            if (Rest(i, width) is var y && y >= 0 && y + height <= mostHeight && y < best.Y)
                best = (i, _skyline[i].X, y);
        if (best.Index < 0)
            return false;

        Raise(best.Index, best.X, best.Y + height, width);
        (picture.X, picture.Y) = (best.X + Edge, best.Y + Edge);
        Width = Math.Max(Width, best.X + width);
        Height = Math.Max(Height, best.Y + height);
        _pictures.Add(picture);
        return true;
    }

    /// <summary>Cells begin at multiples of the edge, which keeps them apart in the smaller copies.</summary>
    public static int Cell(int size) => (size + 2 * Edge + Edge - 1) / Edge * Edge;

    /// <summary>The height on which something this wide rests from there on; -1 when it reaches past the page.</summary>
    private int Rest(int index, int width)
    {
        if (_skyline[index].X + width > mostWidth)
            return -1;
        var y = 0;
        for (var left = width; left > 0; left -= _skyline[index++].Width)
            y = Math.Max(y, _skyline[index].Y);
        return y;
    }

    private void Raise(int index, int x, int y, int width)
    {
        var right = x + width;
        while (index < _skyline.Count && _skyline[index].X < right)
        {
            var step = _skyline[index];
            _skyline.RemoveAt(index);
            if (step.X + step.Width > right)
                _skyline.Insert(index, (right, step.Y, step.X + step.Width - right));
        }
        _skyline.Insert(index, (x, y, width));
    }

    public byte[] Draw()
    {
        var pixels = new byte[Width * Height * 4];
        foreach (var picture in _pictures)
            for (var y = -_edge; y < picture.Height + _edge; y++)
            {
                var source = picture.Row(Math.Clamp(y, 0, picture.Height - 1));
                var row = pixels.AsSpan(((picture.Y + y) * Width + picture.X - _edge) * 4, (picture.Width + 2 * _edge) * 4);
                source.CopyTo(row[(_edge * 4)..]);
                for (var x = 0; x < _edge; x++)
                {
                    source[..4].CopyTo(row[(x * 4)..]);
                    source[^4..].CopyTo(row[((picture.Width + _edge + x) * 4)..]);
                }
            }
        return pixels;
    }
}
