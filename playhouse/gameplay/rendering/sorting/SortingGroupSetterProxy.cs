/*
 * Lets a SortingGroup be ordered through IRendererSorting; _sortingGroup must be set before the
 * first call.
 */
namespace Playhouse.Gameplay;

public sealed class SortingGroupSetterProxy : RendererSorting
{
    internal SortingGroup _sortingGroup = null!;

    protected override ISorted Sorted => _sortingGroup;
}
