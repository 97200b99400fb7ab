using System.Text;

namespace Playhouse.Core;

internal sealed class CborReader(byte[] data)
{
    private const int Endless = 31;
    private const byte Break = 0xFF;

    private readonly ByteReader _input = new(data);
    private readonly StringRing _strings = new();

    public object? Value()
    {
        var (kind, low) = First();
        while (kind == CborKind.Tag)
        {
            // It only says how the item behind it is meant.
            Number(low);
            (kind, low) = First();
        }
        return kind switch
        {
            CborKind.Number => WholeNumber.Of((long)Number(low)),
            CborKind.Negative => WholeNumber.Of(~(long)Number(low)),
            CborKind.Bytes or CborKind.Text => Text(kind, low),
            CborKind.List => List(Count(low)),
            CborKind.Table => Table(Count(low)),
            _ => Special(low),
        };
    }

    private (CborKind Kind, int Low) First()
    {
        var first = _input.Byte();
        return ((CborKind)(first >> 5), first & 0x1F);
    }

    private ulong Number(int low) => low < 24 ? (ulong)low : _input.BigEndian(SizeOfNumber(low));

    /// <summary>The number of bytes or values that follow; -1 when a break ends them instead.</summary>
    private int Count(int low) => low switch
    {
        < 24 => low,
        Endless => -1,
        _ => _input.Room(_input.BigEndianCount(SizeOfNumber(low))),
    };

    private static int SizeOfNumber(int low) =>
        low < 28 ? 1 << low - 24 : throw new ArgumentOutOfRangeException(null, $"No number has the form {low}");

    private string Text(CborKind kind, int low)
    {
        var text = Count(low) is >= 0 and var size ? Characters(kind, size) : Pieces(kind);
        if (kind == CborKind.Text && Ascii.IsValid(text))
            _strings.Add(text);
        return text;
    }

    private string Characters(CborKind kind, int size) =>
        (kind == CborKind.Text ? Encoding.UTF8 : Encoding.ASCII).GetString(_input.Take(size));

    private string Pieces(CborKind kind)
    {
        var text = new StringBuilder();
        while (!TakesBreak())
            text.Append(Characters(kind, Count(First().Low)));
        return text.ToString();
    }

    private List<object?> List(int count)
    {
        _input.Nesting.Enter();
        var list = new List<object?>();
        while (HasMore(ref count))
            list.Add(Value());
        _input.Nesting.Leave();
        return list;
    }

    private Table Table(int count)
    {
        _input.Nesting.Enter();
        var table = new Table();
        while (HasMore(ref count))
        {
            var key = Value() as string ?? throw new ArgumentException($"A key before byte {_input.Position} is no string");
            table[key] = Value();
        }
        _input.Nesting.Leave();
        return table;
    }

    private bool HasMore(ref int count) => count < 0 ? !TakesBreak() : count-- > 0;

    private bool TakesBreak()
    {
        if (_input.Byte() == Break)
            return true;
        _input.Position--;
        return false;
    }

    private object? Special(int low) => low switch
    {
        < CborSpecial.False => _strings.At(low),
        CborSpecial.False => false,
        CborSpecial.True => true,
        CborSpecial.DistanceFollows => _input.Left > 0 ? _strings.At(_input.Byte()) : null,
        CborSpecial.Half => (float)BitConverter.UInt16BitsToHalf((ushort)_input.BigEndian(2)),
        CborSpecial.Float => BitConverter.UInt32BitsToSingle((uint)_input.BigEndian(4)),
        CborSpecial.Double => BitConverter.UInt64BitsToDouble(_input.BigEndian(8)),
        _ => null,
    };
}
