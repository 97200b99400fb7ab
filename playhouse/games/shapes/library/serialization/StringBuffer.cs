using System.Collections;
using System.Globalization;
using System.Numerics;
using System.Text;

namespace Playhouse.Games.Shapes;

/// <summary>
/// The text of an attribute, such as "1.5;-2": items that are read and written as one value each. A "/" before a separator keeps it
/// inside its item, and empty items are left out.
/// </summary>
public sealed class StringBuffer : IReader, IWriter, IEnumerable<string>
{
    private const char Escape = '/';

    private readonly char _separator;
    private string[] _data = [];
    private int _size;
    private int _position;

    public StringBuffer(char separator = ';')
    {
        _separator = separator;
        SetCapacity(1);
    }

    public StringBuffer(int capacity) : this() => SetCapacity(capacity);

    public StringBuffer(string? text, char separator = ';') : this(separator) => Parse(text);

    /// <summary>How many items it has room for. It never shrinks.</summary>
    public int Capacity
    {
        get => _data.Length;
        set => SetCapacity(value);
    }

    public int Size
    {
        get => _size;
        set => Resize(value);
    }

    /// <summary>Reaches all items that there is room for, those behind the last one too.</summary>
    public string this[int index]
    {
        get => _data[index];
        set => _data[index] = value;
    }

    /// <summary>Takes the items of a text in place of its own, and reads from the first one on.</summary>
    public StringBuffer Parse(string? text)
    {
        Clear();
        var item = new StringBuilder();
        foreach (var letter in text ?? "")
        {
            if (letter != _separator)
                item.Append(letter);
            else if (item.Length > 0 && item[^1] == Escape)
                item[^1] = letter;
            else
                End(item);
        }
        End(item);
        return this;
    }

    private void End(StringBuilder item)
    {
        if (item.Length > 0)
            AddLast(item.ToString());
        item.Clear();
    }

    public void AddLast(string item)
    {
        if (_size == Capacity)
            SetCapacity((Capacity * 2) + 2);
        _data[_size++] = item;
    }

    public void Clear()
    {
        _size = 0;
        _position = 0;
    }

    public void SetCapacity(int capacity)
    {
        var old = Capacity;
        if (capacity <= old)
            return;
        Array.Resize(ref _data, capacity);
        _data.AsSpan(old).Fill("");
    }

    /// <summary>Items that come or go are empty.</summary>
    public void Resize(int count)
    {
        if (count < 0)
            return;
        SetCapacity(count);
        _data.AsSpan(Math.Min(_size, count)..Math.Max(_size, count)).Fill("");
        _size = count;
    }

    /// <summary>Takes the items of another buffer in place of its own, and goes on reading where it was.</summary>
    public void Copy(StringBuffer? other)
    {
        Resize(other?.Size ?? 0);
        other?._data.AsSpan(0, _size).CopyTo(_data);
    }

    /// <summary>The items as they are. One with a separator inside would be read as two: see <see cref="ToEscapedString"/>.</summary>
    public override string ToString() => string.Join(_separator, _data, 0, _size);

    /// <summary>A text that <see cref="Parse"/> reads as the same items.</summary>
    public string ToEscapedString() =>
        string.Join(_separator, this.Select(item => item.Replace($"{_separator}", $"{Escape}{_separator}")));

    public IEnumerator<string> GetEnumerator() => new ArrayEnumerator<string>(_data, 0, _size);

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public bool Read(out bool value)
    {
        if (!Take(out var item))
            return value = false;
        if (bool.TryParse(item, out value))
            return true;
        var isNumber = TryParse(item, NumberStyles.Integer, out long number);
        value = number != 0;
        return isNumber;
    }

    public bool Read(out byte value) => ReadInteger(out value);

    public bool Read(out sbyte value) => ReadInteger(out value);

    public bool Read(out short value) => ReadInteger(out value);

    public bool Read(out ushort value) => ReadInteger(out value);

    public bool Read(out int value) => ReadInteger(out value);

    public bool Read(out uint value) => ReadInteger(out value);

    public bool Read(out long value) => ReadInteger(out value);

    public bool Read(out ulong value) => ReadInteger(out value);

    public bool Read(out char value)
    {
        var isThere = Take(out var item);
        value = item.FirstOrDefault();
        return isThere;
    }

    public bool Read(out double value) => ReadFraction(out value);

    public bool Read(out float value) => ReadFraction(out value);

    public bool Read(out string value) => Take(out value);

    public bool Read(out DateTime value)
    {
        value = default;
        return Take(out var item) && DateTime.TryParse(item, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out value);
    }

    private bool ReadInteger<T>(out T value) where T : struct, INumber<T>
    {
        value = default;
        return Take(out var item) && TryParse(item, NumberStyles.Integer, out value);
    }

    /// <summary>"NaN" and "Infinity" are no numbers to play with.</summary>
    private bool ReadFraction<T>(out T value) where T : struct, INumber<T>
    {
        value = default;
        if (Take(out var item) && TryParse(item, NumberStyles.Float, out value) && T.IsFinite(value))
            return true;
        value = default;
        return false;
    }

    private static bool TryParse<T>(string item, NumberStyles style, out T value) where T : struct, INumber<T> =>
        T.TryParse(item, style, CultureInfo.InvariantCulture, out value);

    /// <summary>An item is used up, whether it can be read or not.</summary>
    private bool Take(out string item)
    {
        var isThere = _position < _size;
        item = isThere ? _data[_position++] : "";
        return isThere;
    }

    public bool Write(bool value) => Write(value ? "1" : "0");

    public bool Write(byte value) => WriteFormatted(value);

    public bool Write(sbyte value) => WriteFormatted(value);

    public bool Write(short value) => WriteFormatted(value);

    public bool Write(ushort value) => WriteFormatted(value);

    public bool Write(int value) => WriteFormatted(value);

    public bool Write(uint value) => WriteFormatted(value);

    public bool Write(long value) => WriteFormatted(value);

    public bool Write(ulong value) => WriteFormatted(value);

    public bool Write(char value) => Write($"{value}");

    public bool Write(double value) => WriteFormatted(value);

    public bool Write(float value) => WriteFormatted(value);

    public bool Write(string? value)
    {
        AddLast(value ?? "");
        return true;
    }

    public bool Write(DateTime value) => WriteFormatted(value);

    private bool WriteFormatted(IFormattable value) => Write(value.ToString(null, CultureInfo.InvariantCulture));
}
