using System.Text;

namespace Playhouse.Core;

public static class ListExtensions
{
    /// <summary>In place; the list itself comes back.</summary>
    public static IList<T> Shuffle<T>(this IList<T> list)
    {
        Chance.Shuffle(list);
        return list;
    }

    /// <summary>-1 when there is none.</summary>
    public static int FindIndex<T>(this IEnumerable<T> items, Func<T, bool> predicate)
    {
        var index = 0;
        foreach (var item in items)
        {
            if (predicate(item))
                return index;
            index++;
        }
        return -1;
    }

    /// <summary>Joins the texts that pass, or all. Empty ones at the start get no separator behind them.</summary>
    public static string GetSingleStringFromList(this IEnumerable<string> items, string separator, Func<string, bool>? checker = null)
    {
        var text = new StringBuilder();
        foreach (var item in items)
        {
            if (checker?.Invoke(item) == false)
                continue;
            if (text.Length > 0)
                text.Append(separator);
            text.Append(item);
        }
        return text.ToString();
    }
}
