namespace Playhouse.Core;

/// <summary>Writes one message.</summary>
internal sealed partial class BinMsgWriter(int estimateSize)
{
    private readonly ByteWriter _out = new(estimateSize <= 256 ? 512 : estimateSize + 256);
    private readonly Dictionary<string, int> _texts = new(128);
    private Dictionary<object, int>? _records;
    private int _recordCount;

    public byte[] EncodeValue(object? value)
    {
        _out.Next(BinMsgCode.HeaderSize);
        Value(value);
        _out.Written[0] = HighByte(_texts.Count);
        _out.Written[1] = HighByte(_recordCount);
        return _out.ToArray();

        static byte HighByte(int count) => (byte)(Math.Min(count, ushort.MaxValue) >> 8);
    }

    private void Value(object? value)
    {
        _out.Nesting.Enter();
        switch (value)
        {
            case null: _out.Byte(BinMsgCode.Null); break;
            case string text: Text(text); break;
            case int number: Int(number); break;
            case bool yes: _out.Byte(yes ? BinMsgCode.True : BinMsgCode.False); break;
            case float number: Plain(BinMsgCode.Float, number); break;
            case Table table: Pairs(table); break;
            case Array array: Elements(array); break;
            case ValueType rarer: Rarer(rarer); break;
            default: Group(value); break;
        }
        _out.Nesting.Leave();
    }

    private void Rarer(ValueType value)
    {
        switch (value)
        {
            case byte number: Plain(BinMsgCode.Byte, number); break;
            case short number: Plain(BinMsgCode.Short, number); break;
            case ushort number: Plain(BinMsgCode.UShort, number); break;
            case char letter: Plain(BinMsgCode.Char, letter); break;
            case long number: Plain(BinMsgCode.Long, number); break;
            case ulong number: Plain(BinMsgCode.ULong, number); break;
            case uint number when number <= ushort.MaxValue: Plain(BinMsgCode.UIntOf2, (ushort)number); break;
            case uint number: Plain(BinMsgCode.UInt, number); break;
            case double number: Plain(BinMsgCode.Double, number); break;
            case DateTime date: Date(date); break;
            case Vector2 vector: Plain(BinMsgCode.Vector2, vector); break;
            case Vector3 vector: Plain(BinMsgCode.Vector3, vector); break;
            case Vector4 vector: Plain(BinMsgCode.Vector4, vector); break;
            case Color color: Plain(BinMsgCode.Color, Cut(color)); break;
            case Color32 color: Plain(BinMsgCode.Color32, color); break;
            case Rect rect: Plain(BinMsgCode.Rect, rect); break;
            case Bounds box: _out.Byte(BinMsgCode.Spatial); Plain(BinMsgCode.Bounds, box); break;
            case Quaternion turn: _out.Byte(BinMsgCode.Spatial); Plain(BinMsgCode.Quaternion, turn); break;
            default: Unknown(value); break;
        }
    }

    private void Group(object value)
    {
        // Classes derived from these are records.
        var type = value.GetType();
        if (type == typeof(List<object>))
            Items((List<object?>)value);
        else if (type == typeof(Queue<object>))
            Row(BinMsgArrays.Queue, (Queue<object?>)value);
        else if (type == typeof(Stack<object>))
            Row(BinMsgArrays.Stack, [.. ((Stack<object?>)value).Reverse()]);
        else
            Record(value);
    }

    /// <summary>A value that lies in memory as it does in a message.</summary>
    private void Plain<T>(byte code, T value) where T : unmanaged
    {
        _out.Byte(code);
        _out.Plain(value);
    }

    private void Int(int number)
    {
        if (number is >= byte.MinValue and <= byte.MaxValue)
            Plain(BinMsgCode.IntOf1, (byte)number);
        else if (number is >= short.MinValue and <= short.MaxValue)
            Plain(BinMsgCode.IntOf2, (short)number);
        else
            Plain(BinMsgCode.Int, number);
    }

    private void Date(DateTime date)
    {
        if (StoredDate.SecondsOf(date) is { } seconds)
            Plain(BinMsgCode.Date, seconds);
        else
            Unknown(date);
    }

    /// <summary>Cuts channels off instead of rounding them, unlike everywhere else: saved stores have always held these bytes.</summary>
    private static Color32 Cut(Color color)
    {
        return new(Channel(color.R), Channel(color.G), Channel(color.B), Channel(color.A));

        static byte Channel(float share) => (byte)(int)(share * 255);
    }

    private void Count(int kind, int count)
    {
        var (form, bytes) = count switch
        {
            <= 15 => (0, 0),
            <= 2046 => (0x10, 1),
            < 1 << 18 => (0x18, 2),
            < 1 << 26 => (0x1C, 3),
            _ => throw new ArgumentOutOfRangeException(nameof(count), count, "More than a message can hold"),
        };
        _out.Byte(kind | form | count >> 8 * bytes);
        while (bytes-- > 0)
            _out.Byte(count >> 8 * bytes);
    }

    private void Pairs(Table table)
    {
        Count(BinMsgCode.Table, table.Count);
        foreach (var (key, value) in table)
        {
            Value(key);
            Value(value);
        }
    }

    private void Items(List<object?> list)
    {
        Count(BinMsgCode.List, list.Count);
        foreach (var item in list)
            Value(item);
    }

    private void Record(object value)
    {
        var type = value.GetType();
        if (BinMsg.RecordOf(type.FullName!) is not { } record)
        {
            Unknown(value);
            return;
        }
        if (_records?.TryGetValue(value, out var index) == true)
        {
            _out.Byte(BinMsgCode.KnownRecord);
            Int(index);
            return;
        }
        _out.Byte(BinMsgCode.Record);
        TypeNames(type);
        Int(record.Fields.Length);
        foreach (var field in record.Fields)
        {
            Text(field.Name);
            Value(field.GetValue(value));
        }
        // Only now: records inside this one come first.
        _records ??= new(64);
        _records[value] = _recordCount++;
    }

    private void TypeNames(Type type)
    {
        Text(type.Assembly.FullName!);
        Text(type.FullName!);
    }

    private void Unknown(object value)
    {
        Log.Warn($"{value.GetType()} can't be saved: null is written in its place");
        _out.Byte(BinMsgCode.Null);
    }
}
