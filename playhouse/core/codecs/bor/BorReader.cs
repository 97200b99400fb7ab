/*
 * Decodes a table tree by recursion. Read takes a tag byte, whose kind picks the form, and
 * ReadNumber gets the number that belongs to it, which is a value, a length, a count or an index
 * into the ring of earlier strings. Kinds without such a number go to ReadSpecial, which matches
 * the whole tag. Position, ring and value count last for one run over the data, so an instance
 * reads one tree.
 */
using System.Text;

namespace Playhouse.Core;

internal sealed class BorReader(byte[] data)
{
    /// <summary>Ten times what a book has. A table takes a hundred times more memory than its single byte in a file.</summary>
    private const int MaxValues = 2_000_000;

    // The first byte says nothing.
    private readonly ByteReader _data = new(data, position: 1);
    /// <summary>
    /// Strings must be added in the order of the data, keys included, or Repeated would bring back
    /// the wrong one.
    /// </summary>
    private readonly StringRing _ring = new();
    /// <summary>
    /// Counts over the whole tree, keys included. Elements of typed arrays don't pass through Read
    /// and are not counted.
    /// </summary>
    private int _values;

    public object? Read()
    {
        if (++_values > MaxValues)
            throw new ArgumentOutOfRangeException(null, $"The data has more than {MaxValues} values");
        int tag = _data.ReadByte();
        // Negative numbers are stored as their complement: 0 stands for -1 and 4 for -5, so no
        // number has two forms.
        return (tag & BorTag.Kind) switch
        {
            BorTag.Positive => ReadNumber(tag),
            BorTag.Negative => ~ReadNumber(tag),
            BorTag.Ascii => Remember(Encoding.ASCII.GetString(_data.Take(ReadNumber(tag)))),
            BorTag.Utf8 => Remember(Cesu8.Read(_data.Take(ReadNumber(tag)))),
            BorTag.Repeated => _ring.At(ReadNumber(tag)),
            BorTag.List => ReadList(ReadNumber(tag)),
            BorTag.Table => ReadTable(ReadNumber(tag)),
            _ => ReadSpecial(tag),
        };
    }

    /// <summary>
    /// Without one of the four size marks, the lower bits of the tag are the number itself.
    /// </summary>
    private int ReadNumber(int tag) => (tag & ~BorTag.Kind) switch
    {
        BorTag.OneByte => _data.ReadByte(),
        BorTag.TwoBytes => _data.ReadUInt16(),
        BorTag.FourBytes => _data.ReadInt32(),
        BorTag.EightBytes => _data.ReadInt32() | _data.ReadInt32(),
        var number => number,
    };

    private string Remember(string text)
    {
        _ring.Add(text);
        return text;
    }

    private List<object?> ReadList(int count)
    {
        var list = new List<object?>(_data.FirstRoom(count));
        _data.Nesting.Enter();
        for (; count > 0; count--)
            list.Add(Read());
        _data.Nesting.Leave();
        return list;
    }

    private Table ReadTable(int count)
    {
        // A key and its value take a byte each at least, hence two. The result is just a first
        // capacity.
        var table = new Table(_data.FirstRoom(count, bytesEach: 2));
        _data.Nesting.Enter();
        for (; count > 0; count--)
        {
            var key = Read();
            // Of other kinds many could be made to share a hash, and take minutes to tell apart.
            if (key is not (string or int))
                throw new ArgumentException($"A key before byte {_data.Position} is neither a string nor a whole number");
            table[key] = Read();
        }
        _data.Nesting.Leave();
        return table;
    }

    /// <summary>
    /// A tag that is not known gives null, and no bytes after it are used up.
    /// </summary>
    private object? ReadSpecial(int tag) => tag switch
    {
        BorTag.True => true,
        BorTag.False => false,
        BorTag.Float => _data.ReadFloat(),
        BorTag.Double => _data.ReadDouble(),
        BorTag.Date => StoredDate.Of(_data.ReadUInt32()),
        BorTag.Vector2 => _data.ReadPlain<Vector2>(),
        BorTag.Vector3 => _data.ReadPlain<Vector3>(),
        BorTag.Vector4 => _data.ReadPlain<Vector4>(),
        BorTag.Color32 => _data.ReadPlain<Color32>(),
        BorTag.Bools => ReadBools(),
        BorTag.Bytes => _data.ReadPlain<byte>(ReadArrayCount()),
        BorTag.Ints => ReadInts(),
        BorTag.Floats => _data.ReadPlain<float>(ReadArrayCount()),
        BorTag.Vector2s => _data.ReadPlain<Vector2>(ReadArrayCount()),
        BorTag.Vector3s => _data.ReadPlain<Vector3>(ReadArrayCount()),
        BorTag.Vector4s => _data.ReadPlain<Vector4>(ReadArrayCount()),
        BorTag.Color32s => _data.ReadPlain<Color32>(ReadArrayCount()),
        _ => null,
    };

    /// <summary>
    /// Eight bools share a byte, the first in its highest bit. Ten of them take (10 + 7) / 8 = 2
    /// bytes, and the last is 0x80 &gt;&gt; 1 in the second.
    /// </summary>
    private bool[] ReadBools()
    {
        var count = ReadArrayCount();
        var bits = _data.Take((count + 7) / 8);
        var bools = new bool[count];
        for (var i = 0; i < count; i++)
            bools[i] = (bits[i / 8] & (0x80 >> (i % 8))) != 0;
        return bools;
    }

    /// <summary>
    /// A number has a tag of its own, as in Read, but its kind tells just the sign: from Negative
    /// up, the complement is taken.
    /// </summary>
    private int[] ReadInts()
    {
        var ints = new int[_data.Room(ReadArrayCount())];
        for (var i = 0; i < ints.Length; i++)
        {
            int tag = _data.ReadByte();
            // The longest form takes four bytes here, not eight.
            var number = (tag & ~BorTag.Kind) == BorTag.EightBytes ? _data.ReadInt32() : ReadNumber(tag);
            ints[i] = tag < BorTag.Negative ? number : ~number;
        }
        return ints;
    }

    /// <summary>Unlike other numbers, these begin with their highest byte, whose top bits tell how many follow.</summary>
    private int ReadArrayCount()
    {
        // The bytes 0x81 and 0x2C give 1 << 8 | 44, which is 300. Three bytes reach 4194303, so a
        // count is never negative.
        int first = _data.ReadByte();
        return first switch
        {
            < 0x80 => first,
            < 0xC0 => (first & 0x3F) << 8 | _data.ReadByte(),
            _ => (first & 0x3F) << 16 | _data.ReadByte() << 8 | _data.ReadByte(),
        };
    }
}
