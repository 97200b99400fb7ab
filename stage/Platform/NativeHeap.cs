using System.Runtime.InteropServices;

namespace Stage;

/// <summary>The heap of the C library, in which unpacked pages lie, and the textures of a driver that draws in software.</summary>
internal static unsafe class NativeHeap
{
    /// <summary>The option M_MMAP_THRESHOLD: blocks from this size on go back to the system when they are freed.</summary>
    private const int MapThreshold = -3;

    private static readonly nint _library = OperatingSystem.IsLinux() ? NativeLibrary.GetMainProgramHandle() : 0;

    /// <summary>Most Linux systems would otherwise keep freed blocks of up to 32 MB in the process, for each thread anew.</summary>
    public static void ReturnLargeBlocks()
    {
        if (_library != 0 && NativeLibrary.TryGetExport(_library, "mallopt", out var mallopt))
            ((delegate* unmanaged<int, int, int>)mallopt)(MapThreshold, 1 << 20);
    }

    /// <summary>Gives back what is free between small blocks; otherwise Linux keeps nearly all of it in the process.</summary>
    public static void ReturnFreePages()
    {
        if (_library != 0 && NativeLibrary.TryGetExport(_library, "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
