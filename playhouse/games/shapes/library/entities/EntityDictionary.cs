using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>An element that finds its children by their ids.</summary>
/// <param name="typeName">The name of its element.</param>
/// <param name="names">The names of its attributes, if it has any.</param>
public class EntityDictionary<TKey, TItem>(string typeName = "dictionary", AttributeNames? names = null)
    : Container(names), IEnumerable<TItem>
    where TKey : notnull, IComparable<TKey>
    where TItem : class, IEntity, IOwnerId<TKey>
{
    private readonly Dictionary<TKey, TItem> _items = [];

    public override int Count => _items.Count;

    public TItem? this[TKey key] => _items.GetValueOrDefault(key);

    protected override IEnumerable<IEntity> Children => _items.Values;

    public override string GetTypeName() => typeName;

    /// <summary>Throws: subclasses that are read from files make their children here.</summary>
    public override IEntity? Allocate(string typeName) => throw new NotImplementedException($"{GetTypeName()} makes no \"{typeName}\"");

    /// <returns>False for an entity of another class, and for one that has a parent already: that one is in here all the same.</returns>
    /// <exception cref="ArgumentException">The id is taken.</exception>
    public override bool Add(IEntity? item)
    {
        if (item is not TItem known)
            return false;
        _items.Add(known.Id, known);
        return base.Add(known);
    }

    public override bool Remove(IEntity item) => item is TItem known && _items.Remove(known.Id) && base.Remove(item);

    /// <summary>Removes an item and disposes it.</summary>
    public bool RemoveKey(TKey key)
    {
        if (!TryGetValue(key, out var item) || !Remove(item))
            return false;
        item.Dispose();
        return true;
    }

    public override void Clear()
    {
        base.Clear();
        _items.Clear();
    }

    public bool ContainsKey(TKey key) => _items.ContainsKey(key);

    public bool TryGetValue(TKey key, [NotNullWhen(true)] out TItem? value) => _items.TryGetValue(key, out value);

    public override bool Contains(IEntity item) => item is TItem known && _items.ContainsValue(known);

    public IEnumerator<TItem> GetEnumerator() => _items.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
