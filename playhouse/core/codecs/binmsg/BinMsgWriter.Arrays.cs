/*
 * Writes arrays, and queues and stacks in the same form: a count, a code for what they hold, then
 * the elements. WriteArray sorts out ranks, and WriteFlatArray decides whether the elements go out
 * as raw bytes or as values with their own codes. BinMsgReader.ReadArray picks its form by the
 * code alone, so a change to either side needs the same on the other.
 */
using System.Collections;
using System.Runtime.InteropServices;

namespace Playhouse.Core;

internal sealed partial class BinMsgWriter
{
    private void WriteArray(Array array)
    {
        // Must come before the count is written, since WriteUnknown puts a whole value, null, in
        // the array's place.
        if (array.Rank > BinMsgArrayCode.HighestRank)
        {
            WriteUnknown(array);
            return;
        }
        if (array is string[] texts)
        {
            WriteSequence(BinMsgArrayCode.Texts, texts);
            return;
        }
        // Just the first length goes into the count. A float[2,3] is 0x62, 33, the number 3, the
        // code 14 and six floats with a code each, the last index running fastest.
        WriteCount(BinMsgCode.Array, array.GetLength(0));
        if (array.Rank == 1)
        {
            WriteFlatArray(array);
            return;
        }
        _out.WriteByte(BinMsgArrayCode.Rank2 + array.Rank - 2);
        for (var dimension = 1; dimension < array.Rank; dimension++)
            WriteInt(array.GetLength(dimension));
        WriteElementType(array.GetType());
        WriteAll(array);
    }

    /// <summary>
    /// The types named here have no code before each element. Others, bool and int among them, go
    /// through WriteValue, which adds it.
    /// </summary>
    private void WriteFlatArray(Array array)
    {
        switch (WriteElementType(array.GetType()))
        {
            case BinMsgCode.Byte: WritePlain<byte>(array); break;
            case BinMsgCode.Float: WritePlain<float>(array); break;
            case BinMsgCode.Vector2: WritePlain<Vector2>(array); break;
            case BinMsgCode.Vector3: WritePlain<Vector3>(array); break;
            case BinMsgCode.Color: WritePlain<Color32>(Array.ConvertAll((Color[])array, Truncate)); break;
            case BinMsgCode.Color32: WritePlain<Color32>(array); break;
            default: WriteAll(array); break;
        }
    }

    /// <summary>
    /// The cast holds because CodeOf compares exact types, so the code is given to no other array.
    /// </summary>
    private void WritePlain<T>(Array array) where T : unmanaged => _out.WriteBytes(MemoryMarshal.AsBytes<T>((T[])array));

    private void WriteAll(IEnumerable values)
    {
        foreach (var value in values)
            WriteValue(value);
    }

    private void WriteSequence(byte code, IReadOnlyCollection<object?> values)
    {
        WriteCount(BinMsgCode.Array, values.Count);
        _out.WriteByte(code);
        WriteAll(values);
    }

    /// <summary>Writes what an array holds, and answers the first byte of it.</summary>
    private byte WriteElementType(Type array, int depth = 0)
    {
        // Thrown before this level's code is written, and it ends the whole message.
        BinMsgArrayCode.CheckDepth(depth);
        var type = array.GetElementType()!;
        var code = BinMsgArrayCode.CodeOf(type);
        _out.WriteByte(code);
        // Two types share this code, so a second byte has to tell them apart.
        if (code == BinMsgCode.Spatial)
            _out.WriteByte(type == typeof(Bounds) ? BinMsgCode.Bounds : BinMsgCode.Quaternion);
        else if (code == BinMsgArrayCode.Named)
            WriteTypeNames(type);
        else if (code is >= BinMsgArrayCode.OfRank1 and <= BinMsgArrayCode.OfRank4)
            WriteElementType(type, depth + 1);
        return code;
    }
}
