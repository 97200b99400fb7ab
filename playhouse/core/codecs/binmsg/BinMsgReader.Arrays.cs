/*
 * Rebuilds arrays, queues and stacks from a message. ReadArray gets the count that ReadValue has
 * read already, takes one more byte for what the array holds and picks a form by it: raw bytes,
 * elements with codes of their own, or a block of rank 2 to 4. Types without a form of their own
 * go through ReadElementType and ReadTyped. The forms must match those that
 * BinMsgWriter.WriteFlatArray picks, or whatever follows the array is read from the wrong place.
 */
namespace Playhouse.Core;

internal sealed partial class BinMsgReader
{
    private object? ReadArray(int count)
    {
        var code = _in.ReadByte();
        // The codes of queues and stacks lie inside the reserved range, so their arms must stand
        // above it. A stack's elements come bottom first, and pushing them in that order puts the
        // last one on top.
        return code switch
        {
            0 => ReadList(count).ToArray(),
            BinMsgCode.True => ReadBools(count),
            BinMsgCode.Byte => _in.ReadPlain<byte>(count),
            BinMsgCode.Int => ReadInts(count),
            BinMsgCode.Float => _in.ReadPlain<float>(count),
            BinMsgCode.Vector2 => _in.ReadPlain<Vector2>(count),
            BinMsgCode.Vector3 => _in.ReadPlain<Vector3>(count),
            BinMsgCode.Color => Array.ConvertAll(_in.ReadPlain<Color32>(count), c => (Color)c),
            BinMsgCode.Color32 => _in.ReadPlain<Color32>(count),
            >= BinMsgArrayCode.Rank2 and <= BinMsgArrayCode.Rank4 => ReadBlock(count, code - BinMsgArrayCode.Rank2 + 2),
            BinMsgArrayCode.Texts => ReadList(count).ConvertAll(text => text as string).ToArray(),
            BinMsgArrayCode.Queue => new Queue<object?>(ReadList(count)),
            BinMsgArrayCode.Stack => new Stack<object?>(ReadList(count)),
            >= BinMsgArrayCode.FirstReserved and <= BinMsgArrayCode.LastReserved => null,
            _ => ReadTyped(ReadElementType(code), count),
        };
    }

    private bool[] ReadBools(int count)
    {
        var bools = new bool[_in.Room(count)];
        foreach (ref var yes in bools.AsSpan())
            yes = _in.ReadByte() == BinMsgCode.True;
        return bools;
    }

    private int[] ReadInts(int count)
    {
        // A number brings its own code here, so it takes two bytes at least: 200 is IntOf1 and
        // then the byte 200.
        var ints = new int[_in.Room(count, bytesEach: 2)];
        foreach (ref var number in ints.AsSpan())
            number = ReadInt();
        return ints;
    }

    /// <summary>
    /// Just the first length came with the count. The others follow as numbers with codes, then the
    /// element type: code 34 means rank 3, so two more lengths are read.
    /// </summary>
    private Array? ReadBlock(int firstLength, int rank)
    {
        var lengths = new int[rank];
        lengths[0] = firstLength;
        foreach (ref var length in lengths.AsSpan(1))
            length = ReadInt();
        return ReadTyped(ReadElementType(_in.ReadByte()), lengths);
    }

    /// <summary>Reads an array of any rank, whose last index runs fastest. Without a type its elements are skipped.</summary>
    private Array? ReadTyped(Type? type, params int[] lengths)
    {
        // Read before the type is looked at: elements of an unknown type must still use up their
        // bytes and number their texts and records, or later references would miss.
        var values = ReadList(Size(lengths));
        if (type == null)
            return null;
        var array = Array.CreateInstance(type, lengths);
        var at = new int[lengths.Length];
        foreach (var value in values)
        {
            // Null passes, and SetValue turns it into the default value where the elements are of
            // a value type.
            if (value != null && !type.IsInstanceOfType(value))
                throw new ArgumentException($"An array of {type} holds a {value.GetType()}");
            array.SetValue(value, at);
            // Counts like an odometer: with lengths 2 and 3, index 0,2 becomes 0,3 and wraps to
            // 1,0.
            for (var i = at.Length - 1; ++at[i] == lengths[i] && i > 0; i--)
                at[i] = 0;
        }
        return array;
    }

    private static int Size(int[] lengths)
    {
        // A long can't overflow here, as size is at most Array.MaxLength before it is multiplied
        // by an int. Lengths of 70000 and 70000 give 4.9 billion and are refused.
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

    /// <summary>
    /// Calls itself for elements that are arrays: the codes 56, 56 and 9 give int[][]. A null from
    /// the innermost type passes outward, so the whole array is then read as null.
    /// </summary>
    private Type? ReadElementType(byte code, int depth = 0)
    {
        BinMsgArrayCode.CheckDepth(depth);
        return code switch
        {
            BinMsgCode.Spatial => _in.ReadByte() switch
            {
                BinMsgCode.Bounds => typeof(Bounds),
                BinMsgCode.Quaternion => typeof(Quaternion),
                _ => null,
            },
            >= BinMsgArrayCode.OfRank1 and <= BinMsgArrayCode.OfRank4 =>
                ArrayOf(ReadElementType(_in.ReadByte(), depth + 1), code - BinMsgArrayCode.OfRank1 + 1),
            BinMsgArrayCode.Named or BinMsgArrayCode.NamedToo => ReadRecordType()?.Type,
            _ => BinMsgArrayCode.TypeOf(code),
        };
    }

    // A runtime's "array of rank 1" is none of the usual ones.
    private static Type? ArrayOf(Type? type, int rank) => rank == 1 ? type?.MakeArrayType() : type?.MakeArrayType(rank);
}
