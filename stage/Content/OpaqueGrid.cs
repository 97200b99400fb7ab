namespace Stage;

/// <summary>Where a texture is opaque, looked at every few pixels: what stays at hand when its pixels go to the graphics card.</summary>
internal sealed class OpaqueGrid
{
    /// <summary>Pixels from one look to the next; the first lies half as far from the lower left corner.</summary>
    public const int Step = 8;

    /// <summary>What is clearer counts as clear.</summary>
    public const int LeastAlpha = 128;

    private readonly bool[] _cells;
    private readonly int _columns;

    /// <param name="pixels">The top row first, as textures have them.</param>
    public OpaqueGrid(ReadOnlySpan<byte> pixels, int width, int height)
    {
        _columns = width / Step + 1;
        _cells = new bool[_columns * (height / Step + 1)];
        for (var y = Step / 2; y < height; y += Step)
            for (var x = Step / 2; x < width; x += Step)
                _cells[CellAt(x, y)] = pixels[((height - 1 - y) * width + x) * 4 + 3] >= LeastAlpha;
    }

    public bool this[int x, int y] => _cells[CellAt(x, y)];

    private int CellAt(int x, int y) => y / Step * _columns + x / Step;
}
