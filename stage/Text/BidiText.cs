using System.Globalization;

namespace Stage;

/// <summary>
/// Orders bidirectional text. Each letter gets a level: even ones run to the right, odd ones to the left, and higher ones lie inside lower
/// ones, like a number in a Hebrew sentence. It is Unicode's algorithm, without its embeddings and bracket pairs.
/// </summary>
internal static class BidiText
{
    private const int HighestLevel = 2;

    private enum Way : byte
    {
        None,
        Rightwards,
        Leftwards,
        Number,
    }

    /// <summary>The level of each letter of a text.</summary>
    public static byte[] LevelsOf(ReadOnlySpan<char> text)
    {
        var levels = new byte[text.Length];
        foreach (var paragraph in text.Split('\n'))
            if (HasLeftwards(text[paragraph]))
                FillLevels(text[paragraph], levels.AsSpan(paragraph));
        return levels;
    }

    /// <summary>Fills in the indexes of a line's glyphs as they stand from left to right.</summary>
    public static void Arrange(ReadOnlySpan<ShapedGlyph> glyphs, in TextLine line, List<int> order)
    {
        order.Clear();
        for (var i = line.First; i < line.End; i++)
            order.Add(i);
        for (var level = HighestLevel; level > 0; level--)
            for (var i = 0; i < order.Count; i++)
            {
                var start = i;
                while (i < order.Count && glyphs[order[i]].Level >= level)
                    i++;
                order.Reverse(start, i - start);
            }
    }

    private static bool HasLeftwards(ReadOnlySpan<char> text)
    {
        foreach (var letter in text)
            if (IsLeftwards(letter))
                return true;
        return false;
    }

    private static void FillLevels(ReadOnlySpan<char> paragraph, Span<byte> levels)
    {
        var ways = new Way[paragraph.Length];
        for (var i = 0; i < ways.Length; i++)
            ways[i] = WayAt(paragraph, i, before: i > 0 ? ways[i - 1] : Way.None);
        var main = MainWay(ways);
        SettleNumbers(ways, main);
        SettleGaps(ways, main);
        for (var i = 0; i < ways.Length; i++)
            levels[i] = ways[i] switch
            {
                Way.Leftwards => 1,
                Way.Rightwards when main == Way.Rightwards => 0,
                _ => HighestLevel,
            };
    }

    private static Way WayAt(ReadOnlySpan<char> text, int index, Way before)
    {
        var letter = text[index];
        var isBeforeDigit = index + 1 < text.Length && char.IsDigit(text[index + 1]);
        var category = char.GetUnicodeCategory(letter);
        if (category == UnicodeCategory.NonSpacingMark)
            return before;
        if (char.IsDigit(letter))
            return Way.Number;
        // As in 2.5 and 10:30, then as in 50% and $5.
        if (letter is '.' or ',' or ':' or '/' or '+' or '-' or '\u066B' or '\u066C')
            return before == Way.Number && isBeforeDigit ? Way.Number : Way.None;
        if (letter is '%' or '#' or '°' || category == UnicodeCategory.CurrencySymbol)
            return before == Way.Number || isBeforeDigit ? Way.Number : Way.None;
        if (IsLeftwards(letter))
            return Way.Leftwards;
        return char.IsLetter(letter) || letter == '\u200E' ? Way.Rightwards : Way.None;
    }

    /// <summary>Hebrew, Arabic and their neighbours, and the invisible mark that stands for such a letter.</summary>
    private static bool IsLeftwards(char letter) =>
        letter is (>= '\u0590' and <= '\u08FF') or (>= '\uFB1D' and <= '\uFDFF') or (>= '\uFE70' and <= '\uFEFC') or '\u200F';

    /// <summary>The first letter tells, unless it only belongs to a Latin name at the head of a Hebrew or Arabic sentence.</summary>
    private static Way MainWay(ReadOnlySpan<Way> ways) =>
        ways.IndexOfAny(Way.Leftwards, Way.Rightwards) == ways.IndexOf(Way.Leftwards)
            || ways.Count(Way.Leftwards) > ways.Count(Way.Rightwards)
            ? Way.Leftwards
            : Way.Rightwards;

    /// <summary>Behind a Latin word a number is part of it.</summary>
    private static void SettleNumbers(Span<Way> ways, Way main)
    {
        var last = main;
        foreach (ref var way in ways)
            if (way is Way.Leftwards or Way.Rightwards)
                last = way;
            else if (way == Way.Number && last == Way.Rightwards)
                way = last;
    }

    /// <summary>Spaces and signs run as both their neighbours do, or else as the paragraph.</summary>
    private static void SettleGaps(Span<Way> ways, Way main)
    {
        for (var i = 0; i < ways.Length; i++)
        {
            var start = i;
            while (i < ways.Length && ways[i] == Way.None)
                i++;
            var before = start > 0 ? AsNeighbour(ways[start - 1]) : main;
            var behind = i < ways.Length ? AsNeighbour(ways[i]) : main;
            ways[start..i].Fill(before == behind ? before : main);
        }

        static Way AsNeighbour(Way way) => way == Way.Number ? Way.Leftwards : way;
    }
}
