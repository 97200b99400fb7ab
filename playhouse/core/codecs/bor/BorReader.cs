using System.Text;

namespace Playhouse.Core;

internal sealed class BorReader(byte[] data)
{
    // The first byte says nothing.
    private readonly ByteReader _data = new(data, position: 1);
    private readonly StringRing _ring = new();

    public object? Read()
    {
        int tag = _data.Byte();
        return (tag & BorTag.Kind) switch
        {
            BorTag.Positive => Number(tag),
            BorTag.Negative => ~Number(tag),
            BorTag.Ascii => Remember(Encoding.ASCII.GetString(_data.Take(Number(tag)))),
            BorTag.Utf8 => Remember(Cesu8.Read(_data.Take(Number(tag)))),
            BorTag.Repeated => _ring.At(Number(tag)),
            BorTag.List => List(Number(tag)),
            BorTag.Table => Table(Number(tag)),
            _ => Special(tag),
        };
    }

    private int Number(int tag) => (tag & ~BorTag.Kind) switch
    {
        BorTag.OneByte => _data.Byte(),
        BorTag.TwoBytes => _data.UInt16(),
        BorTag.FourBytes => _data.Int32(),
        BorTag.EightBytes => _data.Int32() | _data.Int32(),
        var number => number,
    };

    private string Remember(string text)
    {
        _ring.Add(text);
        return text;
    }

    private List<object?> List(int count)
    {
        var list = new List<object?>(_data.FirstRoom(count));
        _data.Nesting.Enter();
        for (; count > 0; count--)
            list.Add(Read());
        _data.Nesting.Leave();
        return list;
    }

    private Table Table(int count)
    {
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

    private object? Special(int tag) => tag switch
    {
        BorTag.True => true,
        BorTag.False => false,
        BorTag.Float => _data.Float(),
        BorTag.Double => _data.Double(),
        BorTag.Date => StoredDate.Of(_data.UInt32()),
        BorTag.Vector2 => _data.Plain<Vector2>(),
        BorTag.Vector3 => _data.Plain<Vector3>(),
        BorTag.Vector4 => _data.Plain<Vector4>(),
        BorTag.Color32 => _data.Plain<Color32>(),
        BorTag.Bools => Bools(),
        BorTag.Bytes => _data.Plain<byte>(ArrayCount()),
        BorTag.Ints => Ints(),
        BorTag.Floats => _data.Plain<float>(ArrayCount()),
        BorTag.Vector2s => _data.Plain<Vector2>(ArrayCount()),
        BorTag.Vector3s => _data.Plain<Vector3>(ArrayCount()),
        BorTag.Vector4s => _data.Plain<Vector4>(ArrayCount()),
        BorTag.Color32s => _data.Plain<Color32>(ArrayCount()),
        _ => null,
    };

    private bool[] Bools()
    {
        var count = ArrayCount();
        var bits = _data.Take((count + 7) / 8);
        var bools = new bool[count];
        for (var i = 0; i < count; i++)
            bools[i] = (bits[i / 8] & (0x80 >> (i % 8))) != 0;
        return bools;
    }

    private int[] Ints()
    {
        var ints = new int[_data.Room(ArrayCount())];
        for (var i = 0; i < ints.Length; i++)
        {
            int tag = _data.Byte();
            // The longest form takes four bytes here, not eight.
            var number = (tag & ~BorTag.Kind) == BorTag.EightBytes ? _data.Int32() : Number(tag);
            ints[i] = tag < BorTag.Negative ? number : ~number;
        }
        return ints;
    }

    /// <summary>Unlike other numbers, these begin with their highest byte, whose top bits tell how many follow.</summary>
    private int ArrayCount()
    {
        int first = _data.Byte();
        return first switch
        {
            < 0x80 => first,
            < 0xC0 => (first & 0x3F) << 8 | _data.Byte(),
            _ => (first & 0x3F) << 16 | _data.Byte() << 8 | _data.Byte(),
        };
    }
}
