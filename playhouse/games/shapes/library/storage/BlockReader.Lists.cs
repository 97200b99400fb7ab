using System.Collections;
using System.Numerics;

namespace Playhouse.Games.Shapes;

// A value that holds several items, and records that follow each other in the line.
public sealed partial class BlockReader
{
    /// <summary>
    /// Items that are no numbers are left out. An array keeps its length: it takes each item to its own place, and there the old one stays
    /// for one that is no number.
    /// </summary>
    /// <returns>False when no value is left.</returns>
    public bool TryRead<T>(IList<T> numbers) where T : struct, INumberBase<T>
    {
        if (!TryReadItems(out var items))
            return false;
        if (numbers is T[] places)
        {
            for (var i = 0; i < Math.Min(items.Length, places.Length); i++)
                if (TryParse(items[i], out T number))
                    places[i] = number;
            return true;
        }
        numbers.Clear();
        foreach (var item in items)
            if (TryParse(item, out T number))
                numbers.Add(number);
        return true;
    }

    /// <summary>An empty value is a single empty text.</summary>
    public bool TryRead(IList<string> texts)
    {
        if (!TryReadItems(out var items))
            return false;
        if (texts is string[] places)
        {
            items.AsSpan(0, Math.Min(items.Length, places.Length)).CopyTo(places);
            return true;
        }
        texts.Clear();
        foreach (var item in items)
            texts.Add(item);
        return true;
    }

    /// <summary>Bits beyond the items stay as they are.</summary>
    public bool TryRead(BitArray bits)
    {
        if (!TryReadItems(out var items))
            return false;
        for (var i = 0; i < Math.Min(items.Length, bits.Length); i++)
            if (TryParse(items[i], out byte bit))
                bits[i] = bit != 0;
        return true;
    }

    /// <summary>Reads the number of records, then the values of each.</summary>
    /// <returns>False when the line ended before; what it had is in the collection.</returns>
    public bool TryRead<T>(ICollection<T> records) where T : DataBlock, new()
    {
        records.Clear();
        if (!TryRead(out int count))
            return false;
        for (; count > 0; count--)
        {
            if (Eob)
                return false;
            var record = new T();
            record.ReadData(this);
            records.Add(record);
        }
        return true;
    }

    private bool TryReadItems(out string[] items)
    {
        var isThere = TryReadString(out var text);
        items = text.Split(DataBlock.ArraySeparator);
        return isThere;
    }
}
