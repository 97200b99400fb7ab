using System.Collections;

namespace Playhouse.Games.Cooking;

/// <summary>A list that hands out its items in random order, each once before any comes again. Two items take turns.</summary>
public sealed class ShuffleBag<T> : IList<T>
{
    private readonly List<T> _data = [];

    /// <summary>The items from 0 up to this index are still to come in this cycle.</summary>
    private int _cursor = -1;

    public ShuffleBag()
    {
    }

    public ShuffleBag(T[] initalValues) => AddRange(initalValues);

    public int Count => _data.Count;

    public bool IsReadOnly => false;

    public T this[int index]
    {
        get => _data[index];
        set => _data[index] = value;
    }

    /// <summary>Draws the next item; the default value when the bag is empty.</summary>
    /// <param name="debug">Whether the log tells that a cycle ended.</param>
    public T? Next(bool debug)
    {
        if (Count == 2)
            return NextOfTwo();

        if (_cursor < 1)
        {
            ResetBag();
            if (debug)
                Log.Info("Autoreset");
            return Count > 0 ? _data[0] : default;
        }

        var picked = Chance.Range(0, _cursor + 1);
        (_data[picked], _data[_cursor]) = (_data[_cursor], _data[picked]);
        return _data[_cursor--];
    }

    public void ResetBag() => _cursor = Count - 1;

    public void AddRange(T[] initalValues)
    {
        foreach (var value in initalValues)
            Add(value);
    }

    public void Add(T item)
    {
        _data.Add(item);
        ResetBag();
    }

    public void Insert(int index, T item)
    {
        _data.Insert(index, item);
        ResetBag();
    }

    public void RemoveAt(int index)
    {
        _data.RemoveAt(index);
        ResetBag();
    }

    public bool Remove(T item)
    {
        _cursor = Count - 2;
        return _data.Remove(item);
    }

    public void Clear()
    {
        _data.Clear();
        ResetBag();
    }

    public int IndexOf(T item) => _data.IndexOf(item);

    public bool Contains(T item) => _data.Contains(item);

    public void CopyTo(T[] array, int arrayIndex) => _data.CopyTo(array, arrayIndex);

    public IEnumerator<T> GetEnumerator() => _data.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private T NextOfTwo()
    {
        if (_cursor < 0)
            _cursor = 1;
        return _data[_cursor--];
    }
}
