using System.Collections;

namespace Playhouse.Games.Shapes;

/// <summary>An element that keeps its children in their order.</summary>
/// <param name="typeName">The name of its element.</param>
/// <param name="names">The names of its attributes, if it has any.</param>
public class EntityList<TItem>(string typeName, AttributeNames? names = null) : Container(names), IEnumerable<TItem>
    where TItem : class, IEntity
{
    private readonly List<TItem> _items = [];

    public override int Count => _items.Count;

    public TItem this[int index] => _items[index];

    protected override IEnumerable<IEntity> Children => _items;

    public override string GetTypeName() => typeName;

    /// <summary>Throws: subclasses that are read from files make their children here.</summary>
    public override IEntity? Allocate(string typeName) => throw new NotImplementedException($"{GetTypeName()} makes no \"{typeName}\"");

    /// <returns>False for an entity of another class, and for one that has a parent already: that one is in here all the same.</returns>
    public override bool Add(IEntity item) => Insert(Count, item);

    /// <inheritdoc cref="Add"/>
    public virtual bool Insert(int index, IEntity item)
    {
        if (item is not TItem known)
            return false;
        _items.Insert(index, known);
        return base.Add(item);
    }

    public override bool Remove(IEntity item) => item is TItem known && _items.Remove(known) && base.Remove(item);

    /// <summary>Removes an item and disposes it.</summary>
    public virtual bool RemoveAt(int index)
    {
        var item = _items[index];
        base.Remove(item);
        _items.RemoveAt(index);
        item.Dispose();
        return true;
    }

    public override void Clear()
    {
        base.Clear();
        _items.Clear();
    }

    public virtual int IndexOf(IEntity item) => item is TItem known ? _items.IndexOf(known) : -1;

    public override bool Contains(IEntity item) => IndexOf(item) >= 0;

    public TItem? Find(Predicate<TItem> predicate) => _items.Find(predicate);

    public void ForEach(Action<TItem> action) => _items.ForEach(action);

    public IEnumerator<TItem> GetEnumerator() => _items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
