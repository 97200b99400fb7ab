namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Cuts a picture into numbered squares, row by row from the lower left. Those at the upper and right edge may be smaller.
/// </summary>
internal readonly record struct TileGrid(int Width, int Height)
{
    public const int Side = 32;

    public int Columns => (Width + Side - 1) / Side;

    public int Count => Columns * ((Height + Side - 1) / Side);

    public Tile this[int number]
    {
        get
        {
            int x = number % Columns * Side, y = number / Columns * Side;
            return new Tile(x, y, Math.Min(Side, Width - x), Math.Min(Side, Height - y));
        }
    }
}
