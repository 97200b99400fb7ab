namespace Playhouse.Books;

/// <summary>Gives the smallest item first. Items may become smaller or larger while they wait.</summary>
public sealed class PriorityQueue<T>(IComparer<T> comparer, int capacity = PriorityQueue<T>.Block) where T : IndexedObject
{
    private const int Block = 1024;

    internal T[] list = new T[Math.Min(capacity, Block)];
    internal int count;

    public PriorityQueue() : this(Comparer<T>.Default)
    {
    }

    public int Count => count;

    /// <summary>Gives the place that it takes.</summary>
    public int Push(T item)
    {
        if (count == list.Length)
            Array.Resize(ref list, count + Block);
        Put(item, count++);
        return Rise(item);
    }

    public T Pop()
    {
        if (count == 0)
            throw new InvalidOperationException("The queue is empty");
        var first = list[0];
        var last = list[--count];
        if (count > 0)
        {
            Put(last, 0);
            Sink(last);
        }
        first.index = -1;
        return first;
    }

    /// <summary>The first item, which stays; null when there is none.</summary>
    public T? Peek() => count > 0 ? list[0] : null;

    /// <summary>Finds the place of an item that has changed.</summary>
    public void Update(T item)
    {
        Rise(item);
        Sink(item);
    }

    public void Clear() => count = 0;

    private int Rise(T item)
    {
        while (item.index > 0 && list[(item.index - 1) / 2] is var parent && comparer.Compare(item, parent) < 0)
            Swap(item, parent);
        return item.index;
    }

    private void Sink(T item)
    {
        while (SmallestOfFamily(item.index) is var smallest && smallest != item)
            Swap(item, smallest);
    }

    /// <summary>Of an item and its two children. Among equals the item comes first, then the left child.</summary>
    private T SmallestOfFamily(int place)
    {
        var smallest = list[place];
        for (var child = 2 * place + 1; child <= 2 * place + 2 && child < count; child++)
            if (comparer.Compare(list[child], smallest) < 0)
                smallest = list[child];
        return smallest;
    }

    private void Swap(T one, T other)
    {
        var place = one.index;
        Put(one, other.index);
        Put(other, place);
    }

    private void Put(T item, int place)
    {
        list[place] = item;
        item.index = place;
    }
}
