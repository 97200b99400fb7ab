/*
 * Lets pattern items and Snaping choose by index through the inherited Choose.
 */
namespace Playhouse.Games.ColoringBook;

/// <summary>The strip of patterns.</summary>
internal sealed class SelectPatternOnClick : PaintsTool<ChangeLineTextureOnClickController>
{
    public void ShowCurrentObject(int objectId) => Choose(objectId);
}
