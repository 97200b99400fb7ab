namespace Bookmaker;

/// <summary>Parts words into as few lines as they need, about equally long, which rather end with a sentence.</summary>
internal static class LineBreaker
{
    /// <summary>What the end of a sentence, or a pause in it, is worth, in shares of a line that may stay empty.</summary>
    private const float Sentence = 0.3f;
    private const float Pause = 0.12f;

    /// <param name="room">For a line, measured like the words.</param>
    public static List<Range>? Break(string[] words, float[] widths, float space, float room)
    {
        if (widths.Max() > room)
            return null;
        for (var count = 1; ; count++)
            if (Break(words, widths, space, room, count) is { } lines)
                return lines;
    }

    private static List<Range>? Break(string[] words, float[] widths, float space, float room, int count)
    {
        var best = new (float Cost, int From)[count + 1, words.Length + 1];
        for (var line = 0; line <= count; line++)
            for (var end = 0; end <= words.Length; end++)
                best[line, end] = (line == 0 && end == 0 ? 0 : float.PositiveInfinity, 0);

        for (var line = 1; line <= count; line++)
            for (var from = 0; from < words.Length; from++)
            {
                var width = -space;
                for (var end = from + 1; end <= words.Length && (width += widths[end - 1] + space) <= room; end++)
                    if (best[line - 1, from].Cost + Cost(words, end, 1 - width / room) is var cost && cost < best[line, end].Cost)
                        best[line, end] = (cost, from);
            }
        if (float.IsPositiveInfinity(best[count, words.Length].Cost))
            return null;

        var lines = new List<Range>();
        for (int line = count, end = words.Length; line > 0; end = best[line--, end].From)
            lines.Insert(0, best[line, end].From..end);
        return lines;
    }

    private static float Cost(string[] words, int end, float empty)
    {
        var gain = end == words.Length ? 0 : words[end - 1].TrimEnd('”', '“', '"', '’')[^1] switch
        {
            '.' or '!' or '?' => Sentence,
            ',' or ':' or ';' => Pause,
            _ => 0,
        };
        return empty * empty - gain * gain;
    }
}
