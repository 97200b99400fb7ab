/*
 * Gives the tools their indices on waking; a tool that is tapped passes its own back, and the
 * column then moves the strips and toggles all tools.
 */
namespace Playhouse.Games.ColoringBook;

/// <summary>The column of tools, of which one is chosen.</summary>
internal sealed class PaletteToolsController : Component
{
    internal ScrollBarSelect scrollBar = null!;
    internal PaletteTool[] tools = [];

    protected override void OnWake()
    {
        for (var i = 0; i < tools.Length; i++)
            tools[i].toolId = i;
    }

    public void ShowCurrentTool(int toolIndex, TypeOfTools.ToolTypes type)
    {
        scrollBar.ScrollMovement(type);
        // An index outside the array would switch every tool off.
        for (var i = 0; i < tools.Length; i++)
            tools[i].OnToggleChange(i == toolIndex);
    }
}
