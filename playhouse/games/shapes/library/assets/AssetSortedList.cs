using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public abstract class AssetSortedList<TItemId, TItem> : AssetList<TItem>
    where TItem : class, IOwnerId<TItemId>, IComparable<TItem>, new()
{
    public TItem? this[TItemId itemId] => Get(itemId);

    public virtual TItem? Get(TItemId itemId) => _items.Find(item => item.Id!.Equals(itemId));
}
