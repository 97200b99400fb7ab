using System.Globalization;

namespace Stage;

/// <summary>
/// Orders bidirectional text. Each letter gets a level: even ones run to the right, odd ones to the left, and higher ones lie inside lower
/// ones, like a number in a Hebrew sentence. It is Unicode's algorithm, without its embeddings and bracket pairs.
/// </summary>
internal static class BidiText
{
    private const int HighestLevel = 2;

    private enum Direction : byte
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
        var directions = new Direction[paragraph.Length];
        for (var i = 0; i < directions.Length; i++)
            directions[i] = DirectionAt(paragraph, i, before: i > 0 ? directions[i - 1] : Direction.None);
        var main = MainDirection(directions);
        SettleNumbers(directions, main);
        SettleGaps(directions, main);
        for (var i = 0; i < directions.Length; i++)
            levels[i] = directions[i] switch
            {
                Direction.Leftwards => 1,
                Direction.Rightwards when main == Direction.Rightwards => 0,
                _ => HighestLevel,
            };
    }

    private static Direction DirectionAt(ReadOnlySpan<char> text, int index, Direction before)
    {
        var letter = text[index];
        var isBeforeDigit = index + 1 < text.Length && char.IsDigit(text[index + 1]);
        var category = char.GetUnicodeCategory(letter);
        if (category == UnicodeCategory.NonSpacingMark)
            return before;
        if (char.IsDigit(letter))
            return Direction.Number;
        // As in 2.5 and 10:30, then as in 50% and $5.
        if (letter is '.' or ',' or ':' or '/' or '+' or '-' or '\u066B' or '\u066C')
            return before == Direction.Number && isBeforeDigit ? Direction.Number : Direction.None;
        if (letter is '%' or '#' or '°' || category == UnicodeCategory.CurrencySymbol)
            return before == Direction.Number || isBeforeDigit ? Direction.Number : Direction.None;
        if (IsLeftwards(letter))
            return Direction.Leftwards;
        return char.IsLetter(letter) || letter == '\u200E' ? Direction.Rightwards : Direction.None;
    }

    /// <summary>Hebrew, Arabic and their neighbors, and the invisible mark that stands for such a letter.</summary>
    private static bool IsLeftwards(char letter) =>
        letter is (>= '\u0590' and <= '\u08FF') or (>= '\uFB1D' and <= '\uFDFF') or (>= '\uFE70' and <= '\uFEFC') or '\u200F';

    /// <summary>The first letter tells, unless it only belongs to a Latin name at the head of a Hebrew or Arabic sentence.</summary>
    private static Direction MainDirection(ReadOnlySpan<Direction> directions) =>
        directions.IndexOfAny(Direction.Leftwards, Direction.Rightwards) == directions.IndexOf(Direction.Leftwards)
            || directions.Count(Direction.Leftwards) > directions.Count(Direction.Rightwards)
            ? Direction.Leftwards
            : Direction.Rightwards;

    /// <summary>Behind a Latin word a number is part of it.</summary>
    private static void SettleNumbers(Span<Direction> directions, Direction main)
    {
        var last = main;
        foreach (ref var direction in directions)
            if (direction is Direction.Leftwards or Direction.Rightwards)
                last = direction;
            else if (direction == Direction.Number && last == Direction.Rightwards)
                direction = last;
    }

    /// <summary>Spaces and signs run as both their neighbors do, or else as the paragraph.</summary>
    private static void SettleGaps(Span<Direction> directions, Direction main)
    {
        for (var i = 0; i < directions.Length; i++)
        {
            var start = i;
            while (i < directions.Length && directions[i] == Direction.None)
                i++;
            var before = start > 0 ? AsNeighbor(directions[start - 1]) : main;
            var behind = i < directions.Length ? AsNeighbor(directions[i]) : main;
            directions[start..i].Fill(before == behind ? before : main);
        }

        static Direction AsNeighbor(Direction direction) => direction == Direction.Number ? Direction.Leftwards : direction;
    }
}
