/*
 * Writes a tree of tables, lists and plain values as CBOR. Encode hands the root to Add, which
 * picks a form by type and is called again for keys and items; AddHead and AddFirst build the
 * first byte of each value. With string references on, ASCII texts are kept in a ring and later
 * written as distances, which ties the output to the order of writing. Buffer and ring are not
 * emptied, so an instance serves one tree.
 */
using System.Text;

namespace Playhouse.Core;

internal sealed class CborWriter(bool stringReferences)
{
    private readonly ByteWriter _output = new(6144);
    private readonly StringRing _strings = new();

    public byte[] Encode(object? value)
    {
        Add(value);
        return _output.ToArray();
    }

    private void Add(object? value)
    {
        switch (value)
        {
            case string text: AddText(text); break;
            case int number and >= 0: AddHead(CborKind.Number, number); break;
            case int number: AddHead(CborKind.Negative, ~number); break;
            case bool yes: AddFirst(CborKind.Special, yes ? CborSpecial.True : CborSpecial.False); break;
            case float number: AddFloat(number); break;
            // A double beyond the range of a float becomes infinite here.
            case double number: AddFloat((float)number); break;
            case Table table: AddTable(table); break;
            case List<object?> list: AddList(list); break;
            default: AddFirst(CborKind.Special, CborSpecial.Null); break;
        }
    }

    private void AddText(string text)
    {
        if (_strings.DistanceOf(text) is > 0 and var distance)
        {
            AddReference(distance);
            return;
        }
        var size = Encoding.UTF8.GetByteCount(text);
        AddHead(CborKind.Text, size);
        Encoding.UTF8.GetBytes(text, _output.Next(size));
        // The sizes match only for ASCII, as other characters take more bytes in UTF-8 than they
        // have chars. Without references the ring stays empty, so the lookup above finds nothing
        // and texts are written in full.
        if (stringReferences && size == text.Length)
            _strings.Add(text);
    }

    private void AddReference(int distance)
    {
        // Distances up to 19 fit in the first byte, so 5 becomes 0xE5. Others take a second byte,
        // which holds 255 at most: 30 becomes 0xF8 0x1E.
        if (distance < CborSpecial.False)
        {
            AddFirst(CborKind.Special, distance);
            return;
        }
        AddFirst(CborKind.Special, CborSpecial.DistanceFollows);
        _output.WriteByte(distance);
    }

    private void AddFloat(float number)
    {
        // The size is fixed, whatever the number: 1.0 becomes 0xFA 0x3F 0x80 0x00 0x00.
        AddFirst(CborKind.Special, CborSpecial.Float);
        _output.WriteBigEndian(BitConverter.SingleToUInt32Bits(number), 4);
    }

    private void AddTable(Table table)
    {
        _output.Nesting.Enter();
        AddHead(CborKind.Table, table.Count);
        foreach (var (key, item) in table)
        {
            Add(key);
            Add(item);
        }
        _output.Nesting.Leave();
    }

    private void AddList(List<object?> list)
    {
        _output.Nesting.Enter();
        AddHead(CborKind.List, list.Count);
        foreach (var item in list)
            Add(item);
        _output.Nesting.Leave();
    }

    /// <summary>The first byte with a number in it, or in as few bytes behind it as will do.</summary>
    private void AddHead(CborKind kind, int number)
    {
        if (number < 24)
        {
            AddFirst(kind, number);
            return;
        }
        // The power gives both the low bits and the size. For a text of 500 bytes it is 1, so the
        // low bits are 25, two bytes follow, and the head is 0x79 0x01 0xF4.
        var power = number switch { <= byte.MaxValue => 0, <= ushort.MaxValue => 1, _ => 2 };
        AddFirst(kind, 24 + power);
        _output.WriteBigEndian((ulong)number, 1 << power);
    }

    /// <summary>
    /// The low bits must stay below 32, or they would change the kind.
    /// </summary>
    private void AddFirst(CborKind kind, int low) => _output.WriteByte((int)kind << 5 | low);
}
