using System.Runtime.InteropServices;

namespace Playhouse.Games.ColoringBook;

/// <summary>
/// What changed in some tiles of the paint: its colors before and after, joined by "exclusive or". Joined with the paint, they lead
/// back, and once more forth again.
/// </summary>
internal sealed class PaintStep(PaintStep.Change[] changes, uint[] colors, byte[] picks)
{
    public void Flip(Bitmap paint)
    {
        foreach (var change in changes)
            Flip(paint, change);
    }

    private void Flip(Bitmap paint, in Change change)
    {
        var tile = change.Tile;
        var own = colors.AsSpan(change.FirstColor, change.Colors);
        for (var row = 0; row < tile.Height; row++)
        {
            var pixels = MemoryMarshal.Cast<Color32, uint>(paint.Edit(tile.X, tile.Y + row, tile.Width));
            if (change.FirstPick is { } first)
                for (var x = 0; x < pixels.Length; x++)
                    pixels[x] ^= own[picks[first + row * tile.Width + x]];
            else if (own.Length == 1)
                for (var x = 0; x < pixels.Length; x++)
                    pixels[x] ^= own[0];
            else
                for (var x = 0; x < pixels.Length; x++)
                    pixels[x] ^= own[row * tile.Width + x];
        }
    }

    /// <param name="Colors">One for the whole tile, or those that the picks of its pixels choose from, or one for each pixel.</param>
    public readonly record struct Change(Tile Tile, int FirstColor, int Colors, int? FirstPick);
}
