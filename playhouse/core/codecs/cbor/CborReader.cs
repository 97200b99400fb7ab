/*
 * Turns CBOR bytes back into tables, lists, texts and plain values. ReadValue splits the first
 * byte into a kind and five low bits, and the method for that kind reads on from the shared
 * position, coming back to ReadValue for nested values. ASCII texts go into a ring as they are
 * read, and references find them there by distance, so values have to be read once and in
 * sequence.
 */
using System.Text;

namespace Playhouse.Core;

internal sealed class CborReader(byte[] data)
{
    private const int Endless = 31;
    private const byte Break = 0xFF;

    private readonly ByteReader _input = new(data);
    private readonly StringRing _strings = new();

    public object? ReadValue()
    {
        var (kind, low) = ReadFirst();
        while (kind == CborKind.Tag)
        {
            // It only says how the item behind it is meant.
            ReadNumber(low);
            (kind, low) = ReadFirst();
        }
        // Tags are gone by now, so only special values are left for the last case. A negative
        // number is stored as its complement: 0x38 0x63 holds 99 and gives ~99 = -100.
        return kind switch
        {
            CborKind.Number => WholeNumber.Of((long)ReadNumber(low)),
            CborKind.Negative => WholeNumber.Of(~(long)ReadNumber(low)),
            CborKind.Bytes or CborKind.Text => ReadText(kind, low),
            CborKind.List => ReadList(ReadCount(low)),
            CborKind.Table => ReadTable(ReadCount(low)),
            _ => ReadSpecial(low),
        };
    }

    private (CborKind Kind, int Low) ReadFirst()
    {
        var first = _input.ReadByte();
        return ((CborKind)(first >> 5), first & 0x1F);
    }

    private ulong ReadNumber(int low) => low < 24 ? (ulong)low : _input.ReadBigEndian(SizeOfNumber(low));

    /// <summary>The number of bytes or values that follow; -1 when a break ends them instead.</summary>
    private int ReadCount(int low) => low switch
    {
        < 24 => low,
        Endless => -1,
        _ => _input.Room(_input.ReadBigEndianCount(SizeOfNumber(low))),
    };

    /// <summary>
    /// Callers handle what is below 24 themselves. From 24 to 27 the sizes are 1, 2, 4 and 8, as 26
    /// gives 1 &lt;&lt; 2 = 4. A plain number marked as endless fails here too.
    /// </summary>
    private static int SizeOfNumber(int low) =>
        low < 28 ? 1 << low - 24 : throw new ArgumentOutOfRangeException(null, $"No number has the form {low}");

    private string ReadText(CborKind kind, int low)
    {
        var text = ReadCount(low) is >= 0 and var size ? ReadCharacters(kind, size) : ReadPieces(kind);
        // CborWriter keeps texts by the same rule. If the two differed, the distances behind such
        // a text would be off.
        if (kind == CborKind.Text && Ascii.IsValid(text))
            _strings.Add(text);
        return text;
    }

    private string ReadCharacters(CborKind kind, int size) =>
        (kind == CborKind.Text ? Encoding.UTF8 : Encoding.ASCII).GetString(_input.Take(size));

    private string ReadPieces(CborKind kind)
    {
        var text = new StringBuilder();
        // Each piece has a head of its own and is decoded by itself, with the encoding of the
        // whole text.
        while (!TakesBreak())
            text.Append(ReadCharacters(kind, ReadCount(ReadFirst().Low)));
        return text.ToString();
    }

    private List<object?> ReadList(int count)
    {
        _input.Nesting.Enter();
        var list = new List<object?>();
        while (HasMore(ref count))
            list.Add(ReadValue());
        _input.Nesting.Leave();
        return list;
    }

    private Table ReadTable(int count)
    {
        _input.Nesting.Enter();
        var table = new Table();
        while (HasMore(ref count))
        {
            // A key can be a reference to an earlier string too, because ReadValue resolves it
            // before the check.
            var key = ReadValue() as string ?? throw new ArgumentException($"A key before byte {_input.Position} is no string");
            table[key] = ReadValue();
        }
        _input.Nesting.Leave();
        return table;
    }

    /// <summary>
    /// A count goes down with each question, while -1 stays and looks for the break. The question
    /// that finds a count used up leaves it at -1, so a loop must not ask again after false.
    /// </summary>
    private bool HasMore(ref int count) => count < 0 ? !TakesBreak() : count-- > 0;

    private bool TakesBreak()
    {
        if (_input.ReadByte() == Break)
            return true;
        // The byte begins the next item, so it is handed back for ReadFirst.
        _input.Position--;
        return false;
    }

    /// <summary>
    /// Below 20 the low bits are the distance itself; a larger one takes the next byte. Half floats
    /// are widened to single ones, and forms without a case of their own, like 22 and 23, give
    /// null.
    /// </summary>
    private object? ReadSpecial(int low) => low switch
    {
        < CborSpecial.False => _strings.At(low),
        CborSpecial.False => false,
        CborSpecial.True => true,
        CborSpecial.DistanceFollows => _input.Left > 0 ? _strings.At(_input.ReadByte()) : null,
        CborSpecial.Half => (float)BitConverter.UInt16BitsToHalf((ushort)_input.ReadBigEndian(2)),
        CborSpecial.Float => BitConverter.UInt32BitsToSingle((uint)_input.ReadBigEndian(4)),
        CborSpecial.Double => BitConverter.UInt64BitsToDouble(_input.ReadBigEndian(8)),
        _ => null,
    };
}
