/*
 * Reads one JSON value, and leniently, by recursive descent over a single position that only moves
 * forward. Read calls ParseValue, which looks at the next character and hands over to the method
 * for objects, arrays, numbers or texts; objects and arrays call it again for what they hold. Next
 * and Skip pass over blanks, while Run takes characters from exactly where the position stands.
 * False from any level ends the whole read.
 */
using System.Buffers;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text;

namespace Playhouse.Core;

internal sealed class JsonReader(string json, int position)
{
    /// <summary>
    /// No character of the text can be mistaken for this, because Next passes over a real one as a
    /// blank.
    /// </summary>
    private const char End = '\0';

    /// <summary>
    /// Signs are included wherever they stand, so "1-2" is taken as one run and fails instead of
    /// being split into two numbers.
    /// </summary>
    private static readonly SearchValues<char> _inNumbers = SearchValues.Create("+-.0123456789");
    private static readonly SearchValues<char> _inWords =
        SearchValues.Create("_0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz");

    private readonly StringBuilder _unescaped = new();
    private int _position = position;

    /// <summary>False when the text makes no sense; what it gives then is only a part.</summary>
    public bool Read(out object? value) => ParseValue(out value, depth: 0);

    private bool ParseValue(out object? value, int depth)
    {
        value = null;
        switch (Next())
        {
            case '{':
                return ParseObject(out value, depth + 1);
            case '[':
                return ParseArray(out value, depth + 1);
            case '-' or (>= '0' and <= '9'):
                return ParseNumber(out value);
        }
        // These words are tried first, or they would be read as bare texts. The comparison minds
        // case, so True becomes the text "True".
        if (Skip("null"))
            return true;
        if (Skip("true"))
            value = true;
        else if (Skip("false"))
            value = false;
        else if (ParseKeyOrString(out var text))
            value = text;
        // A null that was really written has returned above, so null here means that nothing could
        // be read.
        return value != null;
    }

    private bool ParseObject(out object? value, int depth)
    {
        var table = new Table();
        value = table;
        if (depth > DepthGuard.Deepest)
            return false;

        // ParseValue only looked at the brace, so it has to be passed here.
        _position++;
        while (!Skip("}"))
        {
            // Commas are passed wherever a member could begin, which is why they may be missing or
            // doubled. At the end of the text no name is found, so an unclosed object fails and
            // the loop ends.
            if (Skip(","))
                continue;
            // The name is read without ParseValue, so null and true can be names here.
            if (!ParseKeyOrString(out var name) || !Skip(":") || !ParseValue(out var member, depth))
                return false;
            table[name] = member;
        }
        return true;
    }

    private bool ParseArray(out object? value, int depth)
    {
        var list = new List<object?>();
        value = list;
        if (depth > DepthGuard.Deepest)
            return false;

        _position++;
        while (!Skip("]"))
        {
            if (Skip(","))
                continue;
            if (!ParseValue(out var item, depth))
                return false;
            list.Add(item);
        }
        return true;
    }

    private bool ParseNumber(out object? value)
    {
        var isNumber = FastFloat.TryParse(Run(_inNumbers), out var number);
        value = number;
        return isNumber;
    }

    /// <summary>
    /// Next has moved the position onto the quote; the increment passes it, and the quote itself
    /// tells ParseString which character closes the text.
    /// </summary>
    private bool ParseKeyOrString([NotNullWhen(true)] out string? text) =>
        Next() is '"' or '\'' ? ParseString(json[_position++], out text) : ParseKey(out text);

    /// <summary>The text can't end with a word.</summary>
    private bool ParseKey([NotNullWhen(true)] out string? text)
    {
        var word = Run(_inWords);
        text = word.IsEmpty || _position == json.Length ? null : word.ToString();
        return text != null;
    }

    private bool ParseString(char quote, [NotNullWhen(true)] out string? text)
    {
        text = null;
        // One builder serves for each string in turn, as strings never nest.
        _unescaped.Clear();
        while (true)
        {
            var rest = json.AsSpan(_position);
            // Plain stretches are copied whole up to the closing quote or a backslash. The other
            // kind of quote is ordinary text, so "it's" needs no escape.
            var length = rest.IndexOfAny(quote, '\\');
            if (length < 0)
                return false;
            _position += length + 1;
            _unescaped.Append(rest[..length]);
            if (rest[length] == quote)
                break;
            if (!ParseEscape())
                return false;
        }
        text = _unescaped.ToString();
        return true;
    }

    /// <summary>Unknown ones are left out.</summary>
    private bool ParseEscape()
    {
        if (_position == json.Length)
            return false;
        var letter = json[_position++];
        if (letter == 'u')
            return ParseCode();
        // The two constants run in parallel: n is at index 7 in the first, and index 7 of the
        // second is the line feed.
        var known = JSON.Escapes.IndexOf(letter);
        if (known >= 0)
            _unescaped.Append(JSON.Escaped[known]);
        return true;
    }

    private bool ParseCode()
    {
        const int Length = 4;
        // The length is checked first, since slicing past the end would throw. A character outside
        // the basic plane comes as two codes, which are appended one after the other and form the
        // pair.
        if (_position + Length > json.Length
            || !ushort.TryParse(json.AsSpan(_position, Length), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var code))
            return false;
        _position += Length;
        _unescaped.Append((char)code);
        return true;
    }

    private bool Skip(string word)
    {
        // Blanks are passed even when the word isn't there. The word must not be empty, as its
        // first character is used for a quick check.
        if (Next() != word[0] || !json.AsSpan(_position).StartsWith(word))
            return false;
        _position += word.Length;
        return true;
    }

    /// <summary>The next character that is no blank.</summary>
    private char Next()
    {
        while (_position < json.Length && json[_position] <= ' ')
            _position++;
        return _position < json.Length ? json[_position] : End;
    }

    /// <summary>
    /// Doesn't skip blanks, so Next has to be called before. The run is empty when the character at
    /// the position isn't in the set.
    /// </summary>
    private ReadOnlySpan<char> Run(SearchValues<char> characters)
    {
        var rest = json.AsSpan(_position);
        var end = rest.IndexOfAnyExcept(characters);
        var run = end < 0 ? rest : rest[..end];
        _position += run.Length;
        return run;
    }
}
