using Microsoft.Win32.SafeHandles;

namespace Stage;

/// <summary>
/// The bytes of a pack, of which any thread may read parts at any time. They stay in the file: a pack outlives its scene for as long as
/// a single tune of it is known.
/// </summary>
internal sealed class PackFile : IDisposable
{
    private readonly SafeFileHandle? _file;
    private readonly byte[] _bytes = [];

    public PackFile(string path) => _file = FileRetry.Run(() => SharedFile.Open(path));

    /// <summary>Keeps the whole file in memory, since some systems refuse to replace one that is open.</summary>
    public PackFile(byte[] bytes) => _bytes = bytes;

    public void Dispose() => _file?.Dispose();

    public Stream Open() => _file == null ? new MemoryStream(_bytes) : Open(0, (int)RandomAccess.GetLength(_file));

    public Stream Open(int start, int length) =>
        _file == null ? new MemoryStream(_bytes, start, length) : new SubStream(_file, start, length);

    public byte[] Read(int start, int length)
    {
        var bytes = new byte[length];
        using var part = Open(start, length);
        part.ReadExactly(bytes);
        return bytes;
    }
}
