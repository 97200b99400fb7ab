/*
 * Gathers changed pixels into one rectangle whose Right and Top lie just outside it, so the
 * default value is empty.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>A rectangle around all pixels that changed.</summary>
internal record struct PaintedArea(int Left, int Bottom, int Right, int Top)
{
    public readonly bool IsEmpty => Right <= Left || Top <= Bottom;

    public readonly int Width => Right - Left;

    public readonly PaintedArea With(in PaintedArea other)
    {
        if (IsEmpty)
            return other;
        return other.IsEmpty ? this : new PaintedArea(
            Math.Min(Left, other.Left), Math.Min(Bottom, other.Bottom), Math.Max(Right, other.Right), Math.Max(Top, other.Top));
    }

    /// <summary>
    /// An area wholly outside turns inside out: 12 to 15 within width 10 gives 12 to 10, so IsEmpty
    /// must be asked before Width.
    /// </summary>
    public readonly PaintedArea Within(int width, int height) =>
        new(Math.Max(Left, 0), Math.Max(Bottom, 0), Math.Min(Right, width), Math.Min(Top, height));
}
