using System.Diagnostics.CodeAnalysis;
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Records that are found by their ids. New ones come last, and may not be found before the next <see cref="Sort"/>.</summary>
/// <param name="flatFormat">Saved on one line.</param>
[SuppressMessage("Naming", "CA1710", Justification = "It is a list")]
public abstract class StoredSortedList<TKey, TItem>(bool flatFormat) : StoredList<TItem>(flatFormat)
    where TItem : DataBlock, IOwnerId<TKey>, IComparable<TItem>, new()
{
    /// <summary>Takes each wanted id, and is compared with the items.</summary>
    private readonly TItem _probe = new();

    public TItem? this[TKey itemId] => Get(itemId);

    public virtual TItem? Get(TKey itemId) => GetByIndex(FindId(itemId));

    public bool ContainsId(TKey itemId) => FindId(itemId) >= 0;

    /// <summary>Negative when there is none: the complement of the place where it would stand.</summary>
    public int FindId(TKey itemId)
    {
        _probe.Id = itemId;
        return Items.BinarySearch(_probe);
    }

    public bool RemoveId(TKey itemId)
    {
        var index = FindId(itemId);
        RemoveAt(index);
        return index >= 0;
    }

    public void Sort() => Items.Sort();

    public override void Load(TextReader reader)
    {
        base.Load(reader);
        Sort();
    }

    /// <summary>One without an id, or with an id that is taken, gets a new one.</summary>
    /// <returns>False when there is no free id, and for one that belongs to a list already.</returns>
    public override bool Add(TItem item) => item is not IChild { Parent: not null } && CorrectId(item) && base.Add(item);

    public virtual bool CorrectId(TItem item)
    {
        if (!IsInvalid(item) && !ContainsId(item.Id))
            return true;
        item.Id = GetUniqueItemId();
        return !IsInvalid(item);
    }

    /// <summary>A free id, or the invalid one.</summary>
    public abstract TKey GetUniqueItemId();

    /// <summary>The id that marks an item without one.</summary>
    public abstract TKey GetInvalidItemId();

    private bool IsInvalid(TItem item) => EqualityComparer<TKey>.Default.Equals(item.Id, GetInvalidItemId());
}
