namespace Packer;

/// <summary>Writes files beside themselves first, so that a stopped build leaves no half ones.</summary>
internal static class WholeFile
{
    public static void Write(string file, ReadOnlySpan<byte> bytes)
    {
        File.WriteAllBytes(file + ".new", bytes);
        FileRetry.Run(() => File.Move(file + ".new", file, overwrite: true));
    }
}
