namespace Playhouse.Core;

/// <summary>
/// Table trees as JSON text. It reads what people write by hand too: commas may be missing or doubled, quotes single, and words
/// need none. Every number is read as a single float, without exponents.
/// </summary>
public static class JSON
{
    /// <summary>The letters behind a backslash, and below them what they stand for.</summary>
    internal const string Escapes = "\"'/\\bfnrt";
    internal const string Escaped = "\"'/\\\b\f\n\r\t";

    /// <summary>Null when the text is no JSON, or no object.</summary>
    public static Table? JsonDecode(string? json) => Decode(json) as Table;

    /// <summary>The value that begins at a character; what follows it doesn't matter.</summary>
    public static object? JsonDecode(string? json, int index, out bool success)
    {
        object? value = null;
        success = json == null || new JsonReader(json, index).Read(out value);
        return success ? value : null;
    }

    /// <summary>Null when the text is no JSON.</summary>
    public static object? Decode(string? json) => JsonDecode(json, 0, out _);

    /// <summary>Null when something in the tree has no form in JSON, like a date or a vector.</summary>
    public static string? JsonEncode(object? value) => new JsonWriter().Write(value);

    /// <summary>The number that the characters from begin up to end spell.</summary>
    public static bool TryParseFloatFastStream(ReadOnlySpan<char> s, int begin, int end, out float result) =>
        FastFloat.TryParse(s[begin..end], out result);
}
