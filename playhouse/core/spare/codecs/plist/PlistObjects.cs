/*
 * Finds and reads single objects in the bytes of a property list. The constructor takes the sizes
 * and places from the trailer at the end; after that ReadHead turns a number into a position and
 * leaves the shared reader just behind the object's first byte. Count, content and references must
 * therefore be read before another object is looked up. List and Table answer only numbers, while
 * Plain decodes a value and keeps it.
 */
using System.Text;

namespace Playhouse.Core;

/// <summary>The objects of a property list by their numbers, of which a negative one means the root.</summary>
internal sealed class PlistObjects
{
    private const int TrailerSize = 32;

    private readonly ByteReader _data;
    private readonly Dictionary<int, object?> _plain = [];
    private readonly int _offsetSize;
    private readonly int _refSize;
    private readonly int _count;
    private readonly int _rootObject;
    private readonly int _offsets;
    /// <summary>
    /// What is left of the data's size for the contents of texts and byte arrays; ReadContent takes
    /// from it.
    /// </summary>
    private int _unread;

    public PlistObjects(byte[] data)
    {
        Size = _unread = data.Length;
        _data = new ByteReader(data, data.Length - TrailerSize);
        // These are always empty.
        _data.Take(6);
        _offsetSize = _data.ReadByte();
        _refSize = _data.ReadByte();
        _count = _data.ReadBigEndianCount(8);
        _rootObject = _data.ReadBigEndianCount(8);
        _offsets = _data.ReadBigEndianCount(8);
        // With a size of 0 any count would fit into no bytes at all, and the checks of room would
        // limit nothing.
        if (_offsetSize == 0 || _refSize == 0)
            throw new ArgumentOutOfRangeException(nameof(data), "The property list has no room for its objects' places");
        // The reader goes to the offset table first, since that is where an entry for each object
        // has to fit.
        _data.Position = _offsets;
        _data.Room(_count, _offsetSize);
    }

    /// <summary>The size of the whole property list, in bytes.</summary>
    public int Size { get; }

    public PlistKind KindOf(int number) => ReadHead(number).Kind;

    /// <summary>The numbers of a list's items. Null when it is no list.</summary>
    public int[]? List(int number) => ReadHead(number) is (PlistKind.List, var low) ? ReadReferences(ReadCount(low)) : null;

    /// <summary>Keys, and the numbers of their values. Null when it is no table.</summary>
    public Plist.KeyValue[]? Table(int number)
    {
        if (ReadHead(number) is not (PlistKind.Table, var low))
            return null;
        // All keys come before all values: for two entries key, key, value, value. Both runs are
        // read before Plain, which moves the reader elsewhere.
        var count = ReadCount(low);
        var keys = ReadReferences(count);
        var values = ReadReferences(count);
        var table = new Plist.KeyValue[count];
        for (var i = 0; i < count; i++)
        {
            var key = Plain(keys[i]) as string ?? throw new ArgumentException($"Key {i} of object {number} is no string");
            table[i] = new Plist.KeyValue(key, values[i]);
        }
        return table;
    }

    /// <summary>An object that holds no others. It is read once, however often it is referred to.</summary>
    public object? Plain(int number)
    {
        // Null is a valid result and is kept too, so the question is whether the number is there,
        // not whether its value is null.
        if (!_plain.TryGetValue(number, out var value))
            _plain[number] = value = ReadPlain(number);
        return value;
    }

    private (PlistKind Kind, int Low) ReadHead(int number)
    {
        if (number < 0)
            number = _rootObject;
        // Comes after the root was put in, so a root number out of range is caught as well.
        if (number >= _count)
            throw new ArgumentOutOfRangeException(nameof(number), $"There is no object {number} among {_count}");
        // With the table at 200 and entries of 2 bytes, the entry of object 3 is at 206 and holds
        // the object's position. A first byte of 0x53 then means kind 5, Ascii, with a low part of
        // 3.
        _data.Position = _offsets + number * _offsetSize;
        _data.Position = _data.ReadBigEndianCount(_offsetSize);
        var first = _data.ReadByte();
        return ((PlistKind)(first >> 4), first & 0xF);
    }

    private int[] ReadReferences(int count)
    {
        var references = new int[_data.Room(count, _refSize)];
        for (var i = 0; i < count; i++)
            references[i] = _data.ReadBigEndianCount(_refSize);
        return references;
    }

    private object? ReadPlain(int number)
    {
        var (kind, low) = ReadHead(number);
        // Whole numbers of up to 4 bytes become an int, so 0xFFFFFFFF is read as -1. Lists, tables
        // and reals of other sizes end as null.
        return (kind, low) switch
        {
            (PlistKind.Simple, > 0) => low == 9,
            (PlistKind.Whole, <= 2) => (int)ReadWhole(low),
            (PlistKind.Whole, _) => WholeNumber.Of((long)ReadWhole(low)),
            (PlistKind.Real, 2) => (double)BitConverter.UInt32BitsToSingle((uint)_data.ReadBigEndian(4)),
            (PlistKind.Real, 3) => ReadDouble(),
            (PlistKind.Date, 3) => Plist.FirstDate.AddSeconds(ReadDouble()).ToLocalTime(),
            (PlistKind.Date, _) => DateTime.MinValue,
            (PlistKind.Data, _) => ReadContent(ReadCount(low)).ToArray(),
            (PlistKind.Ascii, _) => Encoding.ASCII.GetString(ReadContent(ReadCount(low))),
            (PlistKind.Utf16, _) => Encoding.BigEndianUnicode.GetString(ReadContent(2 * _data.Room(ReadCount(low), 2))),
            _ => null,
        };
    }

    /// <summary>
    /// A low part of 15 says that the count follows as a whole number: 0x5F 0x10 0x14 starts a text
    /// of 20 characters. The limit is applied before the cast, so a huge count can't turn negative.
    /// </summary>
    private int ReadCount(int low) => low < 15 ? low : (int)Math.Min(ReadWhole(_data.ReadByte() & 0xF), int.MaxValue);

    private ulong ReadWhole(int low) => low <= 4
        ? _data.ReadBigEndian(1 << low)
        : throw new ArgumentOutOfRangeException(nameof(low), "A whole number has at most 16 bytes");

    private double ReadDouble() => BitConverter.UInt64BitsToDouble(_data.ReadBigEndian(8));

    /// <summary>Objects don't overlap, so all together are no longer than the data.</summary>
    private ReadOnlySpan<byte> ReadContent(int size)
    {
        var content = _data.Take(size);
        // Objects that claim the same bytes are each charged for them: in 100 bytes of data, two
        // contents of 60 leave -20 and fail.
        _unread -= size;
        return _unread >= 0 ? content : throw new ArgumentOutOfRangeException(nameof(size), "Objects of the property list overlap");
    }
}
