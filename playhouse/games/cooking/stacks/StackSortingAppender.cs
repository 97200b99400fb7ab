/*
 * Numbers pieces upward from the order its group has on waking: from 5, they get 5, 6, 7.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Draws each new piece over the ones before.</summary>
public sealed class StackSortingAppender : Component
{
    internal SortingGroup _sortingGroup = null!;

    private int _lastOrder;

    protected override void OnWake() => _lastOrder = _sortingGroup.Order;

    public void SetOrder(SceneObject piece)
    {
        // A piece without a SortingGroup uses up no number.
        if (piece.Get<SortingGroup>() is { } group)
            group.Order = _lastOrder++;
    }
}
