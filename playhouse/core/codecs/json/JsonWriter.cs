/*
 * Writes a tree of tables, lists and plain values as JSON text. Write starts SerializeValue at
 * depth 0, which picks a form by type and is called again by SerializeObject and SerializeArray
 * with a greater depth. The methods append to one builder; when a value has no form or lies too
 * deep, false climbs up to Write, which drops the partial text and gives null. The builder isn't
 * emptied, so an instance serves one call.
 */
using System.Buffers;
using System.Collections;
using System.Globalization;
using System.Text;

namespace Playhouse.Core;

internal sealed class JsonWriter
{
    /// <summary>
    /// Printable ASCII without the double quote and the backslash. Whatever else a string holds is
    /// escaped.
    /// </summary>
    private static readonly SearchValues<char> _plain =
        SearchValues.Create([.. Enumerable.Range(' ', '~' - ' ' + 1).Select(c => (char)c).Except("\"\\")]);

    private readonly StringBuilder _text = new();

    public string? Write(object? root) => SerializeValue(root, depth: 0) ? _text.ToString() : null;

    private bool SerializeValue(object? value, int depth)
    {
        switch (value)
        {
            case null:
                _text.Append("null");
                return true;
            case string text:
                SerializeString(text);
                return true;
            case bool yes:
                _text.Append(yes ? "true" : "false");
                return true;
            case Table table:
                return SerializeObject(table, depth + 1);
            // A string array passes as an object array. Arrays of other value types, like floats,
            // go on to SerializeOther and make the whole text fail.
            case List<object?> or object?[] or int[]:
                return SerializeArray((IList)value, depth + 1);
            case float number:
                // Seven digits hide what widening to a double adds: 0.1f would otherwise show as
                // 0.100000001490116.
                SerializeNumber(number, digits: "G7");
                return true;
            default:
                return SerializeOther(value);
        }
    }

    private bool SerializeObject(Table table, int depth)
    {
        if (depth > DepthGuard.Deepest)
            return false;
        _text.Append('{');
        var separator = "";
        foreach (var (key, value) in table)
        {
            _text.Append(separator);
            // Keys needn't be strings: a key of 5 is written as "5".
            SerializeString(Convert.ToString(key, CultureInfo.InvariantCulture));
            _text.Append(':');
            if (!SerializeValue(value, depth))
                return false;
            // Set only after a first member, so no comma stands before it.
            separator = ", ";
        }
        _text.Append('}');
        return true;
    }

    private bool SerializeArray(IList list, int depth)
    {
        if (depth > DepthGuard.Deepest)
            return false;
        _text.Append('[');
        var separator = "";
        foreach (var value in list)
        {
            _text.Append(separator);
            if (!SerializeValue(value, depth))
                return false;
            separator = ", ";
        }
        _text.Append(']');
        return true;
    }

    /// <summary>Numbers of all other kinds, and whatever else reads like one.</summary>
    private bool SerializeOther(object value)
    {
        // Going through text treats int, long, decimal and double alike. An enumeration gives its
        // name and a date its digits with separators, which don't parse, so they fail. Fifteen
        // digits are kept, and CacheJsonLoader compares the result with the source to find numbers
        // that would lose some.
        var text = Convert.ToString(value, CultureInfo.InvariantCulture);
        if (!double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
            return false;
        SerializeNumber(number, digits: "G15");
        return true;
    }

    /// <summary>JSON has no word for what is infinite or no number.</summary>
    private void SerializeNumber(double number, string digits) =>
        _text.Append(double.IsFinite(number) ? number.ToString(digits, CultureInfo.InvariantCulture) : "null");

    private void SerializeString(ReadOnlySpan<char> text)
    {
        _text.Append('"');
        // Each turn copies the plain stretch, escapes one character and goes on behind it. What is
        // left after the last one is plain and is added with the closing quote.
        for (var special = text.IndexOfAnyExcept(_plain); special >= 0; special = text.IndexOfAnyExcept(_plain))
        {
            _text.Append(text[..special]);
            SerializeEscape(text[special]);
            text = text[(special + 1)..];
        }
        _text.Append(text).Append('"');
    }

    private void SerializeEscape(char c)
    {
        var known = JSON.Escaped.IndexOf(c);
        if (known >= 0)
            _text.Append('\\').Append(JSON.Escapes[known]);
        else
            _text.Append(CultureInfo.InvariantCulture, $"\\u{(int)c:x4}");
    }
}
