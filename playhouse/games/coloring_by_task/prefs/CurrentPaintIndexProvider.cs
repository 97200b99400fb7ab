/*
 * Answers both questions from the shared holder at the moment of asking, so a later choice is seen
 * at once.
 */
namespace Playhouse.Games.ColoringByTask;

/// <summary>The picture that the child has chosen.</summary>
internal sealed class CurrentPaintIndexProvider : Component, IPaintIndexProvider
{
    internal ColoringCollectionHolder _coloringCollectionHolder = null!;

    public int GetCollectionIndex() => _coloringCollectionHolder.SelectedCollection;

    public int GetPaintIndex() => _coloringCollectionHolder.SelectedPaint;
}
