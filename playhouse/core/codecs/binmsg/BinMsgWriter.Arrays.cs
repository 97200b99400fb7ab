using System.Collections;
using System.Runtime.InteropServices;

namespace Playhouse.Core;

internal sealed partial class BinMsgWriter
{
    private void Elements(Array array)
    {
        if (array.Rank > BinMsgArrays.HighestRank)
        {
            Unknown(array);
            return;
        }
        if (array is string[] texts)
        {
            Row(BinMsgArrays.Texts, texts);
            return;
        }
        Count(BinMsgCode.Array, array.GetLength(0));
        if (array.Rank == 1)
        {
            Line(array);
            return;
        }
        _out.Byte(BinMsgArrays.Rank2 + array.Rank - 2);
        for (var dimension = 1; dimension < array.Rank; dimension++)
            Int(array.GetLength(dimension));
        ElementType(array.GetType());
        Each(array);
    }

    private void Line(Array array)
    {
        switch (ElementType(array.GetType()))
        {
            case BinMsgCode.Byte: Plain<byte>(array); break;
            case BinMsgCode.Float: Plain<float>(array); break;
            case BinMsgCode.Vector2: Plain<Vector2>(array); break;
            case BinMsgCode.Vector3: Plain<Vector3>(array); break;
            case BinMsgCode.Color: Plain<Color32>(Array.ConvertAll((Color[])array, Cut)); break;
            case BinMsgCode.Color32: Plain<Color32>(array); break;
            default: Each(array); break;
        }
    }

    private void Plain<T>(Array array) where T : unmanaged => _out.Bytes(MemoryMarshal.AsBytes<T>((T[])array));

    private void Each(IEnumerable values)
    {
        foreach (var value in values)
            Value(value);
    }

    private void Row(byte code, IReadOnlyCollection<object?> values)
    {
        Count(BinMsgCode.Array, values.Count);
        _out.Byte(code);
        Each(values);
    }

    /// <summary>Writes what an array holds, and answers the first byte of it.</summary>
    private byte ElementType(Type array, int depth = 0)
    {
        BinMsgArrays.CheckDepth(depth);
        var type = array.GetElementType()!;
        var code = BinMsgArrays.CodeOf(type);
        _out.Byte(code);
        if (code == BinMsgCode.Spatial)
            _out.Byte(type == typeof(Bounds) ? BinMsgCode.Bounds : BinMsgCode.Quaternion);
        else if (code == BinMsgArrays.Named)
            TypeNames(type);
        else if (code is >= BinMsgArrays.OfRank1 and <= BinMsgArrays.OfRank4)
            ElementType(type, depth + 1);
        return code;
    }
}
