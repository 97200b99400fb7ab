/*
 * Opens the inherited Choose to the color items and to Snaping, which know only an index.
 */
namespace Playhouse.Games.ColoringBook;

/// <summary>A strip of colors.</summary>
internal sealed class ColorOnSelect : PaintsTool<BrushColorToggleController>
{
    public void ShowCurrentColor(int colorId) => Choose(colorId);
}
