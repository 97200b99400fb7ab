namespace Playhouse.Core;

internal sealed partial class BinMsgReader
{
    private object? Elements(int count)
    {
        var code = _in.Byte();
        return code switch
        {
            0 => Items(count).ToArray(),
            BinMsgCode.True => Bools(count),
            BinMsgCode.Byte => _in.Plain<byte>(count),
            BinMsgCode.Int => Ints(count),
            BinMsgCode.Float => _in.Plain<float>(count),
            BinMsgCode.Vector2 => _in.Plain<Vector2>(count),
            BinMsgCode.Vector3 => _in.Plain<Vector3>(count),
            BinMsgCode.Color => Array.ConvertAll(_in.Plain<Color32>(count), c => (Color)c),
            BinMsgCode.Color32 => _in.Plain<Color32>(count),
            >= BinMsgArrays.Rank2 and <= BinMsgArrays.Rank4 => Block(count, code - BinMsgArrays.Rank2 + 2),
            BinMsgArrays.Texts => Items(count).ConvertAll(text => text as string).ToArray(),
            BinMsgArrays.Queue => new Queue<object?>(Items(count)),
            BinMsgArrays.Stack => new Stack<object?>(Items(count)),
            >= BinMsgArrays.FirstReserved and <= BinMsgArrays.LastReserved => null,
            _ => Typed(ElementType(code), count),
        };
    }

    private bool[] Bools(int count)
    {
        var bools = new bool[_in.Room(count)];
        foreach (ref var yes in bools.AsSpan())
            yes = _in.Byte() == BinMsgCode.True;
        return bools;
    }

    private int[] Ints(int count)
    {
        var ints = new int[_in.Room(count, bytesEach: 2)];
        foreach (ref var number in ints.AsSpan())
            number = Int();
        return ints;
    }

    private Array? Block(int firstLength, int rank)
    {
        var lengths = new int[rank];
        lengths[0] = firstLength;
        foreach (ref var length in lengths.AsSpan(1))
            length = Int();
        return Typed(ElementType(_in.Byte()), lengths);
    }

    /// <summary>Reads an array of any rank, whose last index runs fastest. Without a type its elements are skipped.</summary>
    private Array? Typed(Type? type, params int[] lengths)
    {
        var values = Items(Size(lengths));
        if (type == null)
            return null;
        var array = Array.CreateInstance(type, lengths);
        var at = new int[lengths.Length];
        foreach (var value in values)
        {
            if (value != null && !type.IsInstanceOfType(value))
                throw new ArgumentException($"An array of {type} holds a {value.GetType()}");
            array.SetValue(value, at);
            for (var i = at.Length - 1; ++at[i] == lengths[i] && i > 0; i--)
                at[i] = 0;
        }
        return array;
    }

    private static int Size(int[] lengths)
    {
        var size = 1L;
        foreach (var length in lengths)
        {
            ArgumentOutOfRangeException.ThrowIfNegative(length);
            // Beside a length of 0, too, the others must not ask for more than an array can have.
            size *= Math.Max(length, 1);
            ArgumentOutOfRangeException.ThrowIfGreaterThan(size, Array.MaxLength);
        }
        return lengths.Contains(0) ? 0 : (int)size;
    }

    private Type? ElementType(byte code, int depth = 0)
    {
        BinMsgArrays.CheckDepth(depth);
        return code switch
        {
            BinMsgCode.Spatial => _in.Byte() switch
            {
                BinMsgCode.Bounds => typeof(Bounds),
                BinMsgCode.Quaternion => typeof(Quaternion),
                _ => null,
            },
            >= BinMsgArrays.OfRank1 and <= BinMsgArrays.OfRank4 =>
                ArrayOf(ElementType(_in.Byte(), depth + 1), code - BinMsgArrays.OfRank1 + 1),
            BinMsgArrays.Named or BinMsgArrays.NamedToo => RecordType()?.Type,
            _ => BinMsgArrays.TypeOf(code),
        };
    }

    // A runtime's "array of rank 1" is none of the usual ones.
    private static Type? ArrayOf(Type? type, int rank) => rank == 1 ? type?.MakeArrayType() : type?.MakeArrayType(rank);
}
