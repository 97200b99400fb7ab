namespace Bookmaker;

/// <summary>Parts words into lines of about the same length, which rather end with a sentence.</summary>
internal static class LineBreaker
{
    /// <summary>How much of a line may stay empty for it to end with a sentence, or with a pause in one.</summary>
    private const float Sentence = 0.5f;
    private const float Pause = 0.35f;

    /// <summary>How much of a line may stay empty to save another line.</summary>
    private const float Line = 0.25f;

    /// <summary>Null when there is no room for all of them.</summary>
    /// <param name="room">For a line, measured like the words.</param>
    /// <param name="first">The number of a word that begins a line.</param>
    public static List<Range>? Break(string[] words, float[] widths, float space, float room, int most, int first = 0)
    {
        var best = new (float Cost, int From)[most + 1, words.Length + 1];
        for (var line = 0; line <= most; line++)
            for (var end = 0; end <= words.Length; end++)
                best[line, end] = (line == 0 && end == 0 ? 0 : float.PositiveInfinity, 0);

        for (var line = 1; line <= most; line++)
            for (var from = 0; from < words.Length; from++)
            {
                var width = -space;
                for (var end = from + 1; end <= words.Length && (width += widths[end - 1] + space) <= room; end++)
                {
                    var cost = best[line - 1, from].Cost + Cost(words, end, 1 - width / room);
                    if ((from >= first || end <= first) && cost < best[line, end].Cost)
                        best[line, end] = (cost, from);
                }
            }
        var count = Enumerable.Range(1, most).MinBy(line => best[line, words.Length].Cost);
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
            // "A tent!" she says.
            '.' or '!' or '?' => char.IsLower(words[end][0]) ? 0 : Sentence,
            ',' or ':' or ';' => Pause,
            _ => 0,
        };
        return empty * empty - gain * gain + Line * Line;
    }
}
