/*
 * Writes a tree of values as a binary property list. Encode first counts the objects, because the
 * width of a reference must be known before the first one is written. Add then writes the contents
 * of a table or list ahead of it, so that their numbers exist when it refers to them. The offset
 * table and the trailer come last. Buffer, offsets and known strings are never reset, so an
 * instance serves for one Encode.
 */
using System.Text;

namespace Playhouse.Core;

/// <summary>Each object is written once and has a number, by which the tables and lists behind it refer to it.</summary>
internal sealed class PlistWriter
{
    private readonly ByteWriter _data = new(1024);
    /// <summary>
    /// The position of each object; its index here is the object's number.
    /// </summary>
    private readonly List<int> _offsets = [];
    private readonly Dictionary<string, int> _usedStrings = [];
    private int _refSize;

    public byte[] Encode(object? root)
    {
        _refSize = SizeOf(CountObjects(root));
        _data.WriteBytes("bplist00"u8);
        var rootObject = Add(root);

        var table = _data.Position;
        // The table lies behind all objects, so a width that holds its position holds each offset
        // too.
        var offsetSize = SizeOf(table);
        foreach (var offset in _offsets)
            AddNumber(offset, offsetSize);

        // The trailer is 6 + 1 + 1 + 8 + 8 + 8 = 32 bytes, the size that PlistObjects steps back
        // from the end.
        AddNumber(0, 6);
        _data.WriteByte(offsetSize);
        _data.WriteByte(_refSize);
        AddNumber(_offsets.Count, 8);
        AddNumber(rootObject, 8);
        AddNumber(table, 8);
        return _data.ToArray();
    }

    private static int SizeOf(int largest) => largest switch
    {
        <= byte.MaxValue => 1,
        <= ushort.MaxValue => 2,
        <= 0xFFFFFF => 3,
        _ => 4,
    };

    /// <summary>Rather too many than too few, since a string that comes again counts again.</summary>
    private int CountObjects(object? value) => 1 + value switch
    {
        Table table => table.Count + CountObjects(table.Values),
        List<object?> list => CountObjects(list),
        _ => 0,
    };

    private int CountObjects(IReadOnlyList<object?> values)
    {
        // Counting goes down the same tables and lists as Add and runs first, so the nesting is
        // guarded here and not again while writing.
        _data.Nesting.Enter();
        var count = values.Sum(CountObjects);
        _data.Nesting.Leave();
        return count;
    }

    /// <summary>Answers the object's number.</summary>
    private int Add(object? value) => value switch
    {
        string text => AddString(text),
        Table table => AddTable(table),
        List<object?> list => AddList(list),
        _ => AddPlain(value),
    };

    private int AddString(string text)
    {
        if (_usedStrings.TryGetValue(text, out var used))
            return used;
        var number = Begin();
        if (Ascii.IsValid(text))
        {
            AddHead(PlistKind.Ascii, text.Length);
            Encoding.ASCII.GetBytes(text, _data.Next(text.Length));
        }
        else
        {
            // The count is in UTF-16 units, not bytes: a character outside the basic plane counts
            // as 2 and takes 4 bytes.
            AddHead(PlistKind.Utf16, text.Length);
            Encoding.BigEndianUnicode.GetBytes(text, _data.Next(2 * text.Length));
        }
        // Only texts of up to 255 units are shared; a longer one is written again each time.
        if (text.Length <= byte.MaxValue)
            _usedStrings[text] = number;
        return number;
    }

    private int AddTable(Table table)
    {
        var keys = new List<int>(table.Count);
        var values = new List<int>(table.Count);
        foreach (var (key, value) in table)
        {
            // Skips the key along with its value, so both lists of numbers stay equally long.
            if (value == null)
                continue;
            keys.Add(AddString(key as string ?? throw NoTypeFor(key)));
            values.Add(Add(value));
        }
        // Begin notes the current position, so it must wait until keys and values are written;
        // otherwise they would land inside the table.
        var number = Begin();
        AddHead(PlistKind.Table, keys.Count);
        AddReferences(keys);
        AddReferences(values);
        return number;
    }

    private int AddList(List<object?> list)
    {
        var items = new List<int>(list.Count);
        foreach (var item in list)
        {
            // Later items move up: 1, null, 2 becomes a list of two.
            if (item != null)
                items.Add(Add(item));
        }
        var number = Begin();
        AddHead(PlistKind.List, items.Count);
        AddReferences(items);
        return number;
    }

    private int AddPlain(object? value)
    {
        var number = Begin();
        // Null gets here only as the root, since tables and lists leave it out. A float is widened
        // to a double, and a date loses its fraction of a second.
        switch (value)
        {
            case null: AddFirst(PlistKind.Simple, 0); break;
            case bool yes: AddFirst(PlistKind.Simple, yes ? 9 : 8); break;
            case int whole: AddWhole(whole); break;
            case float real: AddReal(PlistKind.Real, real); break;
            case double real: AddReal(PlistKind.Real, real); break;
            case DateTime date: AddReal(PlistKind.Date, Math.Floor((date.ToUniversalTime() - Plist.FirstDate).TotalSeconds)); break;
            case byte[] bytes: AddData(bytes); break;
            default: throw NoTypeFor(value);
        }
        return number;
    }

    private void AddData(byte[] bytes)
    {
        AddHead(PlistKind.Data, bytes.Length);
        _data.WriteBytes(bytes);
    }

    private int Begin()
    {
        _offsets.Add(_data.Position);
        return _offsets.Count - 1;
    }

    private void AddHead(PlistKind kind, int count)
    {
        // Up to 14 the count fits into the first byte; from 15 on it follows as a whole number, so
        // 20 bytes of data start with 0x4F 0x10 0x14.
        AddFirst(kind, Math.Min(count, 15));
        if (count >= 15)
            AddWhole(count);
    }

    private void AddWhole(int number)
    {
        // The power gives the size as 1, 2 or 4 bytes: 300 becomes 0x11 0x01 0x2C. Negative
        // numbers take all 4, since only that size is read back with its sign.
        var power = number switch { < 0 => 2, <= byte.MaxValue => 0, <= ushort.MaxValue => 1, _ => 2 };
        AddFirst(PlistKind.Whole, power);
        AddNumber(number, 1 << power);
    }

    private void AddReal(PlistKind kind, double number)
    {
        AddFirst(kind, 3);
        _data.WriteBigEndian(BitConverter.DoubleToUInt64Bits(number), 8);
    }

    private void AddReferences(List<int> numbers)
    {
        foreach (var number in numbers)
            AddNumber(number, _refSize);
    }

    private void AddNumber(int number, int size) => _data.WriteBigEndian((ulong)number, size);

    private void AddFirst(PlistKind kind, int low) => _data.WriteByte((int)kind << 4 | low);

    private static ArgumentException NoTypeFor(object value) => new("Not found type for: " + value);
}
