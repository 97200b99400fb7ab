/*
 * Keeps the tool's paint index and its colored parts in step with a color strip: OnStart takes the
 * strip's start item, and ShowChosen follows each later choice. With ToolTypes.Default the strip
 * is left alone, and the line keeps its color.
 */
namespace Playhouse.Games.ColoringBook;

/// <summary>A tool that paints in a color, and shows it.</summary>
internal sealed class BrushToolController : PaletteTool
{
    internal ColorOnSelect colorOnSelect = null!;
    internal Renderer[] paletteObjectparts = [];

    private bool HasColors => toolTypes != ToolTypes.Default;

    protected override void OnEnable()
    {
        if (HasColors)
            ListenUntilDisabled(colorOnSelect.onChangePaints, ShowChosen);
    }

    protected override void OnStart()
    {
        if (!HasColors)
            return;
        selectedPaintId = colorOnSelect.paintingObjectsContainer.startItem;
        // ItemAt reads the container, so this works before the strip has filled its own list.
        Show(colorOnSelect.ItemAt(selectedPaintId).Color);
        if (!isSelected)
            return;
        TakeUp();
        parent.ShowCurrentTool(toolId, toolTypes);
    }

    protected override void TakeUp()
    {
        base.TakeUp();
        if (HasColors)
            lineConfig.Color = colorOnSelect.ItemAt(selectedPaintId).Color;
    }

    private void ShowChosen()
    {
        selectedPaintId = colorOnSelect.ChosenId;
        // The chosen item sets the line before the event is raised.
        Show(lineConfig.Color);
    }

    private void Show(Color color)
    {
        foreach (var part in paletteObjectparts)
            part.Color = color;
    }
}
