namespace Stage;

/// <summary>A texture that fills up with glyphs, in rows like a shelf.</summary>
internal sealed class GlyphPage(int number)
{
    public const int Side = 1024;

    // Glyphs would color each other's edges without it.
    private const int Gap = 1;

    private int _x = Gap;
    private int _y = Gap;
    private int _rowHeight;

    public Texture Texture { get; } =
        new(Side, Side, new byte[Side * Side * 4]) { Name = $"glyphs {number}" };

    /// <summary>False when it is full. Counts from the upper left corner.</summary>
    public bool TryPlace(int width, int height, out int x, out int y)
    {
        if (_x + width + Gap > Side)
        {
            _x = Gap;
            _y += _rowHeight + Gap;
            _rowHeight = 0;
        }
        (x, y) = (_x, _y);
        if (_y + height + Gap > Side)
            return false;
        _x += width + Gap;
        _rowHeight = Math.Max(_rowHeight, height);
        return true;
    }

    public void Write(int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        if (Texture.Bytes == null)
        {
            Host.Current.Painter.Graphics.Update(Texture, x, y, width, height, pixels);
            return;
        }
        for (var row = 0; row < height; row++)
            pixels.Slice(row * width * 4, width * 4).CopyTo(Texture.Bytes.AsSpan(((y + row) * Side + x) * 4));
    }
}
