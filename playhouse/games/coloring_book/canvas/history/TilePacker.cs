/*
 * Packs the changed tiles of one step into a PaintStep. Each tile is copied into a scratch buffer
 * and stored in the first form that fits: one color, up to 256 colors with a byte per pixel to
 * choose among them, or a color for each pixel. The tiles share two growing lists, and each Change
 * notes where its part begins. The buffers are reused, so two calls must not overlap; PaintHistory
 * waits for one before starting the next.
 */
namespace Playhouse.Games.ColoringBook;

/// <summary>Packs the changes of tiles: most know few colors.</summary>
internal sealed class TilePacker(TileGrid grid)
{
    /// <summary>
    /// As many as a byte can pick from, 0 to 255.
    /// </summary>
    private const int MaxColors = 256;
    private const int SlotBits = 10;

    private readonly uint[] _tile = new uint[TileGrid.Side * TileGrid.Side];
    private readonly byte[] _tilePicks = new byte[TileGrid.Side * TileGrid.Side];
    private readonly uint[] _tileColors = new uint[MaxColors];

    /// <summary>Where a color is found again: its number in <see cref="_tileColors"/>, from 1 on.</summary>
    private readonly short[] _slots = new short[1 << SlotBits];

    private readonly List<uint> _colors = [];
    private readonly List<byte> _picks = [];

    /// <param name="picture">The changes of all pixels; only the tiles count.</param>
    public PaintStep Pack(uint[] picture, int[] tiles)
    {
        _colors.Clear();
        _picks.Clear();
        // Arguments are evaluated from left to right, so the tiles fill both lists before these
        // are copied.
        return new PaintStep(Array.ConvertAll(tiles, tile => Pack(picture, grid[tile])), [.. _colors], [.. _picks]);
    }

    private PaintStep.Change Pack(uint[] picture, Tile tile)
    {
        // Rows are closed up to the tile's own width, the layout that PaintStep.Flip reads.
        for (var row = 0; row < tile.Height; row++)
            picture.AsSpan((tile.Y + row) * grid.Width + tile.X, tile.Width).CopyTo(_tile.AsSpan(row * tile.Width));
        ReadOnlySpan<uint> pixels = _tile.AsSpan(0, tile.Width * tile.Height);
        var firstColor = _colors.Count;
        if (!pixels.ContainsAnyExcept(pixels[0]))
        {
            _colors.Add(pixels[0]);
            return new PaintStep.Change(tile, firstColor, Colors: 1, FirstPick: null);
        }

        if (SortByColor(pixels) is not { } colors)
        {
            _colors.AddRange(pixels);
            return new PaintStep.Change(tile, firstColor, pixels.Length, FirstPick: null);
        }
        var firstPick = _picks.Count;
        _colors.AddRange(_tileColors.AsSpan(0, colors));
        _picks.AddRange(_tilePicks.AsSpan(0, pixels.Length));
        return new PaintStep.Change(tile, firstColor, colors, firstPick);
    }

    /// <summary>Numbers the colors of the pixels, and returns how many there are; null when they are too many.</summary>
    private int? SortByColor(ReadOnlySpan<uint> pixels)
    {
        Array.Clear(_slots);
        // The complement differs from the first pixel, so that one is always looked up.
        var (count, last, pick) = (0, ~pixels[0], (byte)0);
        for (var i = 0; i < pixels.Length; i++)
        {
            if (pixels[i] != last)
            {
                last = pixels[i];
                // The product wraps, and its top 10 bits give a slot from 0 to 1023.
                var slot = last * 0x9e3779b1 >> 32 - SlotBits;
                // At most 256 of 1024 slots are taken, so the search ends; after 1023 it goes on
                // at 0.
                while (_slots[slot] != 0 && _tileColors[_slots[slot] - 1] != last)
                    slot = slot + 1 & (1 << SlotBits) - 1;
                if (_slots[slot] == 0)
                {
                    if (count == MaxColors)
                        return null;
                    _tileColors[count++] = last;
                    _slots[slot] = (short)count;
                }
                pick = (byte)(_slots[slot] - 1);
            }
            _tilePicks[i] = pick;
        }
        return count;
    }
}
