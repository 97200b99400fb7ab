namespace Stage;

/// <summary>Where a texture is opaque, looked at every few pixels: what stays at hand when its pixels go to the graphics card.</summary>
internal sealed class OpaqueGrid
{
    /// <summary>Pixels from one look to the next.</summary>
    public const int Step = 8;

    private readonly bool[] _cells;

    /// <param name="pixels">The top row first, as textures have them.</param>
    public OpaqueGrid(ReadOnlySpan<byte> pixels, int width, int height)
    {
        (Columns, Rows) = ((width + Step - 1) / Step, (height + Step - 1) / Step);
        _cells = new bool[Columns * Rows];
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
            {
                var pixel = (height - 1 - PlaceOf(row, height)) * width + PlaceOf(column, width);
                _cells[row * Columns + column] = pixels[pixel * 4 + 3] >= 128;
            }
    }

    public int Columns { get; }
    public int Rows { get; }

    /// <summary>Counted from the lower left; outside all is clear.</summary>
    public bool this[int column, int row] =>
        column >= 0 && column < Columns && row >= 0 && row < Rows && _cells[row * Columns + column];

    /// <summary>The pixel that speaks for a column or row.</summary>
    public static int PlaceOf(int cell, int size) => Math.Min(cell * Step + Step / 2, size - 1);
}
