namespace Playhouse.Core;

/// <summary>Reads one message. Whatever stands in a damaged one, it fails with an <see cref="ArgumentException"/>.</summary>
internal sealed partial class BinMsgReader(byte[] data)
{
    private readonly ByteReader _in = new(data, BinMsgCode.HeaderSize);
    private readonly List<string> _texts = [];
    private readonly List<object?> _records = [];
    private bool _missedClass;

    public object? DecodeValue() => data.Length > BinMsgCode.HeaderSize ? Value() : null;

    private object? Value()
    {
        _in.Nesting.Enter();
        var code = _in.Byte();
        var value = code < BinMsgCode.Text ? Single(code) : Counted(code & 0xE0, Count(code));
        _in.Nesting.Leave();
        return value;
    }

    private object? Counted(int kind, int count) => kind switch
    {
        BinMsgCode.Text => Text(count),
        BinMsgCode.WideText => WideText(count),
        BinMsgCode.Array => Elements(count),
        BinMsgCode.List => Items(count),
        BinMsgCode.Table => Pairs(count),
        _ => null,
    };

    private object? Single(byte code) => code switch
    {
        BinMsgCode.True => true,
        BinMsgCode.False => false,
        BinMsgCode.IntOf1 or BinMsgCode.IntOf2 or BinMsgCode.Int => Int(code),
        BinMsgCode.Float => _in.Float(),
        >= BinMsgCode.NearText => Known(_texts, (code & 3) << 8 | _in.Byte(), data[0]),
        BinMsgCode.KnownText => Known(_texts, _in.UInt16(), data[0]),
        BinMsgCode.KnownRecord => Known(_records, RecordIndex(), data[1]),
        BinMsgCode.Record => Record(),
        _ => Rarer(code),
    };

    private object? Rarer(byte code) => code switch
    {
        BinMsgCode.Byte => _in.Byte(),
        BinMsgCode.Char => (char)_in.UInt16(),
        BinMsgCode.Short => (short)_in.UInt16(),
        BinMsgCode.UShort => _in.UInt16(),
        BinMsgCode.UIntOf2 => (uint)_in.UInt16(),
        BinMsgCode.UInt => _in.UInt32(),
        BinMsgCode.Long => _in.Int64(),
        BinMsgCode.ULong => (ulong)_in.Int64(),
        BinMsgCode.Double => _in.Double(),
        BinMsgCode.Date => StoredDate.Of(_in.UInt32()),
        BinMsgCode.Vector2 => _in.Plain<Vector2>(),
        BinMsgCode.Vector3 => _in.Plain<Vector3>(),
        BinMsgCode.Vector4 => _in.Plain<Vector4>(),
        BinMsgCode.Color => (Color)_in.Plain<Color32>(),
        BinMsgCode.Color32 => _in.Plain<Color32>(),
        BinMsgCode.Rect => _in.Plain<Rect>(),
        BinMsgCode.Spatial => Spatial(_in.Byte()),
        _ => null,
    };

    private object? Spatial(byte code) => code switch
    {
        BinMsgCode.Bounds => _in.Plain<Bounds>(),
        BinMsgCode.Quaternion => _in.Plain<Quaternion>(),
        _ => null,
    };

    private int Int(byte code) => code switch
    {
        BinMsgCode.IntOf1 => _in.Byte(),
        BinMsgCode.IntOf2 => (short)_in.UInt16(),
        BinMsgCode.Int => _in.Int32(),
        _ => throw new ArgumentException($"A whole number should stand at byte {_in.Position - 1}, and a value of kind {code} does"),
    };

    private int Int() => Int(_in.Byte());

    private int Count(byte code)
    {
        var (count, bytes) = (code & 31) switch
        {
            < 16 => (code & 15, 0),
            < 24 => (code & 7, 1),
            < 28 => (code & 3, 2),
            _ => (code & 3, 3),
        };
        while (bytes-- > 0)
            count = count << 8 | _in.Byte();
        return count;
    }

    private Table Pairs(int count)
    {
        var table = new Table(_in.FirstRoom(count, bytesEach: 2));
        while (count-- > 0)
        {
            var key = Value();
            table[key!] = Value();
        }
        return table;
    }

    private List<object?> Items(int count)
    {
        var list = new List<object?>(_in.FirstRoom(count));
        while (count-- > 0)
            list.Add(Value());
        return list;
    }

    private object? Record()
    {
        var type = RecordType();
        var record = type?.Create();
        for (var fields = _in.Room(Int(), bytesEach: 2); fields > 0; fields--)
        {
            var name = Name();
            var value = Value();
            type?.Set(record!, name, value);
        }
        _records.Add(record);
        return record;
    }

    private BinMsgRecord? RecordType()
    {
        // The assembly: the class may have moved since.
        Name();
        var name = Name();
        var type = BinMsg.RecordOf(name);
        if (type == null && !_missedClass)
            Log.Warn($"Objects of {name} are read as null: the class is not registered");
        _missedClass |= type == null;
        return type;
    }

    private int RecordIndex()
    {
        var index = Int();
        // In two bytes it has no sign, unlike other numbers.
        return index < 0 ? (ushort)index : index;
    }

    private string Name() => Value() as string ?? throw new ArgumentException($"A name should stand before byte {_in.Position}");

    /// <param name="announced">The upper byte of how many the message says there are. So many can be asked for, met or not.</param>
    private static T? Known<T>(List<T> met, int index, byte announced) where T : class?
    {
        if (index < met.Count)
            return met[index];
        return index >> 8 <= announced ? null : throw new ArgumentOutOfRangeException(null, $"Nothing so far has the number {index}");
    }
}
