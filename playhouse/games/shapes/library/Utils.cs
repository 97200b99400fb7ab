using System.Globalization;

namespace Playhouse.Games.Shapes;

public static class Utils
{
    /// <summary>Reads the number at the end of a text, like 12 of "item12". False when there is none, or too large a one.</summary>
    public static bool TryParseEnd(string text, out int value)
    {
        var start = text.Length;
        while (start > 0 && char.IsNumber(text[start - 1]))
            start--;
        return int.TryParse(text.AsSpan(start), NumberStyles.None, CultureInfo.InvariantCulture, out value);
    }

    public static void Swap<T>(IList<T> list, int from, int to) => (list[from], list[to]) = (list[to], list[from]);

    /// <summary>Adds the game's classes that derive from a type, each before those that derive from it.</summary>
    public static void FillDerivedTypeList(Type type, List<Type> list, int depth = 0, int maxDepth = 5)
    {
        if (depth > maxDepth)
            return;
        foreach (var derived in typeof(Utils).Assembly.GetTypes().Where(one => one.BaseType == type))
        {
            list.Add(derived);
            FillDerivedTypeList(derived, list, depth + 1, maxDepth);
        }
    }
}
