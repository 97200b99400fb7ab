/*
 * Encodes a value and what lies in it as one message. EncodeValue leaves room for the header, lets
 * WriteValue walk the tree, and fills the header in last, when the counts are known. WriteValue
 * picks a form by type and is called again for what tables, lists, arrays and records hold. Texts
 * and records that were written in full are remembered by number and later replaced by a
 * reference, so the order of writing must stay the one in which BinMsgReader numbers them. An
 * instance is for one message.
 */
namespace Playhouse.Core;

/// <summary>Writes one message.</summary>
/// <param name="registered">The classes whose objects may stand in it, by their full names.</param>
internal sealed partial class BinMsgWriter(IReadOnlyDictionary<string, BinMsgRecord> registered, int estimateSize)
{
    private readonly ByteWriter _out = new(estimateSize <= 256 ? 512 : estimateSize + 256);
    private readonly Dictionary<string, int> _texts = new(128);
    /// <summary>
    /// Numbers of the records written so far. Null until the first one is finished.
    /// </summary>
    private Dictionary<object, int>? _records;
    /// <summary>
    /// Counts records written in full, because the reader gives a number to each of those.
    /// </summary>
    private int _recordCount;

    public byte[] EncodeValue(object? value)
    {
        _out.Next(BinMsgCode.HeaderSize);
        WriteValue(value);
        _out.Written[0] = HighByte(_texts.Count);
        _out.Written[1] = HighByte(_recordCount);
        return _out.ToArray();

        // Cut to 65535 first: 65536 texts can have numbers, and 65536 >> 8 is 256, which as a byte
        // would be 0 and announce almost none. With 300 texts the byte is 1.
        static byte HighByte(int count) => (byte)(Math.Min(count, ushort.MaxValue) >> 8);
    }

    private void WriteValue(object? value)
    {
        _out.Nesting.Enter();
        // The arm for ValueType must come after those for int, bool and float, which are value
        // types too. WriteRarerValue has no arms for these and would write null.
        switch (value)
        {
            case null: _out.WriteByte(BinMsgCode.Null); break;
            case string text: WriteText(text); break;
            case int number: WriteInt(number); break;
            case bool yes: _out.WriteByte(yes ? BinMsgCode.True : BinMsgCode.False); break;
            case float number: WritePlain(BinMsgCode.Float, number); break;
            case Table table: WriteTable(table); break;
            case Array array: WriteArray(array); break;
            case ValueType rarer: WriteRarerValue(rarer); break;
            default: WriteObject(value); break;
        }
        _out.Nesting.Leave();
    }

    private void WriteRarerValue(ValueType value)
    {
        // Small uints are caught first, to take two bytes instead of four. Enums and structs
        // without an arm, like decimal, are written as null with a warning.
        switch (value)
        {
            case byte number: WritePlain(BinMsgCode.Byte, number); break;
            case short number: WritePlain(BinMsgCode.Short, number); break;
            case ushort number: WritePlain(BinMsgCode.UShort, number); break;
            case char letter: WritePlain(BinMsgCode.Char, letter); break;
            case long number: WritePlain(BinMsgCode.Long, number); break;
            case ulong number: WritePlain(BinMsgCode.ULong, number); break;
            case uint number when number <= ushort.MaxValue: WritePlain(BinMsgCode.UIntOf2, (ushort)number); break;
            case uint number: WritePlain(BinMsgCode.UInt, number); break;
            case double number: WritePlain(BinMsgCode.Double, number); break;
            case DateTime date: WriteDate(date); break;
            case Vector2 vector: WritePlain(BinMsgCode.Vector2, vector); break;
            case Vector3 vector: WritePlain(BinMsgCode.Vector3, vector); break;
            case Vector4 vector: WritePlain(BinMsgCode.Vector4, vector); break;
            case Color color: WritePlain(BinMsgCode.Color, Truncate(color)); break;
            case Color32 color: WritePlain(BinMsgCode.Color32, color); break;
            case Rect rect: WritePlain(BinMsgCode.Rect, rect); break;
            case Bounds box: _out.WriteByte(BinMsgCode.Spatial); WritePlain(BinMsgCode.Bounds, box); break;
            case Quaternion turn: _out.WriteByte(BinMsgCode.Spatial); WritePlain(BinMsgCode.Quaternion, turn); break;
            default: WriteUnknown(value); break;
        }
    }

    /// <summary>
    /// Compares exact types. A stack lists its top first, so it is reversed: after pushing 1, 2 and
    /// 3 it is written as 1, 2, 3, and the reader can push in that order.
    /// </summary>
    private void WriteObject(object value)
    {
        // Classes derived from these are records.
        var type = value.GetType();
        if (type == typeof(List<object>))
            WriteList((List<object?>)value);
        else if (type == typeof(Queue<object>))
            WriteSequence(BinMsgArrayCode.Queue, (Queue<object?>)value);
        else if (type == typeof(Stack<object>))
            WriteSequence(BinMsgArrayCode.Stack, [.. ((Stack<object?>)value).Reverse()]);
        else
            WriteRecord(value);
    }

    /// <summary>A value that lies in memory as it does in a message.</summary>
    private void WritePlain<T>(byte code, T value) where T : unmanaged
    {
        _out.WriteByte(code);
        _out.WritePlain(value);
    }

    /// <summary>
    /// Takes the shortest form: 200 needs two bytes with its code, -1 needs three and 40000 five.
    /// Array lengths, field counts and record numbers are written this way too, and
    /// BinMsgReader.ReadInt accepts the three forms for them.
    /// </summary>
    private void WriteInt(int number)
    {
        if (number is >= byte.MinValue and <= byte.MaxValue)
            WritePlain(BinMsgCode.IntOf1, (byte)number);
        else if (number is >= short.MinValue and <= short.MaxValue)
            WritePlain(BinMsgCode.IntOf2, (short)number);
        else
            WritePlain(BinMsgCode.Int, number);
    }

    private void WriteDate(DateTime date)
    {
        // A date for which StoredDate has no seconds is given up as null.
        if (StoredDate.SecondsOf(date) is { } seconds)
            WritePlain(BinMsgCode.Date, seconds);
        else
            WriteUnknown(date);
    }

    /// <summary>Cuts channels off instead of rounding them, unlike everywhere else: saved stores have always held these bytes.</summary>
    private static Color32 Truncate(Color color)
    {
        return new(Channel(color.R), Channel(color.G), Channel(color.B), Channel(color.A));

        // A share of 0.999 is 254.745 and becomes 254, where rounding would give 255.
        static byte Channel(float share) => (byte)(int)(share * 255);
    }

    /// <summary>
    /// Puts the top bits of the count beside the kind and the rest in up to three bytes, highest
    /// first. A list of 3000 is 0x98, 0x0B, 0xB8. The second form could hold 2047 as well, but that
    /// number goes to the third, and the reader understands both. From 67108864 on the message
    /// fails.
    /// </summary>
    private void WriteCount(int kind, int count)
    {
        var (form, bytes) = count switch
        {
            <= 15 => (0, 0),
            <= 2046 => (0x10, 1),
            < 1 << 18 => (0x18, 2),
            < 1 << 26 => (0x1C, 3),
            _ => throw new ArgumentOutOfRangeException(nameof(count), count, "More than a message can hold"),
        };
        _out.WriteByte(kind | form | count >> 8 * bytes);
        while (bytes-- > 0)
            _out.WriteByte(count >> 8 * bytes);
    }

    private void WriteTable(Table table)
    {
        WriteCount(BinMsgCode.Table, table.Count);
        foreach (var (key, value) in table)
        {
            // The key can be of any kind that WriteValue knows, and must precede its value.
            WriteValue(key);
            WriteValue(value);
        }
    }

    private void WriteList(List<object?> list)
    {
        WriteCount(BinMsgCode.List, list.Count);
        foreach (var item in list)
            WriteValue(item);
    }

    private void WriteRecord(object value)
    {
        var type = value.GetType();
        // Looked up by full name, so an object whose class is not registered costs its place one
        // null and leaves the rest of the message readable.
        if (registered.GetValueOrDefault(type.FullName!) is not { } record)
        {
            WriteUnknown(value);
            return;
        }
        // An object that occurs again is written as its number, so after reading both places share
        // one object.
        if (_records?.TryGetValue(value, out var index) == true)
        {
            _out.WriteByte(BinMsgCode.KnownRecord);
            WriteInt(index);
            return;
        }
        _out.WriteByte(BinMsgCode.Record);
        WriteTypeNames(type);
        WriteInt(record.Fields.Length);
        // Names go out with the values, since the reader finds fields by name. From the second
        // record of a class on, they are mostly short references.
        foreach (var field in record.Fields)
        {
            WriteText(field.Name);
            WriteValue(field.GetValue(value));
        }
        // Only now: records inside this one come first.
        _records ??= new(64);
        _records[value] = _recordCount++;
    }

    /// <summary>
    /// The reader skips the assembly's name, but expects it: leaving it out would make it take the
    /// class name for the assembly.
    /// </summary>
    private void WriteTypeNames(Type type)
    {
        WriteText(type.Assembly.FullName!);
        WriteText(type.FullName!);
    }

    /// <summary>
    /// Writes exactly one value, so counts that are already written stay right.
    /// </summary>
    private void WriteUnknown(object value)
    {
        Log.Warn($"{value.GetType()} can't be saved: null is written in its place");
        _out.WriteByte(BinMsgCode.Null);
    }
}
