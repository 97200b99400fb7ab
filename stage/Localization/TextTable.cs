namespace Stage;

/// <summary>
/// Reads texts by term, one a line: <c>term = text</c>. "\n" in a text starts a new line, "\\" is a backslash. Lines that
/// begin with "#" are notes.
/// </summary>
public static class TextTable
{
    /// <summary>Adds what the table holds to <paramref name="texts"/>, over what is there.</summary>
    public static void Read(string table, Dictionary<string, string> texts)
    {
        var number = 0;
        foreach (var whole in table.AsSpan().EnumerateLines())
        {
            number++;
            var line = whole.Trim(" \t\uFEFF");
            if (line.IsEmpty || line[0] == '#')
                continue;
            var middle = line.IndexOf('=');
            if (middle < 1)
                Log.Warn($"Line {number} of a table of texts has no \"term = text\": {line}");
            else
                texts[line[..middle].TrimEnd().ToString()] = Unescape(line[(middle + 1)..].TrimStart());
        }
    }

    private static string Unescape(ReadOnlySpan<char> text)
    {
        if (!text.Contains('\\'))
            return text.ToString();
        var plain = new System.Text.StringBuilder(text.Length);
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] != '\\' || i + 1 == text.Length)
                plain.Append(text[i]);
            else
                plain.Append(text[++i] == 'n' ? '\n' : text[i]);
        }
        return plain.ToString();
    }
}
