using System.Runtime.InteropServices;

namespace Stage;

/// <summary>The heap of the C library, in which unpacked pages lie, and the textures of a driver that draws in software.</summary>
internal static unsafe class NativeHeap
{
    /// <summary>The option M_MMAP_THRESHOLD: blocks from this size on go back to the system when they are freed.</summary>
    private const int MapThreshold = -3;

    /// <summary>Most Linux systems would otherwise keep freed blocks of up to 32 MB in the process, for each thread anew.</summary>
    public static void ReturnLargeBlocks()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var mallopt))
            ((delegate* unmanaged<int, int, int>)mallopt)(MapThreshold, 1 << 20);
    }
}
