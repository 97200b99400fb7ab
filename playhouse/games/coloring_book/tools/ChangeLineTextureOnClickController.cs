/*
 * Passes a choice to the pattern strip, which toggles it on and so has it set the line.
 */
namespace Playhouse.Games.ColoringBook;

/// <summary>A pattern to paint in.</summary>
internal sealed class ChangeLineTextureOnClickController : PaletteItem
{
    internal Sprite Texture = null!;
    internal SelectPatternOnClick SelectPatternOnClick = null!;

    protected override void Choose() => SelectPatternOnClick.ShowCurrentObject(Id);

    protected override void SetLine()
    {
        LineConfig.Texture = Texture;
        LineConfig.Brush.ReadAhead(Texture);
        // Replaces the color that a brush may have left on the line.
        LineConfig.Color = Color.White;
    }
}
