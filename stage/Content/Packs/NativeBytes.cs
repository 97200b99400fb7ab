using System.Runtime.InteropServices;

namespace Stage;

/// <summary>Bytes outside the managed heap, not cleared. The collector would keep large arrays long after their one use.</summary>
internal sealed unsafe class NativeBytes(int length) : IDisposable
{
    private void* _start = NativeMemory.Alloc((nuint)length);

    public Span<byte> Span => _start == null ? throw new ObjectDisposedException(nameof(NativeBytes)) : new(_start, length);

    public Span<T> As<T>() where T : unmanaged => MemoryMarshal.Cast<byte, T>(Span);

    public void Dispose()
    {
        NativeMemory.Free(_start);
        _start = null;
    }
}
