/*
 * Turns a byte array into objects: numbers, texts, lists, tables, dates, vectors and typed arrays.
 * Read takes one tag byte, whose kind bits choose the form and whose other bits hold a small
 * number or tell how wide the number after it is. Lists and tables call Read again for their
 * contents. All methods share one position in the data and one ring of texts, so values must be
 * read strictly in the order in which they lie.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Playhouse.Core;

internal sealed class BorReader(byte[] data)
{
    /// <summary>
    /// Boxed once, so that reading a bool allocates nothing.
    /// </summary>
    private static readonly object _true = true;
    private static readonly object _false = false;

    // The first byte says nothing.
    private readonly ByteReader _data = new(data, position: 1);
    /// <summary>
    /// Holds texts already read, for the tags that repeat one by number.
    /// </summary>
    private readonly StringRing _ring = new();

    public object? Read()
    {
        int tag = _data.Byte();
        return (tag & BorTag.Kind) switch
        {
            BorTag.Positive => Number(tag),
            BorTag.Negative => ~Number(tag),
            BorTag.Ascii => Remember(Encoding.ASCII.GetString(_data.Take(Number(tag)))),
            BorTag.Utf8 => Remember(HalvedUtf8.Read(_data.Take(Number(tag)))),
            BorTag.Repeated => _ring.At(Number(tag)),
            BorTag.List => List(Number(tag)),
            BorTag.Table => Table(Number(tag)),
            _ => Special(tag)
        };
    }

    /// <summary>
    /// Gives a value, a length or an index, depending on the tag's kind. What matches no width is
    /// the number itself. Negative numbers arrive complemented: 4 stands for -5, as ~4 is -5.
    /// </summary>
    private int Number(int tag) => (tag & ~BorTag.Kind) switch
    {
        BorTag.OneByte => _data.Byte(),
        BorTag.TwoBytes => _data.UInt16(),
        BorTag.FourBytes => _data.Int32(),
        BorTag.EightBytes => _data.Int32() | _data.Int32(),
        var number => number
    };

    /// <summary>
    /// Both kinds of text must pass through here, since later repeats look them up in the ring.
    /// </summary>
    private string Remember(string text)
    {
        _ring.Add(text);
        return text;
    }

    /// <summary>
    /// Each element may be a list or table itself, so Enter and Leave have to enclose the loop in
    /// pairs.
    /// </summary>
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
        // An entry takes at least two bytes, one tag for the key and one for the value.
        var table = new Table(_data.FirstRoom(count, bytesEach: 2));
        _data.Nesting.Enter();
        for (; count > 0; count--)
        {
            var key = Read();
            table[key!] = Read();
        }
        _data.Nesting.Leave();
        return table;
    }

    /// <summary>
    /// An unknown tag gives null and takes no further bytes.
    /// </summary>
    private object? Special(int tag) => tag switch
    {
        BorTag.True => _true,
        BorTag.False => _false,
        BorTag.Float => _data.Float(),
        BorTag.Double => _data.Double(),
        BorTag.Date => BorTag.FirstDate.AddSeconds(_data.UInt32()).ToLocalTime(),
        BorTag.Vector2 => One<Vector2>(),
        BorTag.Vector3 => One<Vector3>(),
        BorTag.Vector4 => One<Vector4>(),
        BorTag.Color32 => One<Color32>(),
        BorTag.Bools => Bools(),
        BorTag.Bytes => Many<byte>(),
        BorTag.Ints => Ints(),
        BorTag.Floats => Many<float>(),
        BorTag.Vector2s => Many<Vector2>(),
        BorTag.Vector3s => Many<Vector3>(),
        BorTag.Vector4s => Many<Vector4>(),
        BorTag.Color32s => Many<Color32>(),
        _ => null
    };

    /// <summary>These lie in the data as they do in memory.</summary>
    private T One<T>() where T : unmanaged => MemoryMarshal.Read<T>(_data.Take(Unsafe.SizeOf<T>()));

    /// <summary>
    /// The count is in elements, so three floats take 12 bytes. ToArray copies them out of the
    /// data.
    /// </summary>
    private T[] Many<T>() where T : unmanaged
    {
        var size = Unsafe.SizeOf<T>();
        return MemoryMarshal.Cast<byte, T>(_data.Take(ArrayCount() * size)).ToArray();
    }

    private bool[] Bools()
    {
        var count = ArrayCount();
        // Eight flags share a byte, the first in its highest bit. Ten flags take (10 + 7) / 8 = 2
        // bytes, and the ninth is the 0x80 of the second.
        var bits = _data.Take((count + 7) / 8);
        var bools = new bool[count];
        for (var i = 0; i < count; i++)
            bools[i] = (bits[i / 8] & (0x80 >> (i % 8))) != 0;
        return bools;
    }

    private int[] Ints()
    {
        // Room sees the count before the array is allocated, as every element takes at least its
        // tag byte.
        var ints = new int[_data.Room(ArrayCount())];
        for (var i = 0; i < ints.Length; i++)
        {
            int tag = _data.Byte();
            // The longest form takes four bytes here, not eight.
            var number = (tag & ~BorTag.Kind) == BorTag.EightBytes ? _data.Int32() : Number(tag);
            // Only the sign is taken from the kind here: tags from Negative upwards are
            // complemented.
            ints[i] = tag < BorTag.Negative ? number : ~number;
        }
        return ints;
    }

    /// <summary>Unlike other numbers, these begin with their highest byte, whose top bits tell how many follow.</summary>
    private int ArrayCount()
    {
        // Below 0x80 the byte is the count. 0x81 followed by 0x2C gives 1 * 256 + 44 = 300. From
        // 0xC0 on, two more bytes follow, for at most 4,194,303.
        int first = _data.Byte();
        return first switch
        {
            < 0x80 => first,
            < 0xC0 => (first & 0x3F) << 8 | _data.Byte(),
            _ => (first & 0x3F) << 16 | _data.Byte() << 8 | _data.Byte()
        };
    }
}
