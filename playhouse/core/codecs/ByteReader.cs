using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Playhouse.Core;

/// <summary>
/// Walks through data that anyone may have written. Where it ends too early, or promises more than it holds, reading fails
/// with an <see cref="ArgumentOutOfRangeException"/> before any room is made for it.
/// </summary>
internal sealed class ByteReader(byte[] data, int position = 0)
{
    public DepthGuard Nesting;

    public int Position { get; set; } = position;

    public int Left => data.Length - Position;

    public byte ReadByte() => Take(1)[0];

    public ReadOnlySpan<byte> Take(int count)
    {
        var taken = data.AsSpan(Position, Room(count));
        Position += count;
        return taken;
    }

    /// <summary>The count, once it is sure that as many things of at least this size can follow.</summary>
    public int Room(int count, int bytesEach = 1)
    {
        if (count < 0 || (long)count * bytesEach > Left)
            throw new ArgumentOutOfRangeException(null, $"At byte {Position}, {count} x {bytesEach} bytes should follow, and {Left} do");
        return count;
    }

    /// <summary>
    /// The room to make at first for a list of so many things. It may grow: lists that lie in each other can all promise the same
    /// bytes.
    /// </summary>
    public int FirstRoom(int count, int bytesEach = 1) => Math.Min(Room(count, bytesEach), 1024);

    public ushort ReadUInt16() => BinaryPrimitives.ReadUInt16LittleEndian(Take(2));
    public int ReadInt32() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));
    public uint ReadUInt32() => BinaryPrimitives.ReadUInt32LittleEndian(Take(4));
    public long ReadInt64() => BinaryPrimitives.ReadInt64LittleEndian(Take(8));
    public float ReadFloat() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));
    public double ReadDouble() => BinaryPrimitives.ReadDoubleLittleEndian(Take(8));

    /// <summary>What lies in the data as it does in memory.</summary>
    public T ReadPlain<T>() where T : unmanaged => MemoryMarshal.Read<T>(Take(Unsafe.SizeOf<T>()));

    public T[] ReadPlain<T>(int count) where T : unmanaged
    {
        var size = Unsafe.SizeOf<T>();
        return MemoryMarshal.Cast<byte, T>(Take(Room(count, size) * size)).ToArray();
    }

    /// <summary>A number with its largest byte first; of more than 8 bytes the last 8 count.</summary>
    public ulong ReadBigEndian(int size)
    {
        var number = 0UL;
        foreach (var next in Take(size))
            number = number << 8 | next;
        return number;
    }

    /// <summary>A count or place with its largest byte first. What is too large for any data stays so.</summary>
    public int ReadBigEndianCount(int size) => (int)Math.Min(ReadBigEndian(size), int.MaxValue);
}
