using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>
/// Records that are saved together: their number on a line, then a line for each. Records that know their parent belong to one list at a
/// time. Those that the list drops are disposed, if they can be.
/// </summary>
/// <param name="flatFormat">All on one line.</param>
[SuppressMessage("Naming", "CA1710", Justification = "It is a list")]
public class StoredList<TItem>(bool flatFormat) : DataBlock, IList<TItem>, IResettable where TItem : DataBlock, new()
{
    private bool _flatFormat = flatFormat;

    /// <summary>How many items the saved text announces, whatever followed.</summary>
    private int _itemCount;

    public int Count => Items.Count;

    public bool IsReadOnly => false;

    protected List<TItem> Items { get; } = [];

    /// <summary>Read, it is null outside of the list.</summary>
    public TItem this[int index]
    {
        get => GetByIndex(index)!;
        set => Items[index] = value;
    }

    public TItem? GetByIndex(int index) => index >= 0 && index < Items.Count ? Items[index] : null;

    public int IndexOf(TItem item) => Items.IndexOf(item);

    public bool Contains(TItem item) => Items.Contains(item);

    public void CopyTo(TItem[] array, int arrayIndex) => Items.CopyTo(array, arrayIndex);

    public IEnumerator<TItem> GetEnumerator() => Items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public virtual void Expose() => _itemCount = 0;

    public virtual void Dispose()
    {
        foreach (var item in Items)
            Drop(item);
        Items.Clear();
    }

    /// <summary>False for one that belongs to a list already.</summary>
    public virtual bool Add(TItem item)
    {
        if (item is IChild { Parent: not null })
            return false;
        Items.Add(item);
        SetParent(item, this);
        return true;
    }

    void ICollection<TItem>.Add(TItem item) => Add(item);

    /// <summary>One that belongs to a list already is left out.</summary>
    public virtual void Insert(int index, TItem item)
    {
        if (item is IChild { Parent: not null })
            return;
        Items.Insert(index, item);
        SetParent(item, this);
    }

    /// <summary>Gives the item back to the caller.</summary>
    public virtual bool Remove(TItem item)
    {
        if (!IsOwn(item) || !Items.Remove(item))
            return false;
        SetParent(item, null);
        return true;
    }

    public virtual void RemoveAt(int index)
    {
        if (GetByIndex(index) is not { } item)
            return;
        if (!IsOwn(item))
        {
            Log.Warn("List item have incorrect parent!");
            return;
        }
        Items.RemoveAt(index);
        Drop(item);
    }

    public virtual void Clear()
    {
        Dispose();
        _itemCount = 0;
    }

    public override void Save(TextWriter writer)
    {
        base.Save(writer);
        if (!_flatFormat)
            SaveItems(writer);
    }

    public void Save(TextWriter writer, bool flatFormat) => InFormat(flatFormat, () => Save(writer));

    /// <summary>What is missing at the end is left out.</summary>
    public override void Load(TextReader reader) => LoadInOrder(reader);

    /// <summary>The items stay in the order of the text.</summary>
    public void Load(TextReader reader, bool flatFormat) => InFormat(flatFormat, () => LoadInOrder(reader));

    public override void WriteData(BlockWriter writer)
    {
        base.WriteData(writer);
        writer.Write(Count);
        if (_flatFormat)
            WriteItems(writer);
    }

    public override void ReadData(BlockReader reader)
    {
        base.ReadData(reader);
        Items.Clear();
        _itemCount = reader.ReadInt();
        if (_flatFormat)
            ReadItems(reader);
    }

    public void WriteItems(BlockWriter writer)
    {
        foreach (var item in Items)
            item.WriteData(writer);
    }

    public void ReadItems(BlockReader reader)
    {
        Items.Clear();
        for (var i = 0; i < _itemCount && !reader.Eob; i++)
            AddNew(item => item.ReadData(reader));
    }

    protected virtual void DisposeItem(TItem item) => (item as IDisposable)?.Dispose();

    /// <summary>Called for every new item, before it reads its values.</summary>
    protected virtual void BeforeLoadItem(TItem item) { }

    protected void SaveItems(TextWriter writer)
    {
        foreach (var item in Items)
            item.Save(writer);
    }

    protected void LoadItems(TextReader reader)
    {
        for (var i = 0; i < _itemCount && reader.Peek() >= 0; i++)
            AddNew(item => item.Load(reader));
    }

    private static void SetParent(TItem item, StoredList<TItem>? parent)
    {
        if (item is IChild child)
            child.Parent = parent;
    }

    private bool IsOwn(TItem item) => item is not IChild child || child.Parent == this;

    private void LoadInOrder(TextReader reader)
    {
        Clear();
        base.Load(reader);
        if (!_flatFormat)
            LoadItems(reader);
    }

    private void AddNew(Action<TItem> read)
    {
        var item = new TItem();
        BeforeLoadItem(item);
        read(item);
        Add(item);
    }

    private void Drop(TItem item)
    {
        SetParent(item, null);
        DisposeItem(item);
    }

    private void InFormat(bool flatFormat, Action action)
    {
        var usual = _flatFormat;
        _flatFormat = flatFormat;
        try
        {
            action();
        }
        finally
        {
            _flatFormat = usual;
        }
    }
}
