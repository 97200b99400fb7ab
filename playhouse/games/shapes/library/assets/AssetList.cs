/*
 * Wraps a list of settings that is replaced as a whole through _items, which then runs
 * AfterItemsLoaded so that subclasses can prepare the new items. Reading goes straight to that
 * list, while the interface methods that would change its length throw.
 */
using System.Collections;
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>A table of settings. The scene that makes it fills it; the game only reads.</summary>
public abstract class AssetList<TItem> : Configuration, IList<TItem>
{
    /// <summary>
    /// The initial empty list goes directly into the backing field, so the hook first runs on a
    /// later assignment. Changing the list in place doesn't run it either.
    /// </summary>
    internal List<TItem> _items
    {
        get;
        set
        {
            field = value;
            AfterItemsLoaded();
        }
    } = [];

    public int Count => _items.Count;

    public bool IsReadOnly => true;

    /// <summary>The default outside of the list.</summary>
    public TItem? this[int index]
    {
        get => index >= 0 && index < Count ? _items[index] : default;
        // Unlike the getter, this throws for an index outside the list. It also skips
        // AfterItemsLoaded, so parent and order are left to the caller.
        set => _items[index] = value!;
    }

    TItem IList<TItem>.this[int index]
    {
        get => this[index]!;
        set => this[index] = value;
    }

    /// <summary>Called once the items are in, wherever they come from.</summary>
    protected virtual void AfterItemsLoaded()
    {
        // An item that already has a parent keeps it.
        foreach (var child in _items.OfType<IChild>())
            child.Parent ??= this;
    }

    public bool Contains(TItem item) => _items.Contains(item);

    public int IndexOf(TItem item) => _items.IndexOf(item);

    public void CopyTo(TItem[] array, int arrayIndex) => _items.CopyTo(array, arrayIndex);

    public IEnumerator<TItem> GetEnumerator() => _items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void ICollection<TItem>.Add(TItem item) => throw Unchangeable();

    void ICollection<TItem>.Clear() => throw Unchangeable();

    void IList<TItem>.Insert(int index, TItem item) => throw Unchangeable();

    bool ICollection<TItem>.Remove(TItem item) => throw Unchangeable();

    void IList<TItem>.RemoveAt(int index) => throw Unchangeable();

    private NotImplementedException Unchangeable() => new($"{this} keeps the items that it was made with");
}
