/*
 * Turns the bytes of one message back into a value. DecodeValue starts behind the header, and
 * ReadValue takes a code byte and comes back to itself through lists, tables, arrays and records.
 * Codes below BinMsgCode.Text stand for single values, while higher ones carry a kind and a count.
 * Texts and records get numbers in the order in which they are read, and later references name
 * them by these. So even a value that is dropped must be read in full, and an instance serves for
 * one message.
 */
namespace Playhouse.Core;

/// <summary>Reads one message. Whatever stands in a damaged one, it fails with an <see cref="ArgumentException"/>.</summary>
internal sealed partial class BinMsgReader(byte[] data)
{
    private readonly ByteReader _in = new(data, BinMsgCode.HeaderSize);
    private readonly List<string> _texts = [];
    /// <summary>
    /// Holds null for a record whose class is not registered, so that the numbers of those after it
    /// stay right.
    /// </summary>
    private readonly List<object?> _records = [];
    /// <summary>
    /// Keeps the warning to the first unregistered class of a message.
    /// </summary>
    private bool _missedClass;

    /// <summary>
    /// A message with nothing behind its header is null, not an error.
    /// </summary>
    public object? DecodeValue() => data.Length > BinMsgCode.HeaderSize ? ReadValue() : null;

    private object? ReadValue()
    {
        _in.Nesting.Enter();
        var code = _in.ReadByte();
        // The code 0x83 is kind 0x80, a list, with a count of 3.
        var value = code < BinMsgCode.Text ? ReadSingle(code) : ReadCounted(code & 0xE0, ReadCount(code));
        _in.Nesting.Leave();
        return value;
    }

    private object? ReadCounted(int kind, int count) => kind switch
    {
        BinMsgCode.Text => ReadText(count),
        BinMsgCode.WideText => ReadWideText(count),
        BinMsgCode.Array => ReadArray(count),
        BinMsgCode.List => ReadList(count),
        BinMsgCode.Table => ReadTable(count),
        _ => null,
    };

    /// <summary>
    /// Codes from NearText up hold the upper two bits of a text's index: 29 and then 44 is 1
    /// &lt;&lt; 8 | 44, the text number 300. Null has no arm, and ends in the last one of
    /// ReadRarerValue.
    /// </summary>
    private object? ReadSingle(byte code) => code switch
    {
        BinMsgCode.True => true,
        BinMsgCode.False => false,
        BinMsgCode.IntOf1 or BinMsgCode.IntOf2 or BinMsgCode.Int => ReadInt(code),
        BinMsgCode.Float => _in.ReadFloat(),
        >= BinMsgCode.NearText => Known(_texts, (code & 3) << 8 | _in.ReadByte(), data[0]),
        BinMsgCode.KnownText => Known(_texts, _in.ReadUInt16(), data[0]),
        BinMsgCode.KnownRecord => Known(_records, ReadRecordIndex(), data[1]),
        BinMsgCode.Record => ReadRecord(),
        _ => ReadRarerValue(code),
    };

    private object? ReadRarerValue(byte code) => code switch
    {
        BinMsgCode.Byte => _in.ReadByte(),
        BinMsgCode.Char => (char)_in.ReadUInt16(),
        BinMsgCode.Short => (short)_in.ReadUInt16(),
        BinMsgCode.UShort => _in.ReadUInt16(),
        BinMsgCode.UIntOf2 => (uint)_in.ReadUInt16(),
        BinMsgCode.UInt => _in.ReadUInt32(),
        BinMsgCode.Long => _in.ReadInt64(),
        BinMsgCode.ULong => (ulong)_in.ReadInt64(),
        BinMsgCode.Double => _in.ReadDouble(),
        BinMsgCode.Date => StoredDate.Of(_in.ReadUInt32()),
        BinMsgCode.Vector2 => _in.ReadPlain<Vector2>(),
        BinMsgCode.Vector3 => _in.ReadPlain<Vector3>(),
        BinMsgCode.Vector4 => _in.ReadPlain<Vector4>(),
        BinMsgCode.Color => (Color)_in.ReadPlain<Color32>(),
        BinMsgCode.Color32 => _in.ReadPlain<Color32>(),
        BinMsgCode.Rect => _in.ReadPlain<Rect>(),
        BinMsgCode.Spatial => ReadSpatial(_in.ReadByte()),
        _ => null,
    };

    private object? ReadSpatial(byte code) => code switch
    {
        BinMsgCode.Bounds => _in.ReadPlain<Bounds>(),
        BinMsgCode.Quaternion => _in.ReadPlain<Quaternion>(),
        _ => null,
    };

    /// <summary>
    /// One byte has no sign, but two have: -1 comes as IntOf2. The code is read already, hence the
    /// position less one in the message.
    /// </summary>
    private int ReadInt(byte code) => code switch
    {
        BinMsgCode.IntOf1 => _in.ReadByte(),
        BinMsgCode.IntOf2 => (short)_in.ReadUInt16(),
        BinMsgCode.Int => _in.ReadInt32(),
        _ => throw new ArgumentException($"A whole number should stand at byte {_in.Position - 1}, and a value of kind {code} does"),
    };

    private int ReadInt() => ReadInt(_in.ReadByte());

    /// <summary>
    /// The lower five bits hold either a count up to 15 or its top bits and how many bytes follow,
    /// highest first. For a list of 300, 0x91 gives 1 and one more byte, and 0x2C makes it 1
    /// &lt;&lt; 8 | 44. The largest is 67108863, so a count is never negative.
    /// </summary>
    private int ReadCount(byte code)
    {
        var (count, bytes) = (code & 31) switch
        {
            < 16 => (code & 15, 0),
            < 24 => (code & 7, 1),
            < 28 => (code & 3, 2),
            _ => (code & 3, 3),
        };
        while (bytes-- > 0)
            count = count << 8 | _in.ReadByte();
        return count;
    }

    private Table ReadTable(int count)
    {
        var table = new Table(_in.FirstRoom(count, bytesEach: 2));
        while (count-- > 0)
        {
            // The key has to be read in a statement of its own, before the value, as it stands
            // first in the message.
            var key = ReadValue();
            table[key!] = ReadValue();
        }
        return table;
    }

    private List<object?> ReadList(int count)
    {
        // The room is just the list's first capacity. The loop still reads as many values as were
        // counted.
        var list = new List<object?>(_in.FirstRoom(count));
        while (count-- > 0)
            list.Add(ReadValue());
        return list;
    }

    /// <summary>
    /// Fields are matched by name, so their order in the class may change, but a name that the
    /// class lacks is an error. Without a type the fields are read all the same and thrown away.
    /// </summary>
    private object? ReadRecord()
    {
        var type = ReadRecordType();
        var record = type?.Create();
        for (var fields = _in.Room(ReadInt(), bytesEach: 2); fields > 0; fields--)
        {
            var name = ReadName();
            var value = ReadValue();
            type?.Set(record!, name, value);
        }
        // Added after the fields, as the writer numbers a record when its fields are done: one
        // inside another gets 0, and the outer one 1.
        _records.Add(record);
        return record;
    }

    private BinMsgRecord? ReadRecordType()
    {
        // The assembly: the class may have moved since.
        ReadName();
        var name = ReadName();
        var type = BinMsg.RecordOf(name);
        if (type == null && !_missedClass)
            Log.Warn($"Objects of {name} are read as null: the class is not registered");
        _missedClass |= type == null;
        return type;
    }

    private int ReadRecordIndex()
    {
        // The index 40000 in two bytes is read as -25536, and the cast to ushort brings 40000
        // back. In four bytes it passes unchanged.
        var index = ReadInt();
        // In two bytes it has no sign, unlike other numbers.
        return index < 0 ? (ushort)index : index;
    }

    private string ReadName() => ReadValue() as string ?? throw new ArgumentException($"A name should stand before byte {_in.Position}");

    /// <param name="announced">The upper byte of how many the message says there are. So many can be asked for, met or not.</param>
    private static T? Known<T>(List<T> met, int index, byte announced) where T : class?
    {
        if (index < met.Count)
            return met[index];
        // With 1 in the header, an unmet index up to 511 gives null, and 512 fails.
        return index >> 8 <= announced ? null : throw new ArgumentOutOfRangeException(null, $"Nothing so far has the number {index}");
    }
}
