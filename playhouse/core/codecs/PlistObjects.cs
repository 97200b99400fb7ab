/*
 * Reads single objects of a binary property list on demand. The constructor takes the sizes and
 * places from the trailer at the end of the data; Open then finds an object through the table of
 * offsets and reads its marker byte, and References and ReadPlain read on from there. All share
 * the position of one reader, so each read begins with Open, and no other object may be opened
 * before its content is taken.
 */
using System.Text;

namespace Playhouse.Core;

/// <summary>The objects of a property list by their numbers, of which a negative one means the root.</summary>
internal sealed class PlistObjects
{
    /// <summary>
    /// Two sizes of one byte each and three numbers of 8 bytes: 2 + 24.
    /// </summary>
    private const int TrailerSize = 26;

    private readonly ByteReader _data;
    private readonly Dictionary<int, object?> _plain = [];
    private readonly int _offsetSize;
    private readonly int _refSize;
    private readonly int _count;
    private readonly int _rootObject;
    private readonly int _offsets;
    /// <summary>
    /// The bytes that contents may still take. Of 1000 bytes, two objects that claim the same 600
    /// leave -200, and the second fails.
    /// </summary>
    private int _unread;

    public PlistObjects(byte[] data)
    {
        _unread = data.Length;
        _data = new ByteReader(data, data.Length - TrailerSize);
        _offsetSize = _data.Byte();
        _refSize = _data.Byte();
        _count = _data.BigEndianCount(8);
        _rootObject = _data.BigEndianCount(8);
        _offsets = _data.BigEndianCount(8);
        // With a size of 0, any count would pass the checks of Room, since it multiplies to 0
        // bytes.
        if (_offsetSize == 0 || _refSize == 0)
            throw new ArgumentOutOfRangeException(nameof(data), "The property list has no room for its objects' places");
        _data.Position = _offsets;
        // Once the whole table of offsets is known to fit, number * _offsetSize in Open can't
        // overflow.
        _data.Room(_count, _offsetSize);
    }

    public PlistKind KindOf(int number) => Open(number).Kind;

    /// <summary>What a list refers to, or a table: all its keys, then all its values. Null when the object is of another kind.</summary>
    public int[]? References(int number, PlistKind kind)
    {
        var (actual, low) = Open(number);
        if (actual != kind)
            return null;
        // A table with a count of 3 has 6 references, its keys at 0 to 2 and its values at 3 to 5.
        // A doubled count too large for an int turns negative, which Room refuses.
        var count = Count(low) * (kind == PlistKind.Table ? 2 : 1);
        var references = new int[_data.Room(count, _refSize)];
        for (var i = 0; i < count; i++)
            references[i] = _data.BigEndianCount(_refSize);
        return references;
    }

    /// <summary>An object that holds no others. It is read once, however often it is referred to.</summary>
    public object? Plain(int number)
    {
        // Remembering values, null ones too, also keeps Content from counting the bytes of a
        // shared object twice.
        if (!_plain.TryGetValue(number, out var value))
            _plain[number] = value = ReadPlain(number);
        return value;
    }

    private (PlistKind Kind, int Low) Open(int number)
    {
        if (number < 0)
            number = _rootObject;
        if (number >= _count)
            throw new ArgumentOutOfRangeException(nameof(number), $"There is no object {number} among {_count}");
        _data.Position = _offsets + number * _offsetSize;
        _data.Position = _data.BigEndianCount(_offsetSize);
        var first = _data.Byte();
        // The upper half of the marker is the kind, the lower half a size or count: 0x53 gives
        // kind 5 and low 3.
        return ((PlistKind)(first >> 4), first & 0xF);
    }

    private object? ReadPlain(int number)
    {
        var (kind, low) = Open(number);
        return (kind, low) switch
        {
            (PlistKind.Simple, > 0) => low == 9,
            (PlistKind.Whole, <= 2) => (int)Whole(low),
            (PlistKind.Whole, _) => WholeNumber.Of((long)Whole(low)),
            (PlistKind.Real, 2) => (double)BitConverter.UInt32BitsToSingle((uint)_data.BigEndian(4)),
            (PlistKind.Real, 3) => Double(),
            (PlistKind.Date, 3) => Plist.FirstDate.AddSeconds(Double()).ToLocalTime(),
            (PlistKind.Date, _) => DateTime.MinValue,
            (PlistKind.Data, _) => Content(Count(low)).ToArray(),
            (PlistKind.Ascii, _) => Encoding.ASCII.GetString(Content(Count(low))),
            (PlistKind.Utf16, _) => Encoding.BigEndianUnicode.GetString(Content(2 * _data.Room(Count(low), 2))),
            _ => null,
        };
    }

    /// <summary>
    /// A low of 15 means that a whole number with its own marker follows: 0x11 0x01 0x2C is 2 bytes
    /// long and gives 300.
    /// </summary>
    private int Count(int low) => low < 15 ? low : (int)Math.Min(Whole(_data.Byte() & 0xF), int.MaxValue);

    /// <summary>
    /// The size is a power of two: low 3 means 1 &lt;&lt; 3 = 8 bytes.
    /// </summary>
    private ulong Whole(int low) => low <= 4
        ? _data.BigEndian(1 << low)
        : throw new ArgumentOutOfRangeException(nameof(low), "A whole number has at most 16 bytes");

    private double Double() => BitConverter.UInt64BitsToDouble(_data.BigEndian(8));

    /// <summary>Objects don't overlap, so all together are no longer than the data.</summary>
    private ReadOnlySpan<byte> Content(int size)
    {
        var content = _data.Take(size);
        _unread -= size;
        return _unread >= 0 ? content : throw new ArgumentOutOfRangeException(nameof(size), "Objects of the property list overlap");
    }
}
