/*
 * Follows the pattern strip: its start item comes first, then whatever onChangePaints reports. The
 * index is kept so that TakeUp can set the line at once, before the strip is shown.
 */
namespace Playhouse.Games.ColoringBook;

/// <summary>The tool that paints in patterns, and shows the chosen one.</summary>
internal sealed class PatternToolController : PaletteTool
{
    internal SelectPatternOnClick selectPattern = null!;
    internal SpriteRenderer paletteObjectparts = null!;

    protected override void OnEnable() => ListenUntilDisabled(selectPattern.onChangePaints, ShowChosen);

    protected override void OnStart()
    {
        selectedPaintId = selectPattern.paintingObjectsContainer.startItem;
        paletteObjectparts.Sprite = selectPattern.ItemAt(selectedPaintId).Texture;
    }

    protected override void TakeUp()
    {
        base.TakeUp();
        // White replaces the color of a brush used before.
        lineConfig.Color = Color.White;
        lineConfig.Texture = selectPattern.ItemAt(selectedPaintId).Texture;
    }

    private void ShowChosen()
    {
        selectedPaintId = selectPattern.ChosenId;
        // The line already has the new texture, as the item sets it before the event.
        paletteObjectparts.Sprite = lineConfig.Texture;
    }
}
