using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>A table of settings whose items are found by their ids. It puts them in order itself.</summary>
public abstract class AssetSortedList<TItemId, TItem> : AssetList<TItem>
    where TItem : class, IOwnerId<TItemId>, IComparable<TItem>, new()
{
    /// <summary>Takes each wanted id, and is compared with the items.</summary>
    private readonly TItem _probe = new();

    /// <inheritdoc cref="Get"/>
    public TItem? this[TItemId itemId] => Get(itemId);

    /// <summary>The item with this id; null for an unknown one.</summary>
    public virtual TItem? Get(TItemId itemId) => FindId(itemId) is >= 0 and var index ? _items[index] : null;

    public bool ContainsId(TItemId itemId) => FindId(itemId) >= 0;

    /// <summary>The place of an item. For an unknown id the complement of the place where it would stand, which is negative.</summary>
    public int FindId(TItemId itemId)
    {
        _probe.Id = itemId;
        return _items.BinarySearch(_probe);
    }

    /// <summary>Puts the items in order again, after their ids have changed.</summary>
    public void Sort() => _items.Sort();

    protected override void AfterItemsLoaded()
    {
        base.AfterItemsLoaded();
        Sort();
    }
}
