/*
 * A choice goes to the strip first; the strip toggles its items, and the one switched on sets the
 * line.
 */
namespace Playhouse.Games.ColoringBook;

/// <summary>A color to paint in.</summary>
internal sealed class BrushColorToggleController : PaletteItem
{
    internal string ColorName = "";
    internal Color Color;
    internal ColorOnSelect colorSelected = null!;

    protected override void Choose() => colorSelected.ShowCurrentColor(Id);

    protected override void SetLine() => LineConfig.Color = Color;
}
