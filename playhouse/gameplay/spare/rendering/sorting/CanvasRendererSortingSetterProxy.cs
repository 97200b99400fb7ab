/*
 * Hands its canvas to the base class as the thing to sort.
 */
namespace Playhouse.Gameplay;

public sealed class CanvasRendererSortingSetterProxy : RendererSorting
{
    internal Canvas _canvas = null!;

    protected override ISorted Sorted => _canvas;
}
