using Microsoft.Win32.SafeHandles;

namespace Stage;

/// <summary>Reads files even while another program has them open to write, which Windows refuses unless it is asked for.</summary>
internal static class SharedFile
{
    // The errors of Windows for a file and for a part of one, and that of the other systems.
    private const int SharingViolation = unchecked((int)0x80070020);
    private const int LockViolation = unchecked((int)0x80070021);
    private static readonly int _wouldBlock = OperatingSystem.IsMacOS() ? 35 : 11;

    /// <summary>Nobody can begin to write to it before it is closed, unless somebody has it open for that already.</summary>
    /// <exception cref="IOException">There is none, or it <see cref="IsInUse"/>.</exception>
    public static SafeFileHandle Open(string path)
    {
        try
        {
            return File.OpenHandle(path, share: FileShare.Read | FileShare.Delete);
        }
        catch (IOException error) when (IsInUse(error))
        {
            return File.OpenHandle(path, share: FileShare.ReadWrite | FileShare.Delete);
        }
    }

    /// <inheritdoc cref="Open"/>
    public static byte[] ReadAllBytes(string path)
    {
        using var file = new FileStream(Open(path), FileAccess.Read, bufferSize: 0);
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        return bytes;
    }

    /// <summary>True for the error of a file that is there, but that another program has open and won't share.</summary>
    public static bool IsInUse(Exception error) => error.HResult is SharingViolation or LockViolation
        || error.HResult == _wouldBlock
        // That of a library has its number in the text alone.
        || (error is DllNotFoundException && error.Message.Contains($"{SharingViolation:X8}"));
}
