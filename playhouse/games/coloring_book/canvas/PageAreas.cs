namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Which area each pixel of a page belongs to, rows from the lower left. There are no gaps: areas meet in the middle under the lines,
/// so no light is left along them.
/// </summary>
internal sealed class PageAreas
{
    private readonly byte[] _map;

    /// <param name="map">For each pixel the number of its area, from 0 on.</param>
    public PageAreas(int width, int height, byte[] map) 
    {
        (Width, Height, _map) = (width, height, map);
    }

    public int Width { get; }
    public int Height { get; }

    public byte this[int x, int y] => _map[y * Width + x];

    public ReadOnlySpan<byte> Row(int y) => _map.AsSpan(y * Width, Width);

    /// <summary>For a blank sheet: one area.</summary>
    public static PageAreas Blank(int width, int height) => new(width, height, new byte[width * height]);
}
