/*
 * Turns a tree of tables, lists, arrays and plain values into BOR bytes. Write starts the tree,
 * and Add picks a form by the value's type and is called again for what tables and lists hold. A
 * value begins with a tag byte from BorTag, and its content follows in one growing buffer. Texts
 * found in a shared ring are replaced by their distance, so the order of writing is part of the
 * format. Nothing here empties the buffer or the ring, so an instance serves one tree.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;

namespace Playhouse.Core;

internal sealed class BorWriter
{
    /// <summary>
    /// The count in an array's head has 22 bits at most: six in the first byte and sixteen in the
    /// two behind it. A longer array is written as null.
    /// </summary>
    private const int LongestArray = 0x3FFFFF;

    private readonly ByteWriter _data = new(6400);
    private readonly StringRing _ring = new();

    public byte[] Write(object? root)
    {
        _data.WriteByte(0);
        Add(root);
        return _data.ToArray();
    }

    private void Add(object? value)
    {
        // What has no form here becomes null instead of an error, like a long, an object array, or
        // a date for which StoredDate gives no seconds.
        switch (value)
        {
            case string text: AddText(text); break;
            case int number: AddInt(number); break;
            case bool yes: _data.WriteByte(yes ? BorTag.True : BorTag.False); break;
            case float number: AddOne(BorTag.Float, number); break;
            case Table table: AddTable(table); break;
            case List<object?> list: AddList(CollectionsMarshal.AsSpan(list)); break;
            case Vector2 vector: AddOne(BorTag.Vector2, vector); break;
            case Vector3 vector: AddOne(BorTag.Vector3, vector); break;
            case Vector4 vector: AddOne(BorTag.Vector4, vector); break;
            case Color32 color: AddOne(BorTag.Color32, color); break;
            case double number: AddOne(BorTag.Double, number); break;
            case DateTime date when StoredDate.SecondsOf(date) is { } seconds: AddOne(BorTag.Date, seconds); break;
            // Text arrays must be caught before other arrays, since AddArray has no form for them
            // and would write null.
            case string?[] texts: AddList(texts); break;
            case Array { Length: <= LongestArray } array: AddArray(array); break;
            default: _data.WriteByte(BorTag.Null); break;
        }
    }

    private void AddInt(int number)
    {
        // The complement maps -1 to 0 and int.MinValue to int.MaxValue, so the number in the head
        // is never negative.
        if (number < 0)
            AddHead(BorTag.Negative, ~number);
        else
            AddHead(BorTag.Positive, number);
    }

    private void AddText(string text)
    {
        var distance = _ring.DistanceOf(text);
        if (distance > 0)
        {
            AddHead(BorTag.Repeated, distance);
            return;
        }

        if (Ascii.IsValid(text))
        {
            AddHead(BorTag.Ascii, text.Length);
            Encoding.ASCII.GetBytes(text, _data.Next(text.Length));
        }
        else
        {
            AddUtf8(text);
        }
        // Only texts written in full join the ring. A reader has to add them at the same points,
        // or later distances would name other texts.
        _ring.Add(text);
    }

    /// <summary>The head is as long as four bytes for each character would need, whatever they take in the end.</summary>
    private void AddUtf8(string text)
    {
        // The head stands before the bytes, but their count is known only after writing. Seven
        // letters é give 4 * 7 = 28 and so a head of two bytes, though the 14 bytes they take
        // would fit in one: 0x7C, 14. GiveBack returns the unused end of the room.
        var head = HeadLength(4 * text.Length);
        var room = _data.Next(head + Cesu8.MaxBytes * text.Length);
        var length = Cesu8.Write(text, room[head..]);
        FillHead(room[..head], BorTag.Utf8, length);
        _data.GiveBack(room.Length - head - length);
    }

    private void AddList(ReadOnlySpan<object?> list)
    {
        AddHead(BorTag.List, list.Length);
        _data.Nesting.Enter();
        foreach (var value in list)
            Add(value);
        _data.Nesting.Leave();
    }

    private void AddTable(Table table)
    {
        AddHead(BorTag.Table, table.Count);
        _data.Nesting.Enter();
        foreach (var (key, value) in table)
        {
            Add(key);
            Add(value);
        }
        _data.Nesting.Leave();
    }

    private void AddHead(int kind, int number) => FillHead(_data.Next(HeadLength(number)), kind, number);

    /// <summary>
    /// The number must not be negative: it would get one byte, and its upper bits would spill over
    /// the kind.
    /// </summary>
    private static int HeadLength(int number) => number switch
    {
        < BorTag.OneByte => 1,
        <= byte.MaxValue => 2,
        <= ushort.MaxValue => 3,
        _ => 5,
    };

    /// <summary>
    /// The form follows from the head's length and not from the number, which lets AddUtf8 put a
    /// small number in a wide head. A positive 300 gets three bytes: 0x1D, 0x2C, 0x01.
    /// </summary>
    private static void FillHead(Span<byte> head, int kind, int number)
    {
        switch (head.Length)
        {
            case 1:
                head[0] = (byte)(kind | number);
                break;
            case 2:
                head[0] = (byte)(kind | BorTag.OneByte);
                head[1] = (byte)number;
                break;
            case 3:
                head[0] = (byte)(kind | BorTag.TwoBytes);
                BinaryPrimitives.WriteUInt16LittleEndian(head[1..], (ushort)number);
                break;
            default:
                head[0] = (byte)(kind | BorTag.FourBytes);
                BinaryPrimitives.WriteInt32LittleEndian(head[1..], number);
                break;
        }
    }

    private void AddOne<T>(int tag, T value) where T : unmanaged
    {
        _data.WriteByte(tag);
        _data.WritePlain(value);
    }

    private void AddArray(Array array)
    {
        switch (array)
        {
            case bool[] bools: AddBools(bools); break;
            // Arrays of enumerations and of numbers with another sign pass for these two.
            case byte[] bytes when array.GetType() == typeof(byte[]): AddMany(BorTag.Bytes, bytes); break;
            case int[] ints when array.GetType() == typeof(int[]): AddInts(ints); break;
            case float[] floats: AddMany(BorTag.Floats, floats); break;
            case Vector2[] vectors: AddMany(BorTag.Vector2s, vectors); break;
            case Vector3[] vectors: AddMany(BorTag.Vector3s, vectors); break;
            case Vector4[] vectors: AddMany(BorTag.Vector4s, vectors); break;
            case Color32[] colors: AddMany(BorTag.Color32s, colors); break;
            default: _data.WriteByte(BorTag.Null); break;
        }
    }

    /// <summary>
    /// Copies the array's memory as it lies, so the numbers keep the machine's byte order.
    /// </summary>
    private void AddMany<T>(int tag, T[] values) where T : unmanaged
    {
        AddArrayHead(tag, values.Length);
        _data.WriteBytes(MemoryMarshal.AsBytes(values.AsSpan()));
    }

    /// <summary>
    /// Unlike the numbers AddMany copies, each one gets a head of its own here and takes one to
    /// five bytes.
    /// </summary>
    private void AddInts(int[] ints)
    {
        AddArrayHead(BorTag.Ints, ints.Length);
        foreach (var number in ints)
            AddInt(number);
    }

    private void AddBools(bool[] bools)
    {
        AddArrayHead(BorTag.Bools, bools.Length);
        var bits = _data.Next((bools.Length + 7) / 8);
        // The loop only sets bits, so the bytes must start as zero. The first value takes the
        // highest bit: of ten values, the last sets 0x80 >> 1 = 0x40 in the second byte.
        bits.Clear();
        for (var i = 0; i < bools.Length; i++)
        {
            if (bools[i])
                bits[i / 8] |= (byte)(0x80 >> (i % 8));
        }
    }

    /// <summary>
    /// The count takes one to three bytes, highest first, and the top bits of the first tell how
    /// many: 100 is 0x64, 300 is 0x81 0x2C, 70000 is 0xC1 0x11 0x70. WriteByte is given numbers
    /// wider than a byte here and has to keep just their low eight bits.
    /// </summary>
    private void AddArrayHead(int tag, int count)
    {
        _data.WriteByte(tag);
        if (count > 0x3FFF)
        {
            _data.WriteByte(0xC0 | count >> 16);
            _data.WriteByte(count >> 8);
        }
        else if (count > 0x7F)
        {
            _data.WriteByte(0x80 | count >> 8);
        }
        _data.WriteByte(count);
    }
}
