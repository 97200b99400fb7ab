/*
 * Turns a tree of tables, lists and plain values into JSON text. Write hands the root to Add,
 * which chooses by type and comes back to itself through AddTable and AddList, while all of them
 * append to one StringBuilder. A value that can't be written makes its method answer false, which
 * passes up through every level, so Write answers null instead of half a text. The builder is not
 * emptied, so an instance serves for one Write.
 */
using System.Buffers;
using System.Collections;
using System.Globalization;
using System.Text;

namespace Playhouse.Core;

internal sealed class JsonWriter
{
    /// <summary>
    /// Printable ASCII except the quote and the backslash. These characters are copied as they are,
    /// in whole runs; the others go through AddEscape.
    /// </summary>
    private static readonly SearchValues<char> _plain =
        SearchValues.Create([.. Enumerable.Range(' ', '~' - ' ' + 1).Select(c => (char)c).Except("\"\\")]);

    private readonly StringBuilder _text = new();

    public string? Write(object? root) => Add(root, depth: 0) ? _text.ToString() : null;

    private bool Add(object? value, int depth)
    {
        switch (value)
        {
            case null:
                _text.Append("null");
                return true;
            case string text:
                AddText(text);
                return true;
            case bool yes:
                _text.Append(yes ? "true" : "false");
                return true;
            case Table table:
                return AddTable(table, depth + 1);
            // An int[] is named apart because arrays of value types are no object[]. Other such
            // arrays, a float[] for example, end in AddOther and fail there.
            case List<object?> or object?[] or int[]:
                return AddList((IList)value, depth + 1);
            case float number:
                // Widened to a double, 0.1f is 0.100000001490116; seven digits bring it back to
                // 0.1.
                AddNumber(number, digits: "G7");
                return true;
            default:
                return AddOther(value);
        }
    }

    private bool AddTable(Table table, int depth)
    {
        // A table that holds itself, even by way of others, ends here too, with false instead of
        // an exception.
        if (depth > Nesting.Deepest)
            return false;
        _text.Append('{');
        var separator = "";
        foreach (var (key, value) in table)
        {
            _text.Append(separator);
            AddText(Convert.ToString(key, CultureInfo.InvariantCulture));
            _text.Append(':');
            if (!Add(value, depth))
                return false;
            separator = ", ";
        }
        _text.Append('}');
        return true;
    }

    private bool AddList(IList list, int depth)
    {
        if (depth > Nesting.Deepest)
            return false;
        _text.Append('[');
        var separator = "";
        foreach (var value in list)
        {
            _text.Append(separator);
            if (!Add(value, depth))
                return false;
            separator = ", ";
        }
        _text.Append(']');
        return true;
    }

    /// <summary>Numbers of all other kinds, and whatever else reads like one.</summary>
    private bool AddOther(object value)
    {
        var text = Convert.ToString(value, CultureInfo.InvariantCulture);
        // Everything passes through a double, so 1234567890123456789 is written as
        // 1.23456789012346E+18.
        if (!double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
            return false;
        AddNumber(number, digits: "G15");
        return true;
    }

    /// <summary>JSON has no word for what is infinite or no number.</summary>
    private void AddNumber(double number, string digits) =>
        _text.Append(double.IsFinite(number) ? number.ToString(digits, CultureInfo.InvariantCulture) : "null");

    private void AddText(ReadOnlySpan<char> text)
    {
        _text.Append('"');
        // Each round copies the plain run before the next special character, escapes that one and
        // goes on behind it.
        for (var special = text.IndexOfAnyExcept(_plain); special >= 0; special = text.IndexOfAnyExcept(_plain))
        {
            _text.Append(text[..special]);
            AddEscape(text[special]);
            text = text[(special + 1)..];
        }
        _text.Append(text).Append('"');
    }

    private void AddEscape(char c)
    {
        var known = JSON.Escaped.IndexOf(c);
        if (known >= 0)
            _text.Append('\\').Append(JSON.Escapes[known]);
        else
            _text.Append(CultureInfo.InvariantCulture, $"\\u{(int)c:x4}");
    }
}
