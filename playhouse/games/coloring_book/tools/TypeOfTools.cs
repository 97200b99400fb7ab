/*
 * Common base of tools and strips: ScrollBarSelect switches on the strips whose toolTypes equals
 * that of the chosen tool.
 */
namespace Playhouse.Games.ColoringBook;

/// <summary>Serves one kind of tool.</summary>
internal abstract class TypeOfTools : Component
{
    internal LineConfig lineConfig = null!;
    internal ToolTypes toolTypes = ToolTypes.Default;

    public enum ToolTypes
    {
        Brush,
        Pencil,
        Crayon,
        Spray,
        MagicStick,
        Stickers,
        Patterns,
        Default,
    }
}
