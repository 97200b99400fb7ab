namespace Playhouse.Games.ColoringBook;

/// <summary>Opens another page on the canvas when it is tapped.</summary>
internal sealed class SetActivePageconfig : Component, IPointerClick
{
    internal PageCanvas PageCanvas = null!;
    internal PageConfig PageConfig = null!;

    public void OnPointerClick(PointerEvent pointer) => PageCanvas.SetActivePageConfig(PageConfig);
}
