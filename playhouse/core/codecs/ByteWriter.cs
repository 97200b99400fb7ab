using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Playhouse.Core;

/// <summary>A buffer that grows while a codec writes into it.</summary>
internal sealed class ByteWriter(int capacity)
{
    private byte[] _data = new byte[capacity];

    public DepthGuard Nesting;

    public int Position { get; private set; }

    /// <summary>What is written so far, to be put right later. Writing on may replace it by a larger one.</summary>
    public Span<byte> Written => _data.AsSpan(0, Position);

    /// <summary>The next bytes, to be filled by the caller.</summary>
    public Span<byte> Next(int count)
    {
        if (Position + count > _data.Length)
            Array.Resize(ref _data, Math.Max(2 * _data.Length, _data.Length + count));
        Position += count;
        return _data.AsSpan(Position - count, count);
    }

    /// <summary>Takes back the last bytes, when fewer were needed than asked for.</summary>
    public void GiveBack(int count) => Position -= count;

    public void WriteByte(int value) => Next(1)[0] = (byte)value;
    public void WriteBytes(ReadOnlySpan<byte> values) => values.CopyTo(Next(values.Length));

    /// <summary>A value as it lies in memory.</summary>
    public void WritePlain<T>(T value) where T : unmanaged => MemoryMarshal.Write(Next(Unsafe.SizeOf<T>()), value);

    /// <summary>The lowest bytes of a number, the largest of them first.</summary>
    public void WriteBigEndian(ulong number, int size)
    {
        var place = Next(size);
        for (var i = size - 1; i >= 0; i--, number >>= 8)
            place[i] = (byte)number;
    }

    public byte[] ToArray() => Written.ToArray();
}
