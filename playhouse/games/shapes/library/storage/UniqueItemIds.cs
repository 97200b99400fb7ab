using System.Globalization;
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Free ids for sorted lists: the first ones after that of the last item.</summary>
public static class UniqueItemIds
{
    public static int GetUniqueItemId<TItem>(StoredSortedList<int, TItem> list)
        where TItem : DataBlock, IOwnerId<int>, IComparable<TItem>, new()
    {
        for (var id = LastOf(list) is { } last ? last.Id + 1L : 0; id < int.MaxValue; id++)
            if (!list.ContainsId((int)id))
                return (int)id;
        return list.GetInvalidItemId();
    }

    public static ushort GetUniqueItemId<TItem>(StoredSortedList<ushort, TItem> list)
        where TItem : DataBlock, IOwnerId<ushort>, IComparable<TItem>, new()
    {
        for (var id = LastOf(list) is { } last ? (ushort)(last.Id + 1) : 0; id < ushort.MaxValue; id++)
            if (!list.ContainsId((ushort)id))
                return (ushort)id;
        return list.GetInvalidItemId();
    }

    /// <param name="list">The number at the end of its last id is the first one that is tried.</param>
    /// <param name="format">A text with a place for a number, such as "item{0:00}".</param>
    public static string GetUniqueItemId<TItem>(StoredSortedList<string, TItem> list, string format)
        where TItem : DataBlock, IOwnerId<string>, IComparable<TItem>, new()
    {
        Utils.TryParseEnd(LastOf(list)?.Id ?? "", out var first);
        for (long number = first; number < first + (long)uint.MaxValue; number++)
        {
            var id = string.Format(CultureInfo.InvariantCulture, format, number);
            if (!list.ContainsId(id))
                return id;
        }
        return list.GetInvalidItemId();
    }

    private static TItem? LastOf<TItem>(StoredList<TItem> list) where TItem : DataBlock, new() => list.GetByIndex(list.Count - 1);
}
